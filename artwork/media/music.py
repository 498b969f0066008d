"""Soft music: python3 music.py SECONDS SEED OUT.wav. Slow chords under a few plucked notes, in a large room."""
import sys
import wave

import numpy as np

seconds, seed, out = float(sys.argv[1]), int(sys.argv[2]), sys.argv[3]
rate = 44100
pick = np.random.default_rng(seed)
length = int(seconds * rate)
dry = np.zeros((length + rate * 8, 2))


def add(sound, start, left, loud):
    at = int(start * rate)
    part = sound[: max(0, len(dry) - at)]
    dry[at:at + len(part), 0] += part * loud * np.sqrt(1 - left)
    dry[at:at + len(part), 1] += part * loud * np.sqrt(left)


def hertz(note):
    return 440 * 2 ** ((note - 69) / 12)


def pad(note, lasts):
    """Three voices slightly apart, rising and falling slowly."""
    t = np.arange(int(lasts * rate)) / rate
    swell = np.sin(np.pi * np.clip(t / lasts, 0, 1)) ** 1.3
    sound = 0
    for apart in (-.12, 0, .13):
        f = hertz(note + apart)
        phase = 2 * np.pi * f * t + .6 * np.sin(2 * np.pi * .23 * t + apart * 40)
        sound = sound + np.sin(phase) + .32 * np.sin(2 * phase) * (.6 + .4 * np.sin(t * .9)) + .1 * np.sin(3 * phase)
    return sound * swell / 3


def pluck(note):
    """Like a small metal tongue: a clear tone, a short bright start."""
    t = np.arange(rate * 4) / rate
    f = hertz(note)
    return (np.sin(2 * np.pi * f * t) * np.exp(-t * 1.7) + .28 * np.sin(2 * np.pi * f * 2.003 * t) * np.exp(-t * 3.2)
            + .12 * np.sin(2 * np.pi * f * 5.4 * t) * np.exp(-t * 14)) * np.minimum(t * 400, 1)


# D major, nothing that asks for an answer
chords = [(38, 57, 62, 66, 69), (43, 55, 59, 66, 69), (35, 54, 62, 64, 69), (45, 57, 61, 64, 71)]
tune = [74, 76, 78, 81, 83, 86]
bar = 5.0
for n in range(int(seconds / bar) + 1):
    for i, note in enumerate(chords[n % len(chords)]):
        add(pad(note, bar * 1.7), max(n * bar - 1.5, 0), .3 + .1 * i, .1 if i == 0 else .07)
    step = int(pick.integers(0, 3))
    for beat in range(8):
        if pick.random() < (.78 if beat in (0, 3, 6) else .3):
            step = int(np.clip(step + pick.integers(-2, 3), 0, len(tune) - 1))
            at = n * bar + beat * bar / 8 + pick.normal(0, .012)
            if .3 < at < seconds - 2.5:
                add(pluck(tune[step]), at, .25 + .5 * pick.random(), .19 + .08 * pick.random())

# the room: noise that dies away
room = pick.normal(0, 1, (rate * 3, 2)) * np.exp(-np.arange(rate * 3) / rate * 2.1)[:, None]
room = np.apply_along_axis(lambda c: np.convolve(c, np.ones(9) / 9, 'same'), 0, room)
size = 1 << int(np.ceil(np.log2(len(dry) + len(room))))
wet = np.fft.irfft(np.fft.rfft(dry, size, axis=0) * np.fft.rfft(room, size, axis=0), size, axis=0)[:length]
sound = dry[:length] / np.abs(dry).max() + .75 * wet / np.abs(wet).max()
edge = np.minimum(1, np.minimum(np.arange(length) / rate / .8, np.arange(length)[::-1] / rate / 2.2))
sound = np.tanh(1.15 * sound / np.abs(sound).max()) * edge[:, None] * .6

with wave.open(out, 'wb') as file:
    file.setparams((2, 2, rate, length, 'NONE', ''))
    file.writeframes((sound * 32767).astype('<i2').tobytes())
