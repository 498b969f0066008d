# Makes picture files small without visible loss: small FILE.png...
small() {
  pngquant --force --skip-if-larger --quality "${quality:-88-100}" --speed 1 --strip --ext .png "$@" || [ $? = 98 ]
  optipng -quiet -o2 -strip all "$@"
}
export -f small
