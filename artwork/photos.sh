#!/bin/bash
# Pictures of the stand-in server's posts and lessons, and the tall ones for guests.
#   photos.sh          all
#   photos.sh sea      one
set -e
cd "$(dirname "$0")"
. ./small.sh
files=../sandbox/files
mkdir -p $files/photos $files/onboarding

photo() { # NAME SCENE [GLSL...]
  local name=$1
  shift
  [ -z "$only" ] || [ "$only" = "$name" ] || return 0
  local drawn=$(mktemp --suffix=.png) out=$files/photos/$name
  scenes/render.sh "$1" 1000 667 "$drawn" "${@:2}"
  jpeg "$drawn" 88 "$out.jpg"
  convert "$drawn" -resize 300x -strip -quality 82 "${out}_thumb.jpg"
  rm "$drawn"
}
tall() { # NAME SCENE [GLSL...]
  [ -z "$only" ] || [ "$only" = "$1" ] || return 0
  local drawn=$(mktemp --suffix=.png)
  scenes/render.sh "$2" 800 1400 "$drawn" "${@:3}"
  jpeg "$drawn" 130 "$files/onboarding/$1.jpg"
  rm "$drawn"
}
only=$1

photo sunrise mountains
photo lake mountains '#define LAKE 150.' '#define SUN vec3(-.3, .12, 1)' '#define PLACE vec3(2772, 0, 4532)' '#define LOOK vec3(0, .03, 1)'
photo summit mountains '#define SNOW' '#define SUN vec3(-.8, .42, .1)' '#define PLACE vec3(6924, 60, 3844)' '#define LOOK vec3(0, .02, 1)' '#define MIST .5'
photo sea sea
photo moonlight sea '#define MOON'
photo forest forest
photo journal desk
photo candle candle
photo city city
photo track track
photo dunes dunes
photo stones stones
photo clouds clouds
photo garden lights

tall 1 mountains '#define ZOOM 1.25' '#define LOOK vec3(.06, .1, 1)'
tall 2 stones
tall 3 lights '#define HANG .75'
tall landing mountains '#define LAKE 150.' '#define SUN vec3(-.3, .12, 1)' '#define PLACE vec3(2772, 0, 4532)' '#define LOOK vec3(-.12, .12, 1)'

# The middle of the tall ones, for the pages of the introduction
for name in 1 2 3; do
  convert $files/onboarding/$name.jpg -gravity center -crop 800x800+0-60 +repage -strip -quality 82 $files/onboarding/${name}_square.jpg
done
