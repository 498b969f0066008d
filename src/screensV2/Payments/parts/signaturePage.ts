import { colors } from '@/core/theme';

/** What the page tells the app: when a stroke begins and ends, and then the whole drawing; "" for none. */
export type Drawn = { isDrawing: boolean; picture?: string };

/**
 * The pad is a web page: phones have no canvas of their own. The ink is dark on nothing, as a printed agreement
 * needs it, and the picture ends where the drawing does. Any message empties the pad.
 */
export const signaturePage = `<!DOCTYPE html>
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
<style>
html, body { margin: 0; height: 100%; overflow: hidden; background: ${colors.white}; }
canvas { display: block; width: 100%; height: 100%; touch-action: none; cursor: crosshair; }
</style>
<canvas role="img" aria-label="Your signature"></canvas>
<script>
const pad = document.querySelector('canvas');
const ink = pad.getContext('2d', {willReadFrequently: true});
const tell = what => ReactNativeWebView.postMessage(JSON.stringify(what));
let last;

// Not before the first stroke: the page may have no width until then
function prepare() {
  if (pad.isUsed) return;
  const scale = Math.max(2, devicePixelRatio);
  pad.width = pad.clientWidth * scale;
  pad.height = pad.clientHeight * scale;
  Object.assign(ink, {lineWidth: 2.5 * scale, lineCap: 'round', lineJoin: 'round', strokeStyle: '${colors.statusbarColor}'});
}
const place = event => ({
  x: event.offsetX * pad.width / pad.clientWidth,
  y: event.offsetY * pad.height / pad.clientHeight,
});
function draw(to) {
  const middle = {x: (last.x + to.x) / 2, y: (last.y + to.y) / 2};
  ink.beginPath();
  ink.moveTo(last.from.x, last.from.y);
  ink.quadraticCurveTo(last.x, last.y, middle.x, middle.y);
  ink.stroke();
  last = {...to, from: middle};
}
function picture() {
  const {width, height} = pad;
  const dots = new Uint32Array(ink.getImageData(0, 0, width, height).data.buffer);
  let [left, top, right, bottom] = [width, height, -1, -1];
  dots.forEach((dot, i) => {
    if (!dot) return;
    const x = i % width, y = Math.floor(i / width);
    left = Math.min(left, x); right = Math.max(right, x);
    top = Math.min(top, y); bottom = Math.max(bottom, y);
  });
  if (right < 0) return '';
  const cut = document.createElement('canvas');
  cut.width = right - left + 1;
  cut.height = bottom - top + 1;
  cut.getContext('2d').drawImage(pad, -left, -top);
  return cut.toDataURL('image/png');
}
pad.onpointerdown = event => {
  if (last) return;
  pad.setPointerCapture(event.pointerId);
  prepare();
  pad.isUsed = true;
  const from = place(event);
  last = {...from, from};
  draw({x: from.x + 0.1, y: from.y}); // a dot
  tell({isDrawing: true});
};
pad.onpointermove = event => last && draw(place(event));
pad.onpointerup = pad.onpointercancel = () => {
  if (!last) return;
  draw(last); // the curve runs half a step behind the finger
  last = undefined;
  tell({isDrawing: false, picture: picture()});
};
pad.addEventListener('touchmove', event => event.preventDefault(), {passive: false});
addEventListener('message', () => {
  ink.clearRect(0, 0, pad.width, pad.height);
  pad.isUsed = false;
  tell({isDrawing: false, picture: ''});
});
</script>`;
