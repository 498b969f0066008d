"""The reward animation: python3 coins_gif.py FOLDER writes its frames as SVG."""
import math
import random
import sys
from pathlib import Path

FRAMES = 20
folder = Path(sys.argv[1])
coin = (Path(__file__).parent / 'icons/coin1.svg').read_text()
defs = coin[coin.index('<defs>'):coin.index('</defs>') + 7]
face = coin[coin.index('</defs>') + 7:coin.index('</svg>')]
star = 'M0-10Q1.300-1.300 10 0Q1.300 1.300 0 10Q-1.300 1.300-10 0Q-1.300-1.300 0-10Z'.replace('300', '3')

pick = random.Random(7)
small = [(pick.uniform(-1, 1), pick.uniform(.75, 1.25), pick.uniform(0, 6.3), pick.uniform(9, 15)) for _ in range(16)]
sparks = [(pick.uniform(0, 6.3), pick.uniform(62, 96), pick.uniform(0, 1), pick.uniform(.5, 1.1)) for _ in range(12)]


def turned(x, y, r, angle):
    """A coin seen at an angle: its edge shows as it turns."""
    wide = abs(math.cos(angle))
    edge = r * .16 * abs(math.sin(angle)) * (1 if math.sin(2 * angle) > 0 else -1)
    k = r / 48
    return (f'<ellipse cx="{x + edge:.1f}" cy="{y:.1f}" rx="{max(wide * r, 1):.1f}" ry="{r:.1f}" fill="#8f5f1f"/>'
            f'<rect x="{min(x, x + edge):.1f}" y="{y - r:.1f}" width="{abs(edge):.1f}" height="{2 * r:.1f}" fill="#b07c30"/>'
            f'<g transform="translate({x:.1f} {y:.1f}) scale({max(wide, .03) * k:.3f} {k:.3f}) translate(-50 -50)">{face}</g>')


for i in range(FRAMES):
    t = i / FRAMES
    out = ''
    for side, power, spin, r in small:  # thrown up, falling down
        s = t * 1.25
        x, y = 120 + side * 150 * s, 130 - power * 330 * s + 330 * s * s
        if s > .04:
            out += turned(x, y, r, spin + t * 12.6)
    grow = 1 + .12 * math.sin(min(t * 3, 1) * math.pi)
    out += turned(120, 118, 50 * grow, t * 2 * math.pi)
    for angle, far, start, size in sparks:
        k = math.sin(math.pi * ((t + start) % 1)) * size
        out += f'<path d="{star}" fill="#fff0c4" transform="translate({120 + far * math.cos(angle):.1f} {118 + far * math.sin(angle):.1f}) scale({k:.2f})"/>'
    (folder / f'{i:02}.svg').write_text(f'<svg xmlns="http://www.w3.org/2000/svg" width="240" height="240" viewBox="0 0 240 240">{defs}{out}</svg>')
