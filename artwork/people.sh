#!/bin/bash
# Portraits of the stand-in server's members.
set -e
cd "$(dirname "$0")"
out=../sandbox/files/people
work=$(mktemp -d)
trap 'rm -rf "$work"' EXIT
mkdir -p $out
PYTHONDONTWRITEBYTECODE=1 python3 people/faces.py "$work"
for face in "$work"/*.svg; do
  name=$(basename "$face" .svg)
  rsvg-convert -w 800 "$face" | convert png:- -resize 50% -strip -interlace plane -sampling-factor 4:2:0 -quality 86 "$out/$name.jpg"
done
