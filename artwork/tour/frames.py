"""The tour's film: python3 frames.py PICTURES | ffmpeg ... writes raw frames, 720 x 1280, 25 a second.

PICTURES holds NAME.png and NAME-long.png of each phone screen, mark.png and coin.png.
"""
import math
import random
import sys
from pathlib import Path

from PIL import Image, ImageDraw, ImageFont

W, H, RATE = 720, 1280, 25
source = Path(sys.argv[1])
fonts = Path(__file__).parent.parent.parent / 'src/assets/fonts'
title_font = ImageFont.truetype(str(fonts / 'Montserrat-SemiBold.ttf'), 58)
text_font = ImageFont.truetype(str(fonts / 'Montserrat-Medium.ttf'), 27)

# name, title, line below, seconds, how far the screen scrolls
chapters = [
    ('missions', 'Missions', 'Small steps, every single day', 5.2, 330),
    ('journal', 'Journal', 'Five minutes that change the day', 4.8, 150),
    ('community', 'Community', 'People who cheer you on', 4.8, 345),
    ('rewards', 'Rewards', 'Coins and badges for what you do', 4.8, 0),
]
INTRO, OUTRO = 2.9, 2.5
PHONE, TOP = 456, 262


def ease(t):
    t = max(0, min(1, t))
    return 1 - (1 - t) ** 3


def both(t):
    t = max(0, min(1, t))
    return t * t * (3 - 2 * t)


def ground():
    """Black, with light behind the phone. Drawn small: there is nothing sharp in it."""
    small = Image.new('RGB', (W // 8, H // 8))
    for y in range(small.height):
        for x in range(small.width):
            d = math.hypot((x * 8 - 360) / 430, (y * 8 - 520) / 560)
            k = math.exp(-d * d * 1.7)
            small.putpixel((x, y), (int(6 + 74 * k), int(5 + 53 * k), int(6 + 20 * k)))
    return small.resize((W, H), Image.BICUBIC)


def rounded(size, radius, scale=4):
    mask = Image.new('L', (size[0] * scale, size[1] * scale))
    ImageDraw.Draw(mask).rounded_rectangle((0, 0, mask.width - 1, mask.height - 1), radius * scale, fill=255)
    return mask.resize(size, Image.LANCZOS)


class Phone:
    """A screen in its frame. The content scrolls between the clock and the tab bar."""

    def __init__(self, name):
        still = Image.open(source / f'{name}.png').convert('RGB')
        k = PHONE / still.width
        self.height = round(still.height * k)
        still = still.resize((PHONE, self.height), Image.LANCZOS)
        long = Image.open(source / f'{name}-long.png').convert('RGB')
        self.long = long.resize((PHONE, round(long.height * k)), Image.LANCZOS)
        self.clock, self.tabs = round(50 * PHONE / 390), round(84 * PHONE / 390)
        self.top = still.crop((0, 0, PHONE, self.clock))
        self.bottom = still.crop((0, self.height - self.tabs, PHONE, self.height))
        edge = 10
        self.mask = rounded((PHONE, self.height), 50)
        self.frame = Image.new('RGBA', (PHONE + 2 * edge, self.height + 2 * edge))
        self.frame.paste((190, 158, 96), mask=rounded(self.frame.size, 60))
        self.frame.paste((16, 15, 16), (2, 2), rounded((self.frame.width - 4, self.frame.height - 4), 58))
        self.edge = edge

    def draw(self, picture, x, y, scroll, seen=1.0):
        screen = self.long.crop((0, round(scroll), PHONE, round(scroll) + self.height))
        screen.paste(self.top, (0, 0))
        screen.paste(self.bottom, (0, self.height - self.tabs))
        island = ImageDraw.Draw(screen)
        island.rounded_rectangle((PHONE // 2 - 54, 14, PHONE // 2 + 54, 42), 14, fill=(14, 14, 15))
        whole = self.frame.copy()
        whole.paste(screen, (self.edge, self.edge), self.mask)
        if seen < 1:
            whole.putalpha(whole.getchannel('A').point(lambda a: int(a * seen)))
        picture.paste(whole, (round(x) - self.edge, round(y) - self.edge), whole)


def words(picture, text, font, y, colour, seen):
    if seen <= 0:
        return
    layer = Image.new('L', (W, font.size * 2))
    ImageDraw.Draw(layer).text((W / 2, font.size), text, font=font, fill=round(255 * seen), anchor='mm')
    picture.paste(colour, (0, round(y - font.size)), layer)


def middle(picture, drawing, x, y, k, angle=0.0, seen=1.0):
    if k <= 0 or seen <= 0:
        return
    part = drawing.rotate(-angle, Image.BICUBIC) if angle else drawing
    part = part.resize((max(1, round(drawing.width * k)), max(1, round(drawing.height * k))), Image.LANCZOS)
    if seen < 1:
        part.putalpha(part.getchannel('A').point(lambda a: int(a * seen)))
    picture.paste(part, (round(x - part.width / 2), round(y - part.height / 2)), part)


back = ground()
phones = {name: Phone(name) for name, *_ in chapters}
mark, coin = (Image.open(source / f'{name}.png').convert('RGBA') for name in ('mark', 'coin'))
pick = random.Random(5)
rain = [(pick.uniform(20, 700), pick.uniform(0, 1.9), pick.uniform(.2, .42), pick.uniform(0, 6.3)) for _ in range(26)]


def brand(picture, t, length, line):
    out = 1 - both((t - length + .45) / .45)
    middle(picture, mark, 360, 500 - 20 * ease(t / 1.2), .5 * ease(t / .9), 360 * (1 - ease(t / 1.7)), out)
    words(picture, 'O R I V E L', title_font, 690, (240, 214, 152), both((t - .55) / .6) * out)
    words(picture, line, text_font, 770, (214, 208, 196), both((t - .9) / .6) * out)


def chapter(picture, index, t):
    name, title, line, length, far = chapters[index]
    end = both((t - length + .6) / .6)
    x = (W - PHONE) / 2
    if index == 0:
        x += 640 * (1 - ease(t / .75))
    if index < len(chapters) - 1:  # the next phone pushes this one out
        x -= 640 * end
        if end:
            phones[chapters[index + 1][0]].draw(picture, x + 640, TOP, 0)
    leaves = end if index == len(chapters) - 1 else 0
    phones[name].draw(picture, x, TOP + leaves * 60, far * both((t - 1.2) / (length - 2.2)), 1 - leaves)
    seen = both((t - .2) / .45) * (1 - both((t - length + .5) / .35))
    words(picture, title, title_font, 138 + 14 * (1 - ease((t - .2) / .6)), (255, 255, 255), seen)
    words(picture, line, text_font, 200 + 14 * (1 - ease((t - .3) / .6)), (228, 192, 115), seen)
    if name == 'rewards':
        for x, start, k, turn in rain:
            s = t - .7 - start
            if 0 < s < 1.9:
                wide = max(.08, abs(math.cos(turn + s * 5)))
                size = round(coin.height * k)
                one = coin.resize((max(2, round(size * wide)), size), Image.LANCZOS)
                picture.paste(one, (round(x - one.width / 2), round(-80 + 400 * s + 190 * s * s)), one)


total = INTRO + sum(c[3] for c in chapters) + OUTRO
for i in range(round(total * RATE)):
    now, picture = i / RATE, back.copy()
    if now < INTRO:
        brand(picture, now, INTRO, 'Grow a little every day')
    elif now >= total - OUTRO:
        brand(picture, now - total + OUTRO, OUTRO + 1, 'Your first mission is waiting')
    else:
        t, index = now - INTRO, 0
        while t >= chapters[index][3]:
            t -= chapters[index][3]
            index += 1
        chapter(picture, index, t)
        draw = ImageDraw.Draw(picture)
        for k, (*_, length, _far) in enumerate(chapters):  # where we are
            left = 48 + k * 160
            draw.rounded_rectangle((left, 52, left + 144, 56), 2, fill=(70, 62, 48))
            done = 1 if k < index else t / length if k == index else 0
            if done > .02:
                draw.rounded_rectangle((left, 52, left + 144 * done, 56), 2, fill=(228, 192, 115))
    sys.stdout.buffer.write(picture.tobytes())
