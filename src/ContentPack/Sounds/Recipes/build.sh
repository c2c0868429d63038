#!/bin/sh
# Renders all music, jingles, effects, ambience and voices into the folder above and checks them. Takes a minute or two.
#
#   ./build.sh                     everything
#   ./build.sh bgm_title coin      only what has one of these words in its name
#   ./build.sh --table             also prints the table of measurements
#
# Needs python3 with numpy, fluidsynth, oggenc, ffmpeg and the sound font FluidR3 GM. On Debian or Ubuntu:
#   sudo apt-get install python3-numpy fluidsynth fluid-soundfont-gm vorbis-tools ffmpeg
# A font elsewhere: SOUND_FONT=font.sf2 ./build.sh
set -eu
cd "$(dirname "$0")"
export PYTHONDONTWRITEBYTECODE=1 OMP_NUM_THREADS=1 OPENBLAS_NUM_THREADS=1

python=
rest=$PATH:
while [ -n "$rest" ] && [ -z "$python" ]; do # the first Python that has numpy
    folder=${rest%%:*}
    rest=${rest#*:}
    ! "$folder/python3" -c 'import numpy' 2>/dev/null || python=$folder/python3
done
missing=
[ -n "$python" ] || missing="$missing python3-numpy"
for tool in fluidsynth oggenc ffmpeg; do command -v $tool >/dev/null || missing="$missing $tool"; done
SOUND_FONT=${SOUND_FONT:-$(dirname "$(command -v fluidsynth)")/../share/sounds/sf2/FluidR3_GM.sf2}
[ -e "$SOUND_FONT" ] || missing="$missing fluid-soundfont-gm"
if [ -n "$missing" ]; then
    echo "Missing:$missing. The first lines of $0 say how to install it." >&2
    exit 1
fi
export SOUND_FONT

"$python" render.py "$@"
"$python" check.py "$@"
