"""Frames of the breathing clip: python3 breath.py FOLDER writes one SVG for each of 30 seconds x 20."""
import math
import random
import sys
from pathlib import Path

SECONDS, PER_SECOND = 30, 20
folder = Path(sys.argv[1])
mark = (Path(__file__).parent.parent / 'brand/orivel1.svg').read_text()
defs = mark[mark.index('<defs>') + 6:mark.index('</defs>')]
shapes = [line for line in mark.splitlines() if line.strip().startswith('<path')]
orbit, star = '\n'.join(shapes[:2]), shapes[2]

pick = random.Random(3)
dust = [(pick.uniform(0, 640), pick.uniform(0, 400), pick.uniform(4, 12), pick.uniform(.7, 2), pick.uniform(0, 6.3)) for _ in range(46)]


def breath(t):
    """4 seconds in, 1 still, 5 out: how full, and what to do."""
    s = t % 10
    if s < 4:
        return .5 - .5 * math.cos(math.pi * s / 4), 'Breathe in'
    if s < 5:
        return 1, 'Hold'
    return .5 + .5 * math.cos(math.pi * (s - 5) / 5), 'Breathe out'


for i in range(SECONDS * PER_SECOND):
    t = i / PER_SECOND
    full, word = breath(t)
    part = t % 10
    near = min(part - (0 if part < 4 else 4 if part < 5 else 5), (4 if part < 4 else 5 if part < 5 else 10) - part)
    rings = ''.join(f'<circle cx="320" cy="150" r="{52 + full * (10 + 17 * k):.1f}" fill="none" stroke="#e4c073" stroke-width="{1.6 - .3 * k:.1f}" opacity="{(.6 - .14 * k) * (.25 + .75 * full):.2f}"/>'
                    for k in range(4))
    specks = ''.join(f'<circle cx="{(x + 9 * math.sin(t * .4 + turn)) % 640:.1f}" cy="{(y - t * speed) % 400 - 20:.1f}" r="{r:.1f}" fill="#f6dfa6" opacity="{.12 + .3 * (.5 + .5 * math.sin(t * 1.1 + turn)):.2f}"/>'
                     for x, y, speed, r, turn in dust)
    clock = lambda s: f'{int(s) // 60}:{int(s) % 60:02}'
    (folder / f'{i:04}.svg').write_text(f'''<svg xmlns="http://www.w3.org/2000/svg" width="640" height="360" viewBox="0 0 640 360">
<defs>{defs}<radialGradient id="glow"><stop offset="0" stop-color="#f3d592" stop-opacity=".5"/><stop offset="1" stop-color="#e4c073" stop-opacity="0"/></radialGradient></defs>
{specks}
<circle cx="320" cy="150" r="{80 + 70 * full:.1f}" fill="url(#glow)" opacity="{.3 + .6 * full:.2f}"/>
{rings}
<g transform="translate(320 150) scale({.72 + .16 * full:.3f}) translate(-50 -50)">
<circle cx="50" cy="50" r="49" fill="#0a0806" opacity=".72"/>
<g transform="rotate({t * 12:.1f} 50 50)" fill="url(#mark)">{orbit}</g>
<g fill="url(#mark)">{star}</g>
</g>
<g text-anchor="middle">
<text x="320" y="296" font-family="Montserrat SemiBold" font-size="25" fill="#fff" opacity="{min(1, near * 2.5):.2f}">{word}</text>
<text x="600" y="334" font-family="Montserrat Medium" font-size="15" fill="#e4c073" text-anchor="end">{clock(t)} / {clock(SECONDS)}</text>
</g>
<rect x="40" y="327" width="470" height="3" rx="1.5" fill="#fff" opacity=".16"/>
<rect x="40" y="327" width="{max(3, 470 * t / SECONDS):.1f}" height="3" rx="1.5" fill="#e4c073"/>
</svg>''')
