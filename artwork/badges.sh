#!/bin/bash
# Level badges: of the stand-in server, and the two that come with the app.
set -e
cd "$(dirname "$0")"
. ./small.sh
work=$(mktemp -d)
trap 'rm -rf "$work"' EXIT
files=../sandbox/files app=../src/assets/badges
mkdir -p $files/badges $files/badge $app
python3 badges.py "$work"

for drawing in "$work"/*.svg; do
  name=$(basename "$drawing" .svg)
  [[ $name = *-ahead ]] || rsvg-convert -w 120 "$drawing" -o "$files/badges/$name.png"
done
while read -r level ahead earned; do
  rsvg-convert "$work/$level-ahead.svg" -o "$files/badge/$ahead.png"
  rsvg-convert "$work/$level.svg" -o "$files/badge/$earned.png"
done < <(grep -v '^#' badges.txt)
for level in kestrix brannic; do
  rsvg-convert -w 40 "$work/$level.svg" -o $app/$level.png
  rsvg-convert -w 80 "$work/$level.svg" -o $app/$level@2x.png
  rsvg-convert -w 120 "$work/$level.svg" -o $app/$level@3x.png
done
small $files/badges/*.png $files/badge/*.png $app/*.png
