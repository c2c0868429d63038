"""Reads a *.score file, plays it like a small band, and mixes it into a seamless loop or a jingle.

All scores are written in C and moved to their key by `key`. Times are counted in eighth notes.
"""
import os
import re
import struct
import subprocess
import sys
import tempfile

import numpy as np

sys.path.insert(0, os.path.join(os.path.dirname(os.path.abspath(__file__)), "..", "lib"))
import dsp
from dsp import SR

FONT = os.environ["SOUND_FONT"]  # set by build.sh

# name: bank, program, longest part of a note that sounds, softness of the timing in ms, sustained?
INSTRUMENTS = {
    "clarinet": (0, 71, 0.93, 9, 1), "accordion": (8, 21, 0.93, 9, 1), "flute": (0, 73, 0.93, 9, 1),
    "ocarina": (0, 79, 0.93, 8, 1), "bassoon": (0, 70, 0.7, 7, 1), "shakuhachi": (0, 77, 0.95, 14, 1),
    "whistle": (0, 78, 0.9, 8, 1), "oboe": (0, 68, 0.9, 8, 1), "strings": (0, 49, 1.0, 12, 1),
    "pad": (0, 89, 1.0, 10, 1), "horn": (0, 60, 0.95, 10, 1), "tuba": (0, 58, 0.6, 6, 1),
    "marimba": (0, 12, 1.0, 5, 0), "vibes": (0, 11, 1.2, 7, 0), "musicbox": (0, 10, 2.0, 7, 0),
    "glock": (0, 9, 1.5, 5, 0), "celesta": (0, 8, 1.4, 6, 0), "kalimba": (0, 108, 1.5, 6, 0),
    "xylophone": (0, 13, 1.0, 4, 0), "harp": (0, 46, 1.6, 8, 0), "koto": (0, 107, 1.3, 8, 0),
    "epiano": (0, 4, 1.0, 7, 0), "guitar": (0, 24, 1.0, 6, 0),
    "ukulele": (8, 24, 0.9, 5, 0), "pizz": (0, 45, 0.8, 6, 0), "bass": (0, 32, 0.88, 6, 0),
    "taiko": (0, 116, 1.0, 5, 0), "brushes": (128, 40, 1.0, 4, 0), "kit": (128, 0, 1.0, 4, 0),
}
# how much a drum must come down to sit with the soft brushes, in dB
TRIM = {76: -7, 77: -7, 37: -6, 75: -7, 70: -8, 54: -15, 81: -15, 51: -6, 36: -3, 42: -1, 39: -2}
# recorded notes that stand out from their neighbours, in dB
UNEVEN = {("guitar", 74): -4, ("guitar", 67): -2}
DRUMS = {"b": 36, "s": 38, "p": 39, "w": 40, "h": 42, "f": 44, "r": 51, "x": 37, "k": 76, "l": 77, "m": 70,
         "t": 54, "a": 81, "c": 49, "o": 46, "v": 75}
QUALITIES = {"": (0, 4, 7), "6": (0, 4, 7, 9), "maj7": (0, 4, 7, 11), "maj9": (0, 4, 11, 14), "add9": (0, 4, 7, 14),
             "69": (0, 4, 9, 14), "7": (0, 4, 7, 10), "9": (0, 4, 10, 14), "13": (0, 4, 10, 21), "7b9": (0, 4, 10, 13),
             "m": (0, 3, 7), "m7": (0, 3, 7, 10), "m6": (0, 3, 7, 9), "m9": (0, 3, 10, 14), "dim7": (0, 3, 6, 9),
             "m7b5": (0, 3, 6, 10), "sus": (0, 5, 7, 10), "sus2": (0, 2, 7), "aug": (0, 4, 8), "5": (0, 7)}
LETTERS = {"c": 0, "d": 2, "e": 4, "f": 5, "g": 7, "a": 9, "b": 11}


def pitch_class(text):
    return (LETTERS[text[0].lower()] + text.count("#") - text[1:].count("b")) % 12


class Chord:
    def __init__(self, text):
        m = re.fullmatch(r"([A-G][#b]?)([a-z0-9]*?)(?:/([A-G][#b]?))?", text)
        if not m or m[2] not in QUALITIES:
            raise ValueError(f"unknown chord {text}")
        self.name, self.root = text, pitch_class(m[1])
        self.tones = [(self.root + i) % 12 for i in QUALITIES[m[2]]]
        self.bass = pitch_class(m[3]) if m[3] else self.root


class Score:
    """Header lines, parts, and sections in playing order."""

    def __init__(self, path):
        self.name = os.path.basename(path)[:-6]
        self.options, self.parts, self.sections = {}, {}, []
        with open(path, encoding="utf-8") as file:
            text = re.sub(r"\n[ \t]+", " ", file.read())
        for line in text.splitlines():
            line = line.split("//")[0].strip()
            if not line:
                continue
            head, _, rest = line.partition(" ")
            rest = rest.strip()
            if head == "part":
                name, instrument, *settings = rest.split()
                self.parts[name] = dict(instrument=instrument, level=0.0, pan=0.0, room=0.2, octave=0, lo=55, hi=72, vel=84)
                self.parts[name].update({k: float(v) for k, v in (s.split("=") for s in settings)})
            elif head == "section":
                self.sections.append((rest, {}))
            elif not self.sections:
                self.options[head] = rest
            elif head == "chords" or head in self.parts:
                self.sections[-1][1][head] = rest
            else:
                raise ValueError(f"{self.name}: no part {head}")
        self.bar = int(self.options.get("bar", 8))
        self.key = int(self.options["key"])
        self.loop = self.options.get("loop", "yes") == "yes"

    def number(self, name, default):
        return float(self.options.get(name, default))


def bars(text):
    return [b.split() for b in text.split("|")]


def read_chords(score, text, start):
    out = []
    for i, bar in enumerate(bars(text)):
        for k, name in enumerate(bar):
            out.append((start + score.bar * (i + k / len(bar)), Chord(name)))
    return out


def read_notes(score, text, start, where):
    """Notes of one line: c5 e5:2 -:3 ^g5 (grace) c5+e5 (both) !c5 (accent) % (bar as before)."""
    out, before = [], []
    for i, bar in enumerate(bars(text)):
        bar = before if bar == ["%"] else bar
        before, at = bar, 0.0
        for token in bar:
            m = re.fullmatch(r"([!^']*)([^:]+)(?::([\d.]+))?", token)
            length = float(m[3] or 1)
            if m[2] != "-":
                for one in m[2].split("+"):
                    p = re.fullmatch(r"([a-g][#b]?)(\d)", one)
                    if not p:
                        raise ValueError(f"{where} bar {i + 1}: {token}")
                    raw = LETTERS[p[1][0]] + (p[1][1:] == "#") - (p[1][1:] == "b") + 12 * (int(p[2]) + 1)
                    out.append(dict(at=start + score.bar * i + at, len=length, pitch=raw, grace="^" in m[1],
                                    accent=10 if "!" in m[1] else 0))
            at += length
        if abs(at - score.bar) > 1e-6:
            raise ValueError(f"{where} bar {i + 1}: {at} eighths instead of {score.bar}")
    return out


def voicing(chord, before, lo, hi, count):
    """The chord tones placed so that the hand moves least."""
    tones = list(dict.fromkeys(chord.tones))
    if len(tones) > 3 and (chord.root + 2) % 12 in tones:
        tones.remove(chord.root)  # the bass has it, and the ninth needs the room
    if len(tones) > count:
        tones = tones[1:] if chord.bass == chord.root else tones[:count]
    options = [[]]
    for tone in tones[:count]:
        places = [p for p in range(int(lo), int(hi) + 1) if p % 12 == tone]
        options = [o + [p] for o in options for p in places]
    def cost(o):
        o = sorted(o)
        tight = sum(9 for a, b in zip(o, o[1:]) if b - a < 2) + 0.4 * max(0, o[-1] - o[0] - 14)
        middle = abs(np.mean(o) - (lo + hi) / 2)
        return tight + 0.3 * middle + (np.mean([min(abs(p - q) for q in before) for p in o]) * 2
                                       + abs(o[-1] - before[-1]) if before else 0)
    return sorted(min(options, key=cost))


class Player:
    """Turns patterns into notes; remembers the last voicing of every part."""

    def __init__(self, score, chords, end):
        self.score, self.chords, self.end, self.hands = score, chords, end, {}

    def chord(self, at):
        i = max(k for k, (t, _) in enumerate(self.chords) if t <= at + 1e-6)
        until = self.chords[i + 1][0] if i + 1 < len(self.chords) else self.end
        return i, until, self.chords[i][1], self.chords[(i + 1) % len(self.chords)][1]

    def pattern(self, name, text, start, length):
        kind, *rest = text[1:].split()
        part, score = self.score.parts[name], self.score
        if kind == "pad":  # one soft hand for every chord, held until the next
            out = []
            for at in [t for t, _ in self.chords if start <= t < start + length]:
                index, until, chord, _ = self.chord(at)
                out += [dict(at=at + 0.02 * k, len=until - at, pitch=p, vel=-2 * k, grace=False, accent=0)
                        for k, p in enumerate(self.hand(name, part, index, chord))]
            return out
        if kind == "drums":
            out = []
            tap = lambda at, key, vel: dict(at=at, len=3.5 if key == "w" else 0.9, pitch=DRUMS[key] - score.key, vel=vel, grace=False, accent=0)
            for lane in rest:
                key, _, steps = lane.partition(":")
                unit = score.bar / len(steps)
                out += [tap(start + i * unit, key, {"o": -34, "x": -18, "X": 0}[steps[i % len(steps)]])
                        for i in range(int(length / unit)) if steps[i % len(steps)] != "."]
            if length >= 8 * score.bar and " s:" in text:  # a soft roll of the brush into the next section
                out += [tap(start + length - 2 + 0.5 * k, "s", -38 + 6 * k) for k in range(4)]
            return out
        whole = " ".join(rest).split("|")
        out, last = [], None
        for b in range(int(length / score.bar)):
            steps = whole[b % len(whole)].strip()
            unit = score.bar / len(steps)
            for i, c in enumerate(steps):
                if c in ".-":
                    continue
                at = start + b * score.bar + i * unit
                hold = 1
                while i + hold < len(steps) and steps[i + hold] == "-":
                    hold += 1
                note = dict(at=at, len=hold * unit, grace=False, accent=0)
                index, _, chord, following = self.chord(at)
                if kind == "bass":
                    out.append(self.bass(note, c, last, index, chord, following))
                    last = (index, out[-1]["pitch"])
                    continue
                hand = self.hand(name, part, index, chord)
                if kind == "arp":
                    j = int(c, 16)
                    out.append({**note, "pitch": hand[j % len(hand)] + 12 * (j // len(hand))})
                elif kind in ("strum", "chop"):
                    spread = {"strum": 0.055, "chop": 0.006}[kind]
                    order = hand if c in "Ddx" else hand[::-1]
                    for k, p in enumerate(order):
                        out.append({**note, "pitch": p, "at": at + k * spread, "vel": {"D": 4, "d": -8, "u": -14, "x": -4, "X": 6}[c] - 2 * k,
                                    "len": note["len"] * (0.55 if c == "x" else 1)})
                else:
                    raise ValueError(f"{score.name}: pattern {kind}")
        return out

    def hand(self, name, part, index, chord):
        before = self.hands.get(name)
        if before and before[0] == index:
            return before[1]
        count = int(part.get("voices", 4))
        hand = voicing(chord, before and before[1], part["lo"] - self.score.key, part["hi"] - self.score.key, count)
        self.hands[name] = (index, hand)
        return hand

    def bass(self, note, c, last, index, chord, following):
        near = lambda pc, to: min((p for p in range(28, 56) if (p - self.score.key) % 12 == pc % 12),
                                  key=lambda p: abs(p - to) + 0.35 * abs(p - 40)) - self.score.key
        before = last[1] + self.score.key if last else 40
        if c == "r" or (last is None or last[0] != index) and c != "a":
            pitch = near(chord.bass, before)
        elif c == "5":
            pitch = near(next((t for t in chord.tones if (t - chord.root) % 12 in (6, 7, 8)), chord.root), before)
        elif c == "3":
            pitch = near(chord.tones[1], before)
        elif c == "8":
            pitch = near(chord.bass, before) + (12 if before < 43 else 0)
        elif c == "a":  # lead into the next chord by step
            target = near(following.bass, before)
            pitch = target - 1 if before <= target else target + (1 if (target + 1) % 12 in chord.tones else 2)
        return {**note, "pitch": pitch}


def arrange(score):
    """All notes of the piece in real pitch, in eighth notes from the start."""
    chords, at, spans = [], 0, []
    for name, lines in score.sections:
        length = score.bar * len(bars(lines["chords"]))
        chords += read_chords(score, lines["chords"], at)
        spans.append((name, lines, at, length))
        at += length
    player, notes = Player(score, chords, at), {name: [] for name in score.parts}
    for section, lines, start, length in spans:
        for name, text in lines.items():
            if name == "chords":
                continue
            where = f"{score.name} {section} {name}"
            if text.startswith("=copy"):
                _, other, *shift = text.split()
                new = [dict(n, pitch=n["pitch"] + int(shift[0] if shift else 0), grace=False)
                       for n in notes[other] if start <= n["at"] < start + length]
            elif text.startswith("=under"):  # the nearest chord tone at least a third below
                new = []
                for n in [n for n in notes[text.split()[1]] if start <= n["at"] < start + length]:
                    tones = player.chord(n["at"])[2].tones
                    new.append(dict(n, grace=False, accent=0, pitch=next(
                        p for p in range(n["pitch"] - 3, n["pitch"] - 16, -1) if p % 12 in tones)))
            elif text.startswith("="):
                new = player.pattern(name, text, start, length)
            else:
                new = read_notes(score, text, start, where)
                if len(bars(text)) * score.bar != length:
                    raise ValueError(f"{where}: {len(bars(text))} bars, but {length / score.bar:g} of chords")
            notes[name] += new
    for name, part in score.parts.items():
        for n in notes[name]:
            n["pitch"] += score.key + 12 * int(part["octave"])
    return notes, chords, at


def perform(score, notes, end):
    """Adds swing, breathing tempo, phrasing and small human errors; gives seconds and velocities."""
    beat = 60 / score.number("tempo", 100)
    beat = dsp.easy_length(int(end / 2 * beat * SR)) / SR / (end / 2)  # a length that is quick to transform
    swing, sway = score.number("swing", 0.5), score.number("sway", 0.02)

    def seconds(eighths):
        beats = eighths / 2
        whole, part = np.floor(beats + 1e-9), (beats + 1e-9) % 1
        part = part * 2 * swing if part < 0.5 else swing + (part - 0.5) * 2 * (1 - swing)
        now = whole + part
        if score.loop:
            phrases = max(1, round(end / score.bar / 4))
            now += sway * np.sin(2 * np.pi * phrases * now / (end / 2))
        return now * beat

    out = {}
    for name, part in score.parts.items():
        bank, program, gate, loose, sustained = INSTRUMENTS[part["instrument"]]
        r, drift, played = dsp.rng(score.name, name), 0.0, []
        line = sorted(notes[name], key=lambda n: (n["at"], n["pitch"]))
        mean = np.mean([n["pitch"] for n in line]) if line else 60
        group = None
        for n in line:
            if group is None or n["at"] - group > 0.2:  # one gesture of the hand moves together
                drift = 0.6 * drift + r.normal(0, loose / 1000 * 0.7)
                group = n["at"]
            pos = n["at"] % score.bar
            metre = 7 if pos == 0 else 3 if pos % 4 == 0 else 0 if pos % 2 == 0 else -6
            phrase = 5 * np.sin(np.pi * ((n["at"] / score.bar) % 4) / 4)
            height = np.clip((n["pitch"] - mean) * 0.5, -5, 6) if "vel" not in n else 0
            vel = part["vel"] + n.get("vel", 0) + metre + phrase + height + n["accent"] + r.normal(0, 3)
            if bank == 128:
                vel *= 10 ** (TRIM.get(n["pitch"], 0) / 40)
            vel *= 10 ** (UNEVEN.get((part["instrument"], n["pitch"]), 0) / 40)
            start = seconds(n["at"]) + np.clip(drift, -0.018, 0.018)
            stop = seconds(n["at"] + n["len"] * min(gate, 1)) + (gate > 1) * (gate - 1) * 0.6
            if n["len"] >= 3 and sustained and gate < 1:
                stop -= 0.03
            if n["grace"]:
                played.append((start - 0.06, start + 0.005, n["pitch"] - (1 if r.random() < 0.5 else 2), int(np.clip(vel - 18, 20, 118))))
            played.append((start, max(stop, start + 0.06), n["pitch"], int(np.clip(vel, 12, 120))))
        again = {}  # a string that is struck again stops ringing just before
        for i in range(len(played) - 1, -1, -1):
            start, stop, pitch, vel = played[i]
            played[i] = (start, max(start + 0.02, min(stop, again.get(pitch, stop) - 0.004)), pitch, vel)
            again[pitch] = start
        out[name] = played
    return out, end / 2 * beat


def midi_track(played, instrument, channel, lead, tail, expressive):
    bank, program, *_ = INSTRUMENTS[instrument]
    tick = lambda s: int(round((s + lead) * 1920))
    events = [(0, 0, bytes([0xB0 | channel, 0, bank if bank < 128 else 0])), (0, 1, bytes([0xC0 | channel, program]))]
    for start, stop, pitch, vel in played:
        events.append((tick(start), 3, bytes([0x90 | channel, pitch, vel])))
        events.append((tick(stop), 2, bytes([0x80 | channel, pitch, 0])))
        if expressive and stop - start > 0.3:  # a breath: swell, then let go, vibrato late
            for k in range(13):
                x = k / 12
                level = 88 + 34 * np.sin(np.pi * min(1, x * 1.25 + 0.12)) ** 0.8 if x * 1.25 + 0.12 < 1 else 88
                events.append((tick(start + x * (stop - start) * 0.98), 1, bytes([0xB0 | channel, 11, int(min(127, level))])))
            events.append((tick(start), 1, bytes([0xB0 | channel, 1, 0])))
            events.append((tick(start + 0.28), 1, bytes([0xB0 | channel, 1, 26])))
        elif expressive:
            events.append((tick(start), 1, bytes([0xB0 | channel, 11, 108])))
            events.append((tick(start), 1, bytes([0xB0 | channel, 1, 0])))
    events.append((max(e[0] for e in events) + int(tail * 1920), 9, bytes([0xB0 | channel, 3, 0])))
    events.sort(key=lambda e: (e[0], e[1]))
    data, now = bytearray(), 0
    for t, _, message in events:
        delta, now = max(0, t) - now, max(0, t)
        chunk = [delta & 127]
        while delta := delta >> 7:
            chunk.append(delta & 127 | 128)
        data += bytes(chunk[::-1]) + message
    data += b"\0\xff\x2f\0"
    return b"MTrk" + struct.pack(">I", len(data)) + bytes(data)


def midi_file(tracks):
    return b"MThd" + struct.pack(">IHHH", 6, 1, len(tracks), 960) + b"".join(tracks)


def synthesise(played, instrument, lead, tail):
    """One part as samples; the first note sounds after lead seconds."""
    drum = INSTRUMENTS[instrument][0] == 128
    breath = INSTRUMENTS[instrument][4] and instrument not in ("pad", "strings")
    with tempfile.TemporaryDirectory() as folder:
        mid, raw = os.path.join(folder, "a.mid"), os.path.join(folder, "a.raw")
        with open(mid, "wb") as file:
            file.write(midi_file([midi_track(played, instrument, 9 if drum else 0, lead, tail, breath)]))
        subprocess.run(["fluidsynth", "-ni", "-q", "-R", "0", "-C", "0", "-g", "0.5", "-r", str(SR), "-T", "raw",
                        "-O", "float", "-F", raw, FONT, mid], check=True, stdout=subprocess.DEVNULL, stderr=subprocess.DEVNULL)
        return np.fromfile(raw, "<f4").reshape(-1, 2).astype(float)


def on_time(played, instrument):
    """Every recorded note needs its own time until it is heard; measure it and strike that much earlier."""
    pitches = sorted({note[2] for note in played})
    x = synthesise([(i, i + 0.5, pitch, 84) for i, pitch in enumerate(pitches)], instrument, 0, 1).mean(1)
    power = np.concatenate([[0], np.cumsum(x ** 2)])
    late = {}
    for i, pitch in enumerate(pitches):
        now = np.arange(i * SR, i * SR + int(0.35 * SR))
        swell = np.sqrt(np.maximum(power[now + 1] - power[np.maximum(now - 350, i * SR)], 0))  # the last 8 ms
        late[pitch] = min(0.07, np.argmax(swell > 0.4 * swell.max()) / SR) * (0.75 if INSTRUMENTS[instrument][4] else 1)
    return [(start - late[pitch], stop, pitch, vel) for start, stop, pitch, vel in played]


def render(score, played, length):
    """One stem per part, set to its level by measurement, then mixed on the circle of the loop."""
    lead, tail = 0.2, 4.0
    n = int(round(length * SR)) if score.loop else int((length + tail) * SR)
    room = dsp.room(score.number("room", 0.8), score.number("tone", 5000), score.name)
    total, send = np.zeros((n, 2)), np.zeros((n, 2))
    for name, part in score.parts.items():
        if not played[name]:
            continue
        bank = INSTRUMENTS[part["instrument"]][0]
        x = synthesise(on_time(played[name], part["instrument"]), part["instrument"], lead, tail)
        x = x if bank == 128 else x.mean(1, keepdims=True)
        stem, skip = np.zeros((n, x.shape[1])), int(lead * SR)
        if score.loop:  # what rings beyond the end sounds over the start, and the other way round
            for s in range(0, len(x), n):
                stem[:len(x[s:s + n])] += x[s:s + n]
            stem = np.roll(stem, -skip, 0)
        else:
            stem[:len(x[:n])] = x[:n]
        deep = part["instrument"] in ("bass", "tuba", "taiko", "brushes")
        low, dark = part.get("cut", 38 if deep else 110), part.get("dark", 16000)
        stem = dsp.spectrum_filter(stem, lambda f: (f / low) ** 2 / np.sqrt(1 + (f / low) ** 4) / np.sqrt(1 + (f / dark) ** 2), score.loop)
        stem *= dsp.db(part["level"] - dsp.lufs(stem) - 20)
        stem = dsp.stereo(stem[:, 0] if stem.shape[1] == 1 else stem, part["pan"])
        total += stem
        send += stem * part["room"]
    return total + dsp.convolve(send, room, score.loop)[:n]


def build(path):
    """The finished piece as samples, and where the score wants it to go."""
    score = Score(path)
    notes, _, end = arrange(score)
    played, length = perform(score, notes, end)
    x = render(score, played, length)
    if score.loop:  # begin in the quietest moment shortly before the first beat, so that its attack stays whole
        before = np.arange(int(0.08 * SR), int(0.14 * SR))
        power = np.convolve((x[-before[-1] - 200:] ** 2).sum(1), np.ones(200), "same")
        x = np.roll(x, before[np.argmin(power[-before])], 0)
    else:
        first = np.argmax(np.abs(x).max(1) > dsp.db(-42) * np.abs(x).max())
        x = dsp.trim(x[max(0, first - 100):], -60, 0.05)[:int(score.number("seconds", 4) * SR)]
        x = dsp.edges(x, 0.002, 0.6)
    return score, dsp.limit(x * dsp.db(score.number("lufs", -21) - dsp.lufs(x)), -2.0, score.loop)
