#!/bin/bash
# Sound and film of the stand-in server: a breathing clip, the same as a stream with subtitles, two pieces of music.
set -e
cd "$(dirname "$0")"
export FONTCONFIG_FILE=$PWD/media/fonts.conf
out=../sandbox/media
work=$(mktemp -d)
trap 'rm -rf "$work"' EXIT
mkdir -p $out/hls

PYTHONDONTWRITEBYTECODE=1 python3 media/music.py 12 3 "$work/short.wav"
PYTHONDONTWRITEBYTECODE=1 python3 media/music.py 90 11 "$work/long.wav"
PYTHONDONTWRITEBYTECODE=1 python3 media/music.py 30 5 "$work/clip.wav"
ffmpeg -v error -y -i "$work/short.wav" -map_metadata -1 -metadata title="A short pause" -metadata artist=Orivel -b:a 96k $out/short.mp3
ffmpeg -v error -y -i "$work/long.wav" -map_metadata -1 -metadata title="Evening calm" -metadata artist=Orivel -ac 1 -ar 32000 -b:a 56k $out/long.mp3

mkdir "$work/frames"
PYTHONDONTWRITEBYTECODE=1 python3 media/breath.py "$work/frames"
ls "$work"/frames/*.svg | xargs -P8 -I{} sh -c 'rsvg-convert "$1" -o "${1%svg}png"' - {}
scenes/render.sh dawn 640 360 "$work/ground.png"
ffmpeg -v error -y -loop 1 -framerate 20 -i "$work/ground.png" -framerate 20 -i "$work/frames/%04d.png" -i "$work/clip.wav" \
  -filter_complex '[0][1]overlay=shortest=1,format=yuv420p' -t 30 -map_metadata -1 \
  -c:v libx264 -preset veryslow -tune animation -crf 23 -maxrate 190k -bufsize 800k -g 60 -keyint_min 60 -sc_threshold 0 -aq-mode 3 \
  -c:a aac -b:a 56k -movflags +faststart $out/clip.mp4

# shown until it plays: a full breath without its words, in the middle, where the play button comes to lie
sed '/^<text/d; /^<rect/d; s/viewBox="0 0/viewBox="0 -30/' "$work/frames/0090.svg" | rsvg-convert -o "$work/poster.png"
convert "$work/ground.png" "$work/poster.png" -composite -strip -quality 88 $out/poster-d_640x360.jpg

# the stream: six seconds a piece, and the subtitles as one piece
rm -f $out/hls/*
ffmpeg -v error -y -i $out/clip.mp4 -c copy -f hls -hls_time 6 -hls_playlist_type vod -hls_segment_type fmp4 \
  -hls_fmp4_init_filename init.mp4 -hls_segment_filename "$out/hls/%d.m4s" $out/hls/video.m3u8
cp media/breath.vtt $out/captions.vtt
cat > $out/hls/captions.m3u8 <<'LIST'
#EXTM3U
#EXT-X-VERSION:3
#EXT-X-TARGETDURATION:30
#EXT-X-PLAYLIST-TYPE:VOD
#EXTINF:30.0,
../captions.vtt
#EXT-X-ENDLIST
LIST
cat > $out/hls/index.m3u8 <<'LIST'
#EXTM3U
#EXT-X-VERSION:7
#EXT-X-MEDIA:TYPE=SUBTITLES,GROUP-ID="captions",NAME="English",LANGUAGE="en",DEFAULT=YES,AUTOSELECT=YES,URI="captions.m3u8"
#EXT-X-STREAM-INF:BANDWIDTH=400000,RESOLUTION=640x360,CODECS="avc1.64001f,mp4a.40.2",SUBTITLES="captions"
video.m3u8
LIST
