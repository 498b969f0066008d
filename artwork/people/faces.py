"""Portraits of the stand-in server's members: python3 faces.py FOLDER writes one SVG for each.

A face is built from parts (head, hair, eyes, mouth, clothes); `people` below says who has which.
"""
import sys
from pathlib import Path


def shade(colour, k):
    """Darker below 1, lighter above."""
    rgb = [int(colour[i:i + 2], 16) for i in (1, 3, 5)]
    rgb = [c * k if k <= 1 else c + (255 - c) * (k - 1) for c in rgb]
    return '#' + ''.join(f'{round(max(0, min(255, c))):02x}' for c in rgb)


def mix(a, b, k):
    pair = [(int(a[i:i + 2], 16), int(b[i:i + 2], 16)) for i in (1, 3, 5)]
    return '#' + ''.join(f'{round(x + (y - x) * k):02x}' for x, y in pair)


def path(d, fill='none', **more):
    extra = ''.join(f' {k.replace("_", "-")}="{v}"' for k, v in more.items())
    return f'<path d="{d}" fill="{fill}"{extra}/>'


def mirror(markup):
    return f'{markup}<g transform="matrix(-1 0 0 1 400 0)">{markup}</g>'


def head(jaw, chin):
    """The outline of the face. jaw: half the width at the mouth; chin: its height."""
    right, left = 200 + jaw, 200 - jaw
    return (f'M200 86C243 86 265 116 265 160C265 188 264 202 {right} 226C{right - 5} 246 {224} {chin} 200 {chin}'
            f'C{176} {chin} {left + 5} 246 {left} 226C136 202 135 188 135 160C135 116 157 86 200 86Z')


# --- hair: (behind the head, over the head) -------------------------------------------------

def hair_long(h, wave=0):
    back = path(f'M200 62C262 60 292 104 290 168C289 214 306 250 300 {318 + wave}C296 352 262 350 240 340L160 340'
                f'C138 350 104 352 100 {318 + wave}C94 250 111 214 110 168C108 104 138 60 200 62Z', h)
    front = path('M214 92C190 124 158 138 137 180C128 150 132 112 154 92C172 74 196 70 214 74Z', h)
    front += path('M206 88C232 112 254 130 263 180C274 150 270 112 246 90C230 74 210 70 200 76Z', h)
    front += path('M212 80C190 108 160 124 146 152', stroke=shade(h, 1.22), stroke_width=4, stroke_linecap='round', opacity=.6)
    front += path('M222 84C242 102 254 122 261 150', stroke=shade(h, 1.22), stroke_width=4, stroke_linecap='round', opacity=.45)
    return back, front


def hair_wavy(h):
    back = path('M200 60C266 58 296 100 292 156C290 180 306 196 302 222C300 240 314 254 306 280C300 306 276 318 254 308L146 308'
                'C124 318 100 306 94 280C86 254 100 240 98 222C94 196 110 180 108 156C104 100 134 58 200 60Z', h)
    front = path('M224 84C196 88 172 116 152 134C140 146 138 172 130 196C118 170 122 118 150 88C172 66 206 64 224 84Z', h)
    front += path('M214 80C236 92 256 116 260 140C262 160 264 178 272 196C282 166 280 118 254 88C240 74 222 70 214 80Z', h)
    front += path('M208 76C184 84 160 104 146 128M118 206C112 222 114 236 120 252M284 206C290 222 288 236 282 252M106 250C108 268 116 282 128 290', stroke=shade(h, 1.4), stroke_width=3, stroke_linecap='round', opacity=.4)
    return back, front


def hair_plait(h):
    """Parted in the middle, one plait over the shoulder."""
    back = path('M200 62C256 62 282 104 276 172C276 220 262 254 226 262L174 262C138 254 124 220 124 172C118 104 144 62 200 62Z', h)
    front = path('M200 84C178 92 150 118 146 150C142 172 138 190 132 204C118 160 124 108 152 84C172 68 190 68 200 74C210 68 228 68 248 84C276 108 282 160 268 204C262 190 258 172 254 150C250 118 222 92 200 84Z', h)
    plait = ''.join(f'<ellipse cx="{276 - k * 2.4:.0f}" cy="{232 + k * 17}" rx="{15 - k * .8:.0f}" ry="13" transform="rotate({24 if k % 2 else -24} {276 - k * 2.4:.0f} {232 + k * 17})" fill="{shade(h, 1.07 if k % 2 else 1.02)}"/>' for k in range(9))
    front += plait + path('M200 76L200 88', stroke=shade(h, .6), stroke_width=2)
    front += path('M182 80C164 90 150 108 144 130M218 80C236 90 250 108 256 130', stroke=shade(h, 1.4), stroke_width=3, stroke_linecap='round', opacity=.4)
    return back, front


def hair_fringe(h):
    back = path('M200 60C264 58 290 106 288 168C287 204 292 232 284 262C276 282 250 276 244 262L156 262C150 276 124 282 116 262'
                'C108 232 113 204 112 168C110 106 136 58 200 60Z', h)
    front = path('M134 190C126 120 150 70 200 70C250 70 274 120 266 190C262 168 258 158 252 148C226 156 174 156 148 148'
                 'C142 158 138 168 134 190Z', h)
    front += path('M160 96C176 84 204 80 226 86', stroke=shade(h, 1.25), stroke_width=5, stroke_linecap='round', opacity=.55)
    return back, front


def hair_bun(h):
    back = f'<circle cx="200" cy="66" r="27" fill="{h}"/>' + path('M182 58C189 48 206 45 216 51', stroke=shade(h, 1.25), stroke_width=4, stroke_linecap='round', opacity=.55)
    back += path('M200 66C252 66 276 104 272 168L128 168C124 104 148 66 200 66Z', h)
    front = path('M135 176C124 116 150 70 200 70C250 70 276 116 265 176C262 140 238 108 200 106C162 108 138 140 135 176Z', h)
    front += path('M152 116C164 96 184 86 206 86', stroke=shade(h, 1.25), stroke_width=4, stroke_linecap='round', opacity=.5)
    return back, front


def hair_cloud(h, size=1.0):
    """Tight curls all round: circles along the outline."""
    import math
    def ring(n, rx, ry, r, a0, a1, cy=136):
        return ''.join(f'<circle cx="{200 + rx * size * math.cos(t):.0f}" cy="{cy + ry * size * math.sin(t):.0f}" r="{r + 3 * math.sin(i * 2.4):.0f}" fill="{h}"/>'
                       for i in range(n) for t in [math.radians(a0 + (a1 - a0) * i / (n - 1))])
    back = f'<ellipse cx="200" cy="140" rx="{94 * size:.0f}" ry="{88 * size:.0f}" fill="{h}"/>' + ring(19, 88, 80, 21, 140, 400)
    front = path('M136 172C130 128 150 92 200 92C250 92 270 128 264 172C258 148 246 132 236 126C214 134 186 134 164 126C154 132 142 148 136 172Z', h)
    front += f'<ellipse cx="200" cy="104" rx="{56 * size:.0f}" ry="20" fill="{h}"/>' + ring(9, 52, 26, 15, 190, 350, 122)
    for x, y in ((150, 84), (186, 66), (224, 70), (128, 116)):
        front += f'<path d="M{x - 8} {y + 6}a10 10 0 0 1 16-6" fill="none" stroke="{shade(h, 1.3)}" stroke-width="3" stroke-linecap="round" opacity=".5"/>'
    return back, front


def hair_short(h, part=1, volume=0):
    top = 66 - volume
    back = path(f'M200 {top + 4}C250 {top + 4} 274 108 270 170L264 190L136 190L130 170C126 108 150 {top + 4} 200 {top + 4}Z', h)
    front = path(f'M134 172C124 112 146 {top} 204 {top}C254 {top} 278 112 266 172C262 150 258 138 250 126C222 128 186 122 166 104C156 120 140 136 134 172Z', h)
    front += path(f'M168 102C190 118 220 122 246 120', stroke=shade(h, .8), stroke_width=3, stroke_linecap='round', opacity=.5)
    front += path(f'M172 {top + 20}C188 {top + 11} 212 {top + 10} 230 {top + 17}', stroke=shade(h, 1.28), stroke_width=5, stroke_linecap='round', opacity=.55)
    if part < 0:
        front = f'<g transform="matrix(-1 0 0 1 400 0)">{front}</g>'
    return back, front


def hair_crop(h):
    """Very short, close to the head."""
    back = path('M200 78C246 78 268 110 267 168L133 168C132 110 154 78 200 78Z', h)
    front = path('M135 170C128 116 152 78 200 78C248 78 272 116 265 170C262 144 256 126 244 116C218 108 182 108 156 116C144 126 138 144 135 170Z', h, opacity=.94)
    return back, front


def hair_pixie(h):
    back = path('M200 64C258 64 280 108 274 176C272 200 262 214 256 214L144 214C138 214 128 200 126 176C120 108 142 64 200 64Z', h)
    front = path('M134 186C122 124 146 68 206 66C256 66 282 116 266 190C264 168 260 156 254 146C236 146 214 140 198 126C188 142 160 150 148 150C142 160 138 170 134 186Z', h)
    front += path('M164 92C186 78 214 78 234 88M200 124C206 112 208 104 206 94', stroke=shade(h, 1.25), stroke_width=4, stroke_linecap='round', opacity=.5)
    return back, front


def hair_braids(h):
    strands = ''
    for i, x in enumerate((116, 132, 268, 284)):
        strands += ''.join(f'<ellipse cx="{x + (1 if i > 1 else -1) * k * .9:.0f}" cy="{176 + k * 15}" rx="9" ry="10" fill="{shade(h, 1 + .05 * (k % 2))}"/>' for k in range(12))
    back = path('M200 62C256 62 282 104 280 176L284 230L116 230L120 176C118 104 144 62 200 62Z', h) + strands
    front = path('M135 182C122 116 148 72 200 72C252 72 278 116 265 182C258 140 236 112 200 108C164 112 142 140 135 182Z', h)
    front += ''.join(path(f'M200 {74 + abs(k) * 2}C{200 + k * 9} {84} {200 + k * 16} {100 + abs(k) * 3} {200 + k * 18} {112 + abs(k) * 12}', stroke=shade(h, 1.35), stroke_width=2, opacity=.5) for k in (-3, -2, -1, 0, 1, 2, 3))
    return back, front


def scarf(c):
    back = path('M200 56C270 56 298 112 292 186C290 240 306 290 322 330L78 330C94 290 110 240 108 186C102 112 130 56 200 56Z', c)
    front = path('M200 56C268 56 296 112 290 184C288 240 262 296 214 318C252 282 262 238 262 178C262 130 240 106 200 106C160 106 138 130 138 178C138 238 148 282 186 318'
                 'C138 296 112 240 110 184C104 112 132 56 200 56Z', c)
    front += path('M138 210C144 262 170 292 214 318C180 330 130 318 104 296C120 270 132 240 138 210Z', shade(c, .93))
    front += path('M262 190C262 250 240 292 186 322C226 336 280 320 300 294C282 262 270 226 262 190Z', c)
    front += path('M124 170C120 116 150 80 196 76M270 236C262 272 240 300 210 316', stroke=shade(c, 1.3), stroke_width=4, stroke_linecap='round', opacity=.5)
    front += path('M140 226C148 262 166 290 196 306M284 260C276 284 256 304 232 314', stroke=shade(c, .8), stroke_width=3, stroke_linecap='round', opacity=.6)
    return back, front


# --- face -------------------------------------------------------------------------------------

def eyes(iris, skin, lashes, narrow=0):
    top, low = 168 + narrow, 190 - narrow * .6
    shape = f'M157 181C162 {top} 182 {top} 190 182C183 {low} 165 {low + 1} 157 181Z'
    one = path(shape, '#fcf8f3')
    one += f'<clipPath id="eye"><path d="{shape}"/></clipPath><g clip-path="url(#eye)">'
    one += f'<circle cx="174" cy="179" r="8.4" fill="{shade(iris, .7)}"/><circle cx="174" cy="180" r="6.8" fill="{shade(iris, 1.12)}"/>'
    one += '<circle cx="174" cy="179" r="4.1" fill="#120c08"/>'
    one += path(f'M155 181C162 {top} 182 {top} 192 182', stroke=shade(skin, .45), stroke_width=7, opacity=.3) + '</g>'
    one += path(f'M157 181C162 {top} 182 {top} 190 182', stroke='#21140d', stroke_width=3.6 if lashes else 2.8, stroke_linecap='round')
    if lashes:
        one += path('M157 181.5C155 179.5 153 177.500 151 176.500'.replace('500', '5'), stroke='#21140d', stroke_width=2.4, stroke_linecap='round')
    one += path(f'M163 {top - 1}C169 {top - 4.5} 180 {top - 4} 187 {top + 1.5}', stroke=shade(skin, .66), stroke_width=1.8, stroke_linecap='round', opacity=.55)
    # the light of both eyes is on the same side
    return mirror(one) + '<circle cx="177.500" cy="175.800" r="2.300" fill="#fff"/><circle cx="229.500" cy="175.800" r="2.300" fill="#fff"/>'.replace('00"', '"')


def brows(colour, thick, lift=0):
    y = 158 - lift
    return mirror(path(f'M152 {y + 3}C161 {y - 7} 177 {y - 7} 191 {y - 1}C190 {y + thick * .6 - 1} 189 {y + thick * .7 - 1} 188 {y + thick * .7 - 1}C176 {y - 5 + thick * .7} 163 {y - 4 + thick * .7} 152 {y + 3}Z', colour, opacity=.88))


def nose(skin, wide=0):
    dark = shade(skin, .74)
    return (path(f'M{190 - wide} 210C{192} 217 {208} 217 {210 + wide} 210', stroke=dark, stroke_width=3, stroke_linecap='round')
            + path('M205 176C207 190 212 200 210 208', stroke=dark, stroke_width=2.4, stroke_linecap='round', opacity=.45)
            + f'<ellipse cx="198" cy="202" rx="5" ry="4" fill="#fff" opacity=".16"/>')


def mouth(kind, lips, skin):
    if kind == 'open':
        smile = (path('M171 228C186 233 214 233 229 228C224 247 214 253 200 253C186 253 176 247 171 228Z', '#fff')
                + path('M171 228C173 237 176 243 180 247C178 240 177 235 177 230ZM229 228C227 237 224 243 220 247C222 240 223 235 223 230Z', shade(lips, .5), opacity=.22)
                + path('M170 227C182 224 194 226 200 228C206 226 218 224 230 227C218 234 182 234 170 227Z', lips)
                + path('M172 231C177 251 188 257 200 257C212 257 223 251 228 231C222 245 213 250.500 200 250.500C187 250.500 178 245 172 231Z'.replace('500', '5'), shade(lips, 1.08))
                + path('M165 223C166 227 168 229 171 229M235 223C234 227 232 229 229 229', stroke=shade(skin, .62), stroke_width=2.2, stroke_linecap='round', opacity=.6))
        return f'<g transform="translate(24 30) scale(.88)">{smile}</g>'
    if kind == 'calm':
        return (path('M180 236C188 231 195 230 200 233C205 230 212 231 220 236C212 245 188 245 180 236Z', lips)
                + path('M177 235C188 240 212 240 223 235', stroke=shade(lips, .6), stroke_width=2.2, stroke_linecap='round'))
    return (path('M176 233C186 230 194 230 200 232C206 230 214 230 224 233C216 250 184 250 176 233Z', lips)
            + path('M172 231C184 242 216 242 228 231', stroke=shade(lips, .55), stroke_width=2.6, stroke_linecap='round'))


def beard(colour, full):
    if full == 'stubble':
        return path('M132 190C138 240 164 276 200 276C236 276 262 240 268 190C256 214 240 220 226 219C212 216 188 216 174 219C160 220 146 214 132 190Z', colour, opacity=.24, clip_path='url(#face)')
    return (path('M137 186C138 240 164 276 200 276C236 276 262 240 263 186C258 208 244 220 230 219C214 213 186 213 170 219C156 220 142 208 137 186Z', colour)
            + path('M160 262C180 274 220 274 240 262', stroke=shade(colour, 1.25), stroke_width=3, stroke_linecap='round', opacity=.4))


def glasses(colour, round_=True):
    lens = '<circle cx="172.500" cy="181" r="21"' if round_ else '<rect x="151" y="165" width="42" height="32" rx="9"'
    lens = lens.replace('500', '5') + f' fill="#fff" fill-opacity=".1" stroke="{colour}" stroke-width="3.6"/>'
    return mirror(lens) + path('M193 178C197 174 203 174 207 178', stroke=colour, stroke_width=3.6) + mirror(path('M151 177L137 173', stroke=colour, stroke_width=3.6))


# --- clothes ------------------------------------------------------------------------------------

BODY = 'M44 420C48 346 96 326 152 308C170 302 176 296 200 296C224 296 230 302 248 308C304 326 352 346 356 420Z'


def clothes(kind, c, inner, skin):
    out = ''
    if kind == 'crew':
        out += path('M158 305C168 330 232 330 242 305C236 301 230 298 200 298C170 298 164 301 158 305Z', skin)
        out += path('M155 306C167 336 233 336 245 306', stroke=shade(c, .75), stroke_width=6)
    if kind == 'vneck':
        out += path('M156 306C172 300 228 300 244 306L200 366Z', skin)
        out += path('M154 306L200 370L246 306', stroke=shade(c, .72), stroke_width=6, stroke_linejoin='round')
    if kind == 'roll':
        out += path('M160 284C172 296 228 296 240 284L246 318C226 332 174 332 154 318Z', shade(c, 1.08))
        out += path('M154 318C174 332 226 332 246 318', stroke=shade(c, .72), stroke_width=3)
    if kind == 'shirt':
        out += path('M160 304L200 352L240 304C226 298 174 298 160 304Z', skin)
        out += path('M158 300L148 316L176 352L200 350ZM242 300L252 316L224 352L200 350Z', shade(c, 1.12), stroke=shade(c, .78), stroke_width=2, stroke_linejoin='round')
        out += path('M200 352V400', stroke=shade(c, .78), stroke_width=2.5) + f'<circle cx="205" cy="376" r="3" fill="{shade(c, .7)}"/>'
    if kind == 'blazer':
        out += path('M156 305L200 400L244 305C226 299 174 299 156 305Z', inner)
        out += path('M166 303C176 324 224 324 234 303C222 298 178 298 166 303Z', skin)
        out += path('M156 303L132 318L150 342L140 352L196 400L200 400Z', shade(c, 1.16), stroke=shade(c, .7), stroke_width=2, stroke_linejoin='round')
        out += path('M244 303L268 318L250 342L260 352L204 400L200 400Z', shade(c, 1.1), stroke=shade(c, .7), stroke_width=2, stroke_linejoin='round')
    if kind == 'hood':
        out += path('M124 330C132 292 160 286 172 296C160 322 240 322 228 296C240 286 268 292 276 330C246 362 154 362 124 330Z', shade(c, .82))
        out += path('M166 304C176 326 224 326 234 304C222 298 178 298 166 304Z', skin)
        out += path('M176 340V380M224 340V380', stroke='#f1e8d4', stroke_width=4, stroke_linecap='round')
    return out


NECK = 'M166 226C168 262 168 288 152 308C180 326 220 326 248 308C232 288 232 262 234 226Z'


def portrait(hair, skin, wears, ground, iris='#4a2c17', jaw=53, chin=266, lips=None, smile='soft', lashes=False, brow='#2b1a10',
             thick=6, lift=0, beard_=None, glasses_=None, extra='', narrow=0, wide=0, ears=True, colour=None):
    back, front = hair
    lips = lips or mix(skin, '#b4433f', .45)
    face = head(jaw, chin)
    kind, cloth, inner = (wears + (None,))[:3]
    tones = ''
    if colour:  # hair is lighter where the light falls
        tones = f"""<linearGradient id="hair" gradientUnits="userSpaceOnUse" x1="120" y1="50" x2="290" y2="300">
<stop offset="0" stop-color="{shade(colour, 1.2)}"/><stop offset=".3" stop-color="{shade(colour, 1.04)}"/><stop offset="1" stop-color="{shade(colour, .72)}"/></linearGradient>"""
        back, front = (part.replace(f'fill="{colour}"', 'fill="url(#hair)"') for part in hair)
    ear = mirror(f'<ellipse cx="135" cy="187" rx="11" ry="17" fill="{shade(skin, .93)}"/>'
                 + path('M132 179C137 181 138 189 135 195', stroke=shade(skin, .7), stroke_width=2.2, stroke_linecap='round')) if ears else ''
    hairline = f'<path d="M130 150C140 96 160 84 200 84C240 84 260 96 270 150L270 80L130 80Z" fill="{shade(skin, .5)}" opacity=".5" filter="url(#near)"/>' if front else ''
    return f'''<svg xmlns="http://www.w3.org/2000/svg" width="400" height="400" viewBox="0 0 400 400">
<defs>
<radialGradient id="ground" cx=".28" cy=".2" r="1.05"><stop offset="0" stop-color="{shade(ground[0], 1.2)}"/><stop offset=".45" stop-color="{ground[0]}"/><stop offset="1" stop-color="{ground[1]}"/></radialGradient>
<linearGradient id="fold" x1=".2" y1="0" x2="1" y2=".6"><stop offset=".25" stop-opacity="0"/><stop offset="1" stop-opacity=".34"/></linearGradient>
<linearGradient id="side" gradientUnits="userSpaceOnUse" x1="190" y1="150" x2="272" y2="176"><stop offset="0" stop-color="{shade(skin, .55)}" stop-opacity="0"/><stop offset="1" stop-color="{shade(skin, .55)}" stop-opacity=".5"/></linearGradient>
<filter id="wide" x="-100%" y="-100%" width="300%" height="300%"><feGaussianBlur stdDeviation="12"/></filter>
<filter id="near" x="-100%" y="-100%" width="300%" height="300%"><feGaussianBlur stdDeviation="6"/></filter>
<clipPath id="face"><path d="{face}"/></clipPath>
<clipPath id="neck"><path d="{NECK}"/></clipPath>
{tones}
</defs>
<rect width="400" height="400" fill="url(#ground)"/>
<g transform="translate(-50 -44) scale(1.25)">
{back}
<g transform="translate(0 -12)">
{path(BODY, cloth)}
{path(NECK, shade(skin, .93))}
<g clip-path="url(#neck)"><ellipse cx="204" cy="256" rx="52" ry="34" fill="{shade(skin, .5)}" opacity=".6" filter="url(#near)"/></g>
{clothes(kind, cloth, inner, shade(skin, .93))}
{path(BODY, 'url(#fold)')}
</g>
{ear}
{path(face, skin)}
<g clip-path="url(#face)">
<rect x="130" y="80" width="140" height="200" fill="url(#side)"/>
<ellipse cx="170" cy="136" rx="36" ry="26" fill="#fff" opacity=".17" filter="url(#wide)"/>
{hairline}
<ellipse cx="158" cy="212" rx="16" ry="11" fill="#e2543f" opacity=".22" filter="url(#near)"/>
<ellipse cx="242" cy="212" rx="16" ry="11" fill="#e2543f" opacity=".22" filter="url(#near)"/>
</g>
{beard(*beard_) if beard_ else ''}
{eyes(iris, skin, lashes, narrow)}
{brows(brow, thick, lift)}
{nose(skin, wide)}
{mouth(smile, lips, skin)}
{front}
{glasses(*glasses_) if glasses_ else ''}
{extra}
</g>
</svg>
'''


def earrings(colour='#e4c073'):
    return mirror(f'<circle cx="134" cy="212" r="5.500" fill="{colour}"/>'.replace('500', '5'))


GOLD, SAND, ROSE = ('#f0d595', '#b98a3e'), ('#e9dcc4', '#a58e6b'), ('#ecc1a8', '#9c5f4c')
SEA, SAGE, DUSK = ('#a9cdd0', '#3f6f7a'), ('#c9d3b0', '#66784c'), ('#c3b4d9', '#5f4b86')
NIGHT, CLAY = ('#5c6172', '#1f2230'), ('#e2a377', '#8a4526')

people = {
    'maya': portrait(hair_wavy('#4a2a18'), '#d99f74', ('crew', '#e8dfd0'), GOLD, lashes=True, smile='open', jaw=50, brow='#2f1a10', extra=earrings(), colour='#4a2a18', ears=False),
    'daniel': portrait(hair_crop('#17110e'), '#7a4a2d', ('blazer', '#26314a', '#f2f0ea'), SAND, jaw=55, chin=270, smile='open', brow='#150e0a', thick=8, wide=3, beard_=('#17110e', 'stubble'), colour='#17110e'),
    'sofia': portrait(hair_fringe('#d9b26a'), '#f3cfb3', ('roll', '#2d2d33'), SEA, iris='#4d7fa3', lashes=True, brow='#a57a3c', jaw=48, chin=264, colour='#d9b26a', ears=False),
    'arjun': portrait(hair_short('#1c1512', volume=4), '#b97b4e', ('shirt', '#a9c4d6'), SAGE, jaw=54, chin=270, brow='#17110d', thick=8, beard_=('#1c1512', 'full'), smile='open', colour='#1c1512'),
    'elena': portrait(hair_bun('#6b3a1f'), '#eebd98', ('vneck', '#7c2f3c'), ROSE, iris='#5e6f3a', lashes=True, brow='#55301c', jaw=49, smile='soft', extra=earrings(), colour='#6b3a1f'),
    'grace': portrait(hair_cloud('#1d1310'), '#8a5535', ('crew', '#d9903f'), SEA, lashes=True, brow='#1a110d', jaw=51, smile='open', wide=2, extra=earrings(), colour='#1d1310'),
    'tom': portrait(hair_short('#b5642f', part=-1, volume=6), '#f4cdb2', ('hood', '#43596b'), GOLD, iris='#4c7a5c', brow='#9a5325', jaw=54, chin=269, beard_=('#a95c2b', 'stubble'), smile='open', colour='#b5642f'),
    'amara': portrait(hair_braids('#1a1210'), '#6b3f27', ('vneck', '#e9e2d2'), CLAY, lashes=True, brow='#130c09', jaw=50, smile='soft', wide=2, extra=earrings(), colour='#1a1210'),
    'kenji': portrait(hair_short('#15130f', volume=8), '#eec39a', ('crew', '#3c3f45'), SAGE, iris='#2c1b10', narrow=2, brow='#17130f', jaw=53, glasses_=('#1e1c1a', True), colour='#15130f'),
    'lucia': portrait(hair_long('#1e1413', wave=-40), '#cf9268', ('blazer', '#8d3b45', '#f4ece1'), DUSK, lashes=True, brow='#1c1210', jaw=50, smile='open', colour='#1e1413', ears=False),
    'omar': portrait(hair_crop('#3a3531'), '#c48d62', ('roll', '#5a4630'), NIGHT, jaw=55, chin=271, brow='#2c2622', thick=8, beard_=('#4a443f', 'full'), smile='soft', colour='#3a3531'),
    'hannah': portrait(hair_pixie('#aeaaa6'), '#f2ccb4', ('shirt', '#f3efe8'), DUSK, iris='#5c88a8', lashes=True, brow='#8f8780', jaw=50, smile='open', glasses_=('#8a5a2b', False), ears=False, colour='#aeaaa6'),
    'layla': portrait(scarf('#8fa9a3'), '#d8a57c', ('crew', '#6f8a85'), SAND, lashes=True, brow='#2c1c12', jaw=50, smile='soft', ears=False, colour='#8fa9a3'),
    'priya': portrait(hair_plait('#1b1210'), '#a96c42', ('crew', '#b5722e'), ROSE, lashes=True, brow='#140d0a', jaw=49, smile='soft', extra='<circle cx="200" cy="146" r="3.6" fill="#a3262f"/>' + earrings(), colour='#1b1210', ears=False),
    'mateo': portrait(hair_cloud('#3b2417', .86), '#d7a077', ('shirt', '#dcd3c0'), NIGHT, jaw=54, chin=269, brow='#2b1a11', thick=8, smile='open', beard_=('#2f1d13', 'stubble'), colour='#3b2417'),
    'walter': portrait(('', ''), '#e9bd9c', ('blazer', '#3b3f38', '#d9c9a8'), CLAY, iris='#58799a', jaw=55, chin=270, brow='#b9b3aa', thick=7, beard_=('#c9c4bc', 'full'), smile='soft', glasses_=('#3a2d22', False)),
}

if __name__ == '__main__':
    folder = Path(sys.argv[1])
    folder.mkdir(parents=True, exist_ok=True)
    for name, picture in people.items():
        (folder / f'{name}.svg').write_text(picture)
