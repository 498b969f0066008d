#!/bin/bash
# The tour that a new member sees: phone screens, put into motion.
set -e
cd "$(dirname "$0")"
out=../src/assets/videos
work=$(mktemp -d)
trap 'rm -rf "$work"' EXIT
mkdir -p $out
shot() { # SCREEN HEIGHT TO
  chromium --headless=new --no-sandbox --user-data-dir="$work/profile" --hide-scrollbars --force-device-scale-factor=1.5 \
    --allow-file-access-from-files --window-size=390,"$2" --screenshot="$3" "file://$PWD/tour/screens.html#$1" 2> /dev/null
}
for screen in missions journal community rewards; do
  shot $screen 844 "$work/$screen.png"
  shot $screen 1500 "$work/$screen-long.png"
done
rsvg-convert -w 440 brand/orivel1.svg -o "$work/mark.png"
rsvg-convert -w 192 icons/coin1.svg -o "$work/coin.png"

export PYTHONDONTWRITEBYTECODE=1
python3 media/music.py 25 21 "$work/music.wav"
python3 tour/frames.py "$work" | ffmpeg -v error -y -f rawvideo -pix_fmt rgb24 -s 720x1280 -r 25 -i - -i "$work/music.wav" \
  -map_metadata -1 -c:v libx264 -preset veryslow -crf 25 -maxrate 900k -bufsize 2400k -g 125 -aq-mode 3 -pix_fmt yuv420p \
  -c:a aac -b:a 64k -shortest -movflags +faststart $out/app-tour.mp4
ffmpeg -v error -y -ss 3.9 -i $out/app-tour.mp4 -frames:v 1 -q:v 3 $out/app-tour.jpg
