#!/bin/bash
# Renders one scene: render.sh SCENE WIDTH HEIGHT OUT.png [GLSL...]
# Extra arguments are lines for the top of the shader, e.g. '#define PORTRAIT'.
# The browser draws it in software, so no graphics card is needed. Twice as large, then scaled down.
set -e
here=$(cd "$(dirname "$0")" && pwd)
scene=$1 width=$2 height=$3 out=$4
shift 4
work=$(mktemp -d)
trap 'rm -rf "$work"' EXIT
w=$((width * 2)) h=$((height * 2))
{
  echo "<body style='margin:0;background:#000'><canvas id=c width=$w height=$h style='display:block'></canvas>"
  echo "<script type=x-shader id=source>#version 300 es"
  printf '%s\n' "$@"
  cat "$here/common.glsl"
  grep -q "world(vec3 p)" "$here/$scene.frag" && cat "$here/solids.glsl"
  cat "$here/$scene.frag"
  cat <<'PAGE'
</script><script>
const gl = c.getContext('webgl2', {preserveDrawingBuffer: true, antialias: false});
const program = gl.createProgram();
const add = (type, text) => {
  const shader = gl.createShader(type);
  gl.shaderSource(shader, text);
  gl.compileShader(shader);
  if (!gl.getShaderParameter(shader, gl.COMPILE_STATUS)) console.error('SHADER ' + gl.getShaderInfoLog(shader));
  gl.attachShader(program, shader);
};
add(gl.VERTEX_SHADER, '#version 300 es\nvoid main() { gl_Position = vec4(vec2(gl_VertexID & 1, gl_VertexID >> 1) * 4. - 1., 0, 1); }');
add(gl.FRAGMENT_SHADER, source.textContent);
gl.linkProgram(program);
gl.useProgram(program);
gl.uniform2f(gl.getUniformLocation(program, 'size'), c.width, c.height);
gl.enable(gl.SCISSOR_TEST);
// in strips: one long call would be taken for a hang
for (let y = 0; y < c.height; y += 64) {
  gl.scissor(0, y, c.width, 64);
  gl.drawArrays(gl.TRIANGLES, 0, 3);
  gl.readPixels(0, y, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
}
</script>
PAGE
} > "$work/page.html"
chromium --headless=new --no-sandbox --use-angle=swiftshader --enable-unsafe-swiftshader --disable-gpu-watchdog \
  --user-data-dir="$work/profile" --hide-scrollbars --force-device-scale-factor=1 --window-size=$w,$h \
  --enable-logging=stderr --screenshot="$work/large.png" "file://$work/page.html" 2> "$work/log" || true
if grep -q SHADER "$work/log"; then grep -A12 SHADER "$work/log" >&2; exit 1; fi
convert "$work/large.png" -filter Lanczos -resize "${width}x$height!" "$out"
