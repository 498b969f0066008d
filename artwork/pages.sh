#!/bin/bash
# Pictures of pages that members have written by hand.
set -e
cd "$(dirname "$0")"
. ./small.sh
out=../sandbox/files/pages
mkdir -p $out

page() { # NAME PAPER INK TEXT
  local drawn=$(mktemp --suffix=.png) lines=() y
  for y in $(seq 150 52 960); do lines+=(-draw "line 0,$y 800,$y"); done
  convert -size 800x1000 "xc:$2" -stroke '#9fb4c866' -strokewidth 1.5 "${lines[@]}" \
    -stroke '#d9777755' -draw 'line 90,0 90,1000' -stroke none \
    -font Z003-MediumItalic -pointsize 44 -interline-spacing 8 -fill "$3" -annotate +115+145 "$4" \
    -background '#2b2118' -rotate "$5" -gravity center -crop 680x470-20-190 +repage \
    \( -size 680x470 radial-gradient:white-"#d8cbb6" \) -compose multiply -composite "$drawn"
  jpeg "$drawn" 90 "$out/$1.jpg"
  rm "$drawn"
}

page 1 '#fbf6ea' '#1d2f5c' $'I have enough.\nI open my letters on the day\non which they come.\nI pay with a light hand,\nand it comes back to me.\nMy work is worth its price,\nand I say the price aloud.' 2
page 2 '#f7f3ec' '#23211f' $'I am the one who decides.\nMoney is a guest that likes\nto come to my house.\nI give a tenth away,\nand sleep well.\nTomorrow I ask for the rise.' -1.5
page 3 '#fdf8e7' '#3a2457' $'I earn what I need\nwith work that I love.\nI do not hurry.\nI write one offer a day.\nThe studio has a door,\nand the door is open.' 1
page 4 '#f4efe4' '#1d2f5c' $'I have, I am, I give.\nI have time for my sister.\nI am calm on the first\nof the month.\nI give without counting,\nand I count without fear.' -2.5
