"""Renders every sound into <category>/<sheet>/<cue>.ogg in the folder above and writes cues.json beside it."""
import glob
import json
import os
import shutil
import sys
from concurrent.futures import ProcessPoolExecutor

import numpy as np

HERE = os.path.dirname(os.path.abspath(__file__))
sys.path[:0] = [os.path.join(HERE, folder) for folder in ("lib", "scores", "effects", "voices")]
import dsp
import effects
import music
import voices

OUT = os.path.dirname(HERE)
CATEGORY = {"se": "Se", "me": "Me", "env": "Env"}
DAY = ["bgm_main_day", "bgm_main_day_2", "bgm_main_day_3"]
IN_TURN = {("bgm_main", "bgm_main_day"): DAY[1:], ("bgm_main", "bgm_main_night"): ["bgm_main_night_2"], ("bgm_event", "bgm_event"): DAY,
           ("se_catMotion", "footstep"): ["footstep_2", "footstep_3", "footstep_4"], ("se_main", "guestAnswer"): ["guestAnswer_2", "guestAnswer_3"]}
FADES = {"bgm_title": 2.5}  # over the wait for the restaurant
LATE = {("se_decorGacha", "new"): 0.95}  # seconds of silence: it starts with its card, and its tag lands later
FASTER = {("env_main_kitchen", "loop"), ("se_catMotion", "cut"), ("se_catMotion", "drainage")}  # follow the pace of the kitchen


def finish(category, sheet, cue, x, target, loop):
    """Set the loudness, tidy the ends, encode, and describe the cue."""
    x = dsp.stereo(x)
    if loop:  # begin at the quietest moment
        power = np.convolve((x ** 2).sum(1), np.ones(882), "same")
        x = np.roll(x, -int(np.argmin(power)), 0)
    else:
        x = dsp.edges(dsp.trim(x, -50, 0.05), 0.001, 0.05)
        x = np.pad(x, ((176 + int(LATE.get((sheet, cue), 0) * dsp.SR), 0), (0, 0)))  # 4 ms of silence, or the encoder smears the first attack
    measure = dsp.lufs if loop else dsp.loudest
    x = dsp.limit(x * dsp.db(target - measure(x)), -3.0, loop)
    return write(category, sheet, cue, x, 5, loop)


def write(category, sheet, cue, x, quality, loop):
    path = f"{category}/{sheet}/{cue}.ogg"
    dsp.save_ogg(os.path.join(OUT, path), x, quality)
    for _ in range(20 if loop else 0):  # the encoder is rough at its ends: begin 3 ms earlier until the seam is smooth
        if dsp.seam(dsp.load(os.path.join(OUT, path)))[0] < 0.9:
            break
        x = np.roll(x, 132, 0)
        dsp.save_ogg(os.path.join(OUT, path), x, quality)
    entry = dict(category=category, sheet=sheet, cue=cue, file=path, samples=len(x))
    return {**entry, "loopStart": 0, "loopEnd": len(x)} if loop else entry


def one_score(path):
    score, x = music.build(path)
    return [write(*score.options["cue"].split("/"), x, 4, score.options.get("loop", "yes") == "yes")]


def one_effect(key):
    make, target, loop = effects.CUES[key]
    return [finish(CATEGORY[key[0].split("_")[0]], *key, make(), target, loop)]


def one_cat(number):
    return [finish("Voice", *voice) for voice in voices.everything(number)]


def run(job):
    return globals()[job[0]](job[1])


def own(cue):
    """Whether the recording belongs to this line, and is not borrowed from another sheet."""
    return cue.get("file") == f"{cue['category']}/{cue['sheet']}/{cue['cue']}.ogg"


def borrowed(cues):
    """Recordings that are also heard from another sheet."""
    found = {(c["sheet"], c["cue"]): c for c in cues}
    lend = [("bgm_main_day", cue, "bgm_main", cue) for cue in DAY[:1]] + [("bgm_event", cue, "bgm_main", cue) for cue in DAY]
    lend += [(f"Main/NightAction/voice_chara{n:03}_nightAction", cue, f"Main/voice_chara{n:03}_main", other)
             for n in voices.CATS for cue, other in (("hello", "greeting"), ("happy", "happy"))]
    return [{**found[sheet, other], "sheet": to, "cue": cue} for to, cue, sheet, other in lend if (sheet, other) in found]


def actions(cues):
    """Cues without a sound of their own: they fade out others of the same sheet."""
    for category, sheet in sorted({(c["category"], c["sheet"]) for c in cues if c["category"] in ("Bgm", "Env")}):
        stops = [c["cue"] for c in cues if c["sheet"] == sheet and "loopEnd" in c]
        yield dict(category=category, sheet=sheet, cue="stop", stops=stops, fadeSeconds=FADES.get(sheet, 0.8 if category == "Bgm" else 1.5))


def wanted(job):
    """Everything, or what has one of the given words in its name."""
    words = [w for w in sys.argv[1:] if not w.startswith("--")]
    name = f"voice_chara{job[1] or 0:03}" if job[0] == "one_cat" else "/".join(job[1]) if job[0] == "one_effect" else os.path.basename(job[1])
    return not words or any(w in name for w in words)


if __name__ == "__main__":
    scores = sorted(glob.glob(os.path.join(HERE, "scores", "*.score")), key=lambda p: ("bgm" not in p, p))
    slow_first = sorted(effects.CUES, key=lambda key: not key[0].startswith("env"))
    every = [("one_score", p) for p in scores] + [("one_cat", n) for n in (*voices.CATS, *voices.GUESTS, None)] + [("one_effect", k) for k in slow_first]
    jobs, listing, cues = [job for job in every if wanted(job)], os.path.join(OUT, "cues.json"), {}
    if len(jobs) == len(every):
        for category in ("Bgm", "Env", "Me", "Se", "Voice"):
            shutil.rmtree(os.path.join(OUT, category), ignore_errors=True)
    elif os.path.exists(listing):
        with open(listing, encoding="utf-8") as file:
            cues = {cue["file"]: {key: cue[key] for key in cue if key != "inTurnWith"} for cue in json.load(file) if own(cue)}
    with ProcessPoolExecutor() as pool:
        cues.update((cue["file"], cue) for done in pool.map(run, jobs) for cue in done)
    for cue in cues.values():
        if cue["cue"] == "brushing_stop":
            cue["stops"] = ["brushing"]
    cues = [*cues.values(), *borrowed(cues.values())]
    for cue in cues:
        key = cue["sheet"], cue["cue"]
        cue.update({"tempoVariable": "timeStretch"} if key in FASTER else {}, **({"inTurnWith": IN_TURN[key]} if key in IN_TURN else {}))
    table = sorted([*cues, *actions(cues)], key=lambda c: (c["category"], c["sheet"], c["cue"]))
    with open(listing, "w", encoding="utf-8") as file:
        file.write("[\n" + ",\n".join(json.dumps(cue) for cue in table) + "\n]\n")
    print(f"{len(jobs)} of {len(every)} jobs rendered, {len(table)} cues listed")
