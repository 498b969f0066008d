#!/bin/bash
# Draws every icon of artwork/icons at the three densities of phone screens, and the menu's icons.
# The size in points is the drawing's width.
set -e
cd "$(dirname "$0")"
icons=../src/assets/icons
menu=../sandbox/files/menu

. ./small.sh

if [ "$1" != menu ]; then
  mkdir -p $icons
  draw() {
    name=$2/$(basename "$1" .svg)
    rsvg-convert "$1" -o "$name.png"
    rsvg-convert -z 2 "$1" -o "$name@2x.png"
    rsvg-convert -z 3 "$1" -o "$name@3x.png"
    small "$name.png" "$name@2x.png" "$name@3x.png"
  }
  export -f draw
  ls ${1:-icons/*.svg} | xargs -P8 -I{} bash -c "draw {} $icons"
fi

if [ -z "$1" ] || [ "$1" = menu ]; then
  mkdir -p $menu
  while read -r entry icon; do
    rsvg-convert -w 96 "icons/$icon.svg" -o "$menu/$entry.png"
  done < <(grep -v '^#' menu.txt)
  small $menu/*.png
fi
