#!/bin/sh
# Cuts full font files down to the scripts that members write in.
#   artwork/fonts.sh FOLDER    FOLDER holds the full Montserrat-*.ttf and BlackHanSans-Regular.ttf
# Needs pyftsubset (fonttools). The files in src/assets/fonts are its result.
set -e
out="$(dirname "$0")/../src/assets/fonts"

# Latin with all its accents, Cyrillic, punctuation, currency signs, arrows and a few signs of mathematics.
text="U+0020-007E,U+00A0-024F,U+0259,U+02BB-02DD,U+0300-0331,U+0400-045F,U+0490-0493,U+0497-04FF,U+1E00-1EFF"
signs="U+2000-206F,U+2070-2094,U+20A0-20C0,U+2100-2122,U+2190-2193,U+2212-2265,U+25CA,U+FB01-FB02"
for face in Regular Medium SemiBold Italic; do
  pyftsubset "$1/Montserrat-$face.ttf" --unicodes="$text,$signs" --layout-features+=tnum,case \
    --output-file="$out/Montserrat-$face.ttf"
done

# Only numbers and short headings are set in this one.
pyftsubset "$1/BlackHanSans-Regular.ttf" --unicodes="U+0020-007E,U+00A0-00FF,U+2010-2026,U+20AC,U+2122" \
  --output-file="$out/BlackHanSans-Regular.ttf"
