"""Reads the scores like a strict listener. Run it after build.sh.

It lists long notes that rub against their chord or against another part, and says for every section
how many notes of each tune are among the three clearest pitches of the finished mix.
"""
import glob
import os
import sys

import numpy as np

os.environ.setdefault("SOUND_FONT", "")  # nothing is played here
import music
from music import SR, dsp

TUNES = ("lead", "reed", "pluck", "low", "thumb", "breath", "koto")
NAMES = "C Db D Eb E F Gb G Ab A Bb B".split()


def rubs(score, notes, chords):
    at_chord = lambda at: [c for t, c in chords if t <= at + 1e-6][-1]
    written = lambda n: NAMES[(n["pitch"] - score.key) % 12]
    for part in TUNES:
        line = sorted(notes.get(part, []), key=lambda n: n["at"])
        for n, after in zip(line, line[1:] + line[:1]):
            chord, pc = at_chord(n["at"]), (n["pitch"] - score.key) % 12
            if pc not in chord.tones and any((pc - t) % 12 == 1 for t in chord.tones):
                if n["len"] >= 2 or n["at"] % 2 == 0 and abs(after["pitch"] - n["pitch"]) > 2:
                    yield f"bar {n['at'] / score.bar + 1:.2f}: {part} {written(n)} over {chord.name}"
    held = sorted(((n["at"], part, n) for part in notes for n in notes[part]
                   if score.parts[part]["instrument"] not in ("brushes", "taiko")), key=lambda h: h[:2])
    for i, (_, part, n) in enumerate(held):
        for at, other, m in held[i + 1:]:
            if at >= n["at"] + n["len"]:
                break
            together = min(n["at"] + n["len"], at + m["len"]) - at
            if part != other and together >= 1 and at % 2 < 0.3 and abs(n["pitch"] - m["pitch"]) in (1, 13):
                yield f"bar {at / score.bar + 1:.2f}: {part} {written(n)} against {other} {written(m)} over {at_chord(at).name}"


def clearest(x, count=3):
    """The pitch classes that the ear would pick out: sums of the first eight harmonics."""
    size = 1 << 16
    spectrum = np.abs(np.fft.rfft(x * np.hanning(len(x)), size)) ** 0.6
    pitches, strength = np.arange(52, 97), []
    for pitch in pitches:
        f = 440 * 2 ** ((pitch - 69) / 12)
        strength.append(sum(0.8 ** (h - 1) * spectrum[int(f * h * 0.985 / SR * size):int(f * h * 1.015 / SR * size) + 2].max()
                            for h in range(1, 9) if f * h < 7000))
    return {p % 12 for p in pitches[np.argsort(strength)[::-1][:count]]}


if __name__ == "__main__":
    here = os.path.dirname(os.path.abspath(__file__))
    for path in sorted(glob.glob(os.path.join(here, "*.score"))):
        score = music.Score(path)
        notes, chords, end = music.arrange(score)
        print(score.name, *("\n   " + rub for rub in rubs(score, notes, chords)))
        if not score.loop:
            continue
        played, length = music.perform(score, notes, end)
        x, at = dsp.load(os.path.join(here, "..", "..", score.options["cue"] + ".ogg")).mean(1), 0
        for section, lines in score.sections:
            a, at = at / end * length, at + score.bar * len(music.bars(lines["chords"]))
            heard = []
            for part in [p for p in TUNES if p in lines]:
                line = [n for n in played[part] if a - 0.06 <= n[0] < at / end * length - 0.06]
                clips = [(n[2] % 12, x[(i := int((n[0] + 0.05) * SR)):i + max(4096, int(min(n[1] - n[0], 0.5) * SR))]) for n in line]
                heard.append(f"{part} {100 * np.mean([pc in clearest(clip) for pc, clip in clips if len(clip) >= 4096]):.0f} %")
            print(f"   {section}: " + ", ".join(heard))
