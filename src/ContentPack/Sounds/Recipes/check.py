"""Measures the finished ogg files as a player hears them; fails when one is out of bounds.

check.py            every file, one summary per category, and what is wrong
check.py --table    also the table of the music and jingles
"""
import json
import os
import sys
from concurrent.futures import ProcessPoolExecutor

import numpy as np

HERE = os.path.dirname(os.path.abspath(__file__))
sys.path.insert(0, os.path.join(HERE, "lib"))
import dsp
from dsp import SR

OUT = os.path.dirname(HERE)
EDGES = (0, 120, 250, 500, 1000, 2000, 4000, 8000, 16000)


def measure(cue):
    x = dsp.load(os.path.join(OUT, cue["file"]))
    power = (np.abs(np.fft.rfft(x, dsp.easy_length(len(x)), axis=0)) ** 2).sum(1)
    f = np.linspace(0, SR / 2, len(power))
    bands = [10 * np.log10(power[(f >= a) & (f < b)].sum() / power.sum() + 1e-9) for a, b in zip(EDGES, EDGES[1:])]
    m = dict(name=cue["cue"], category=cue["category"], seconds=len(x) / SR, samples=len(x), bands=bands, dc=abs(x.mean()),
             peak=20 * np.log10(np.abs(x).max()), lufs=dsp.lufs(x), loudest=dsp.loudest(x), wrong=[])
    if len(x) != cue["samples"]:
        m["wrong"].append(f"{len(x)} samples instead of {cue['samples']}")
    if m["peak"] > -1:
        m["wrong"].append(f"peak {m['peak']:.1f} dB")
    if m["dc"] > 0.001:
        m["wrong"].append("offset")
    if "loopEnd" in cue:
        seam, m["seam_db"] = dsp.seam(x)
        if seam > 1:
            m["wrong"].append(f"seam breaks by {m['seam_db']:.0f} dB, {seam:.1f} times its surroundings")
    else:
        start, stop = (20 * np.log10(np.abs(part).max() + 1e-9) for part in (x[:2], x[-32:]))
        if start > -55 or stop > -60:
            m["wrong"].append(f"ends at {start:.0f} and {stop:.0f} dB")
    return m


if __name__ == "__main__":
    with open(os.path.join(OUT, "cues.json"), encoding="utf-8") as file:
        cues = list({cue["file"]: cue for cue in json.load(file) if "file" in cue}.values())
    with ProcessPoolExecutor() as pool:
        found = list(pool.map(measure, cues))
    if "--table" in sys.argv:
        print("| Cue | s | samples | LUFS | peak dB | seam, dB | <120 | 250 | 500 | 1k | 2k | 4k | 8k | 16k |\n|" + "---|" * 14)
        for m in found:
            if m["category"] in ("Bgm", "Me", "Env"):
                seam = f"{m['seam_db']:.0f}" if "seam_db" in m else ""
                print(f"| {m['name']} | {m['seconds']:.1f} | {m['samples']} | {m['lufs']:.1f} | {m['peak']:.1f} | {seam} | " + " | ".join(f"{b:.0f}" for b in m["bands"]) + " |")
    for category in dict.fromkeys(m["category"] for m in found):
        group = [m for m in found if m["category"] == category]
        span = lambda key: f"{min(m[key] for m in group):.1f} to {max(m[key] for m in group):.1f}"
        print(f"{category}: {len(group)} files, {span('seconds')} s, integrated {span('lufs')} LUFS, loudest 100 ms {span('loudest')}, peak {span('peak')} dB")
    wrong = [m for m in found if m["wrong"]]
    for m in wrong:
        print("WRONG", m["category"], m["name"], "; ".join(m["wrong"]))
    size = sum(os.path.getsize(os.path.join(OUT, cue["file"])) for cue in cues)
    print(f"{len(found)} files, {size / 1e6:.1f} MB, {len(wrong)} wrong")
    sys.exit(bool(wrong))
