"""Level badges: python3 badges.py FOLDER writes NAME.svg (earned) and NAME-ahead.svg (not yet) for each level."""
import sys
from pathlib import Path

HEX = 'M50 5C52 5 54 5.600 56 6.700L85 23.500C88 25.300 90 28.500 90 32V68C90 71.500 88 74.700 85 76.500L56 93.300C52 95.600 48 95.600 44 93.300L15 76.500C12 74.700 10 71.500 10 68V32C10 28.500 12 25.300 15 23.500L44 6.700C46 5.600 48 5 50 5Z'.replace('00', '')
MARK = Path(__file__).parent / 'brand/orivel1.svg'

# level: light and dark of its colour, and its sign on a square of 100
levels = {
    'kestrix': ('#ff8a5c', '#b3262e', '<path d="M50 27C53 30 54 34 54.5 39C65 40 76 37 84 28C83 46 73 57 58 60L62 74L50 68L38 74L42 60C27 57 17 46 16 28C24 37 35 40 45.5 39C46 34 47 30 50 27Z"/>'),
    'yov': ('#9fdc8a', '#2f7a46', '<path d="M47.500 76V54C34 54 27 46 27 33C40 33 47 39 50 48C53 36 61 28 75 28C75 44 67 52 52.500 53V76Z"/>'.replace('500', '5')),
    'idrel': ('#86c5f4', '#22579c', '<path d="M25 66C32 66 34 60 41 60C48 60 50 66 57 66C64 66 66 60 75 60V67C67 67 65 73 57 73C49 73 47 67 41 67C35 67 33 73 25 73Z"/><path d="M50 26C58 36 63 42 63 48C63 54 57 57 50 57C43 57 37 54 37 48C37 42 42 36 50 26Z"/>'),
    'fennic': ('#ffd27a', '#c2731c', '<path d="M26 26L44 42H56L74 26C76 42 74 54 66 60L50 76L34 60C26 54 24 42 26 26Z"/><path d="M41 53L47 57L41 59ZM59 53L53 57L59 59ZM46 67H54L50 71Z" fill="#7a3f0c"/>'),
    'brannic': ('#d7b98f', '#7a4f28', '<path d="M20 70L41 34L52 52L59 42L80 70Z"/><path d="M41 34L34 46L39 45L43 49L48 45Z" fill="#7a4f28" opacity=".55"/>'),
    'veltra': ('#f3a1d4', '#8e2b78', '<path d="M56 22L30 55H47L42 78L70 44H53Z"/>'),
    'zerith': ('#b9a6ff', '#4b35a8', '<path d="M50 22C53 42 58 47 78 50C58 53 53 58 50 78C47 58 42 53 22 50C42 47 47 42 50 22Z"/>'),
    'orivel': ('#ffe3a0', '#a8742a', None),
    'cadrel': ('#8fe3d6', '#146e68', '<path d="M24 34L38 48L50 27L62 48L76 34L71 66H29Z"/><rect x="29" y="69" width="42" height="6" rx="2"/>'),
    'pelmory': ('#b9c6da', '#4a5870', '<path d="M50 24L66 42L50 76L34 42ZM30 44L45 76L22 56ZM70 44L55 76L78 56Z"/>'),
}


def badge(light, dark, sign, earned=True):
    if not earned:
        light, dark = '#55555e', '#232328'
        sign = sign and sign.replace('#7a3f0c', dark).replace('#7a4f28', dark)
    if sign is None:
        mark = MARK.read_text()
        paths = mark[mark.index('<g'):mark.index('</svg>')].replace('fill="url(#mark)"', '')
        sign = f'<g transform="translate(22 22) scale(.56)">{paths}</g>'
    rim = '<stop offset="0" stop-color="#fff0c8"/><stop offset=".5" stop-color="#e4c073"/><stop offset="1" stop-color="#9a6a26"/>' if earned \
        else '<stop offset="0" stop-color="#85858f"/><stop offset="1" stop-color="#3c3c43"/>'
    ink = '#fffaf0' if earned else '#9a9aa3'
    return f'''<svg xmlns="http://www.w3.org/2000/svg" width="160" height="160" viewBox="0 0 100 100">
<defs>
<linearGradient id="rim" x1="0" y1="0" x2="1" y2="1">{rim}</linearGradient>
<linearGradient id="field" x1=".2" y1="0" x2=".8" y2="1"><stop offset="0" stop-color="{light}"/><stop offset="1" stop-color="{dark}"/></linearGradient>
</defs>
<path d="{HEX}" fill="url(#rim)"/>
<path d="{HEX}" fill="url(#field)" transform="translate(50 50) scale(.86) translate(-50 -50)"/>
<path d="M50 11.500L83.500 31V50C60 44 36 50 16.500 66V31Z" fill="#fff" opacity="{.16 if earned else .05}"/>
<g transform="translate(0 2)" fill="#000" opacity=".22">{sign.replace('fill="', 'data-fill="')}</g>
<g fill="{ink}">{sign}</g>
</svg>
'''.replace('500', '5')


folder = Path(sys.argv[1])
for name, (light, dark, sign) in levels.items():
    (folder / f'{name}.svg').write_text(badge(light, dark, sign))
    (folder / f'{name}-ahead.svg').write_text(badge(light, dark, sign, earned=False))
