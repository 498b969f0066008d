#!/bin/bash
# Strips that advertise something above a chat: a piece of a photo and one line.
set -e
cd "$(dirname "$0")"
strip() { # NAME PHOTO "Line"
  convert "../sandbox/files/photos/$2.jpg" -resize 900x -gravity center -crop 900x220+0+0 +repage \
    -fill '#050403' -colorize 45 -font ../src/assets/fonts/Montserrat-SemiBold.ttf -pointsize 40 \
    -fill '#e4c073' -gravity west -annotate +54+0 "$3" -quality 78 "../sandbox/files/covers/$1.jpg"
}
strip voice-lab-strip city 'The Voice Lab: all lessons for £49'
