#!/bin/bash
# The shop's things, each from three sides.
#   products.sh       all
#   products.sh cup   one
set -e
cd "$(dirname "$0")"
. ./small.sh
out=../sandbox/files/shop
mkdir -p $out

item=0
for name in journal cup bottle candle cards mat; do
  item=$((item + 1)) side=0
  [ -z "$1" ] || [ "$1" = $name ] || continue
  for view in '#define TURN -.42' '#define TURN .4' '#define NEAR .62'; do
    side=$((side + 1)) drawn=$(mktemp --suffix=.png)
    scenes/render.sh product 900 900 "$drawn" "#define ITEM $item" "$view"
    jpeg "$drawn" 70 $out/$name-$side.jpg
    rm "$drawn"
  done
done
