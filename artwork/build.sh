#!/bin/bash
# Draws everything anew, in the order in which one thing shows another. Takes some minutes.
#   build.sh                  all
#   build.sh icons covers     some
set -e
cd "$(dirname "$0")"
for part in ${@:-icons brand people badges photos pages covers strips products rewards media tour}; do
  echo "$part"
  ./"$part".sh
done
