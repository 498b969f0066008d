# Makes picture files small without visible loss: small FILE.png...
small() {
  pngquant --force --skip-if-larger --quality "${quality:-88-100}" --speed 1 --strip --ext .png "$@" || [ $? = 98 ]
  optipng -quiet -o2 -strip all "$@"
}
export -f small

# The best quality that fits: jpeg FROM KILOBYTES TO
jpeg() {
  local quality=88
  while :; do
    convert "$1" -strip -interlace plane -sampling-factor 4:2:0 -quality $quality "$3"
    [ "$(stat -c %s "$3")" -gt $(($2 * 1024)) ] && [ $quality -gt 40 ] || break
    quality=$((quality - 4))
  done
}
export -f jpeg
