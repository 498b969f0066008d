#!/bin/bash
# Covers of missions and programmes: a scene, a title, one hand.
#   covers.sh              all
#   covers.sh deep-focus   one
set -e
cd "$(dirname "$0")"
. ./small.sh
out=$(realpath -m ../sandbox/files/covers)
fonts=$(realpath ../src/assets/fonts)
mark=$(realpath brand/orivel1.svg)
only=$1
mkdir -p "$out"

cover() { # NAME "First words" "Last word" "Line under it" SCENE [GLSL...]
  [ -z "$only" ] || [ "$only" = "$1" ] || return 0
  local work=$(mktemp -d)
  scenes/render.sh "$5" 900 506 "$work/scene.png" "${@:6}"
  cat > "$work/page.html" <<PAGE
<style>
@font-face { font-family: M; font-weight: 600; src: url(file://$fonts/Montserrat-SemiBold.ttf) }
@font-face { font-family: M; font-weight: 500; src: url(file://$fonts/Montserrat-Medium.ttf) }
* { margin: 0; box-sizing: border-box }
body { width: 900px; height: 506px; overflow: hidden; font-family: M; color: #fff; background: #000 }
img.scene { position: absolute; inset: 0; width: 900px; height: 506px }
.dark { position: absolute; inset: 0; background: linear-gradient(90deg, #050403f0 0, #050403c8 28%, #05040355 58%, #05040300 80%), linear-gradient(0deg, #050403b0 0, #05040300 45%) }
.text { position: absolute; left: 54px; bottom: 50px }
.kind { display: flex; align-items: center; gap: 12px; position: absolute; left: 54px; top: 44px; font-weight: 600; font-size: 15px; letter-spacing: .3em; color: #e4c073 }
.kind img { width: 34px }
h1 { font-weight: 600; font-size: 74px; line-height: 1; letter-spacing: -.025em; text-shadow: 0 2px 30px #000a }
h1 b { display: block; font-weight: 600; padding-bottom: .1em; background: linear-gradient(100deg, #fbeec8, #e4c073 55%, #c4934a); -webkit-background-clip: text; color: transparent; text-shadow: none }
p { font-weight: 500; font-size: 21px; margin-top: 14px; color: #e9e4da; display: flex; align-items: center; gap: 14px }
p::before { content: ''; width: 34px; height: 2px; background: #e4c073 }
</style>
<img class=scene src="scene.png"><div class=dark></div>
<div class=kind><img src="file://$mark">ORIVEL</div>
<div class=text><h1>$2<b>$3</b></h1><p>$4</p></div>
PAGE
  chromium --headless=new --no-sandbox --user-data-dir="$work/profile" --hide-scrollbars --force-device-scale-factor=1 \
    --allow-file-access-from-files --window-size=900,506 --screenshot="$work/cover.png" "file://$work/page.html" 2> /dev/null
  jpeg "$work/cover.png" 75 "$out/$1.jpg"
  convert "$work/cover.png" -resize 300x -strip -quality 84 "$out/$1_thumb.jpg"
  rm -r "$work"
}

cover money-mindset Money Mindset "Make peace with what you earn" coins
cover morning-power Morning Power "Win the first hour of the day" mountains '#define LOOK vec3(-.2, -.03, 1)'
cover gratitude-reset "The Gratitude" Reset "21 days of noticing what is good" candle '#define SHIFT 1.15'
cover deep-focus Deep Focus "One thing at a time, done well" forest '#define SHIFT .5'
cover fearless-voice Fearless Voice "Say it, and be heard" microphone
cover energy-upgrade Energy Upgrade "Move, sleep, shine" track
cover vision-90 Vision "90" "Ninety days to a life you choose" mountains '#define SNOW' '#define SUN vec3(-.8, .42, .1)' '#define PLACE vec3(6924, 60, 3844)' '#define LOOK vec3(-.12, .02, 1)' '#define MIST .5'
cover calm-mind Calm Mind "Breathe out. Begin again." stones '#define SHIFT .75'
