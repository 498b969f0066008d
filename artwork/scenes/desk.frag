// A journal on a wooden desk, a golden pen, coffee, and light through a window.
const vec3 sun = normalize(vec3(-.62, .74, .42));

float page(vec3 p) { // an open book: two gentle waves of paper
  float x = abs(p.x), top = .115 * (1. - exp(-x * 7.)) * (1. - .28 * smoothstep(.5, 1.45, x)) + .012;
  vec2 q = vec2(x - .9, abs(p.z) - 1.05);
  float flat_ = length(max(q + vec2(.02), 0.)) + min(max(q.x, q.y), 0.) - .02;
  return max(flat_, (p.y - top) * .9);
}
vec3 place(vec3 p) { p -= vec3(-.35, 0, .05); p.xz = mat2(.97, .243, -.243, .97) * p.xz; return p; }
vec2 world(vec3 p) {
  vec2 hit = vec2(p.y, 1);
  vec3 q = place(p);
  float d = page(q);
  if (d < hit.x) hit = vec2(d, 2);
  d = box(q - vec3(0, .005, 0), vec3(.97, .014, 1.12), .012);
  if (d < hit.x) hit = vec2(d, 3);
  vec3 a = vec3(.86, .031, -.84), b = vec3(1.1, .031, .2);
  d = min(rod(p, a, b, .03), rod(p, a, a - (b - a) * .09, .016));
  if (d < hit.x) hit = vec2(d, 4);
  d = rod(p, mix(a, b, .5), mix(a, b, .56), .034);
  d = min(d, rod(p, b, b + (b - a) * .01, .031));
  if (d < hit.x) hit = vec2(d, 5);
  q = p - vec3(1.62, .0, .62); // the cup and its saucer
  d = drum(q - vec3(0, .03, 0), .56, .022, .02);
  float cup = max(drum(q - vec3(0, .26, 0), .33 + .05 * q.y, .22, .03), -drum(q - vec3(0, .36, 0), .29 + .05 * q.y, .24, .02));
  vec3 h = q - vec3(.38, .27, -.06);
  cup = min(cup, length(vec2(length(h.xy) - .12, h.z)) - .028);
  d = min(d, cup);
  if (d < hit.x) hit = vec2(d, 6);
  d = drum(q - vec3(0, .36, 0), .3, .012, .004);
  if (d < hit.x) hit = vec2(d, 7);
  return hit;
}
// shadows of a plant before the window
float leaf(vec2 p) {
  float sum = 0.;
  for (int i = 0; i < 11; i++) {
    float k = float(i) / 10., a = .5 + 1.3 * (hash(vec2(i, 2)) - .5);
    vec2 q = p - vec2(-2.1 + 2.1 * k, 1.9 - 1.4 * k + .3 * sin(k * 9.));
    if (i % 2 == 0) a += 1.6;
    q = mat2(cos(a), -sin(a), sin(a), cos(a)) * q;
    sum = max(sum, smoothstep(.1, -.05, abs(q.y) - .2 * (1. - pow(abs(q.x) / .62, 2.))));
  }
  return sum;
}
void main() {
  vec2 uv = gl_FragCoord.xy / size, at = (gl_FragCoord.xy * 2. - size) / min(size.x, size.y);
  vec3 eye = vec3(.5, 3.5, -2.5), ahead = normalize(vec3(.32, 0, .02) - eye), side = normalize(cross(vec3(0, 1, 0), ahead));
  vec3 ray = normalize(side * at.x + cross(ahead, side) * at.y + ahead * 2.55), c = vec3(.1);
  vec2 hit = march(eye, ray, 20.);
  vec3 p = eye + ray * hit.x, n = normalAt(p, .0012), q = place(p), colour = vec3(.5);
  float gloss = 0., sharp = 60.;
  if (hit.y < 1.5) {
    vec2 w = vec2(p.x * .55, p.z * 3.1);
    float plank = floor(p.z * 1.15 + 4.);
    w += hash2(vec2(plank, 1)) * 9.;
    float grain = fbm(vec2(w.x * 1.1, w.y * 1.7 + 2.2 * fbm(w * vec2(.9, .5), 4)), 5), fine = fbm(vec2(w.x * 5., w.y * 26.), 4);
    colour = mix(vec3(.13, .075, .042), vec3(.4, .255, .15), grain * 1.1) * (.72 + .5 * fine) * (.8 + .35 * hash(vec2(plank, 4)));
    colour *= .45 + .55 * smoothstep(0., .014, .5 - abs(fract(p.z * 1.15) - .5));
    gloss = .1;
  } else if (hit.y < 2.5) {
    colour = vec3(.9, .86, .76) * (.96 + .05 * fbm(q.xz * 40., 2));
    float x = abs(q.x), number = floor(q.z / .088), row = fract(q.z / .088);
    colour *= 1. - .12 * smoothstep(.09, .03, abs(row - .12)) * step(.1, x) * step(x, .82) * step(abs(q.z), .92);
    // handwriting: the left page full, the right one begun
    float left = step(q.x, 0.), u = mix(q.x - .13, q.x + .82, left), end = .68 - .42 * step(.74, hash(vec2(number, 5.))) * hash(vec2(number, 6.));
    float written = step(abs(q.z), .86) * mix(step(.28, q.z), 1., left) * step(0., u) * step(u, end);
    float word = smoothstep(.24, .3, noise(vec2(u * 17., number * 3.)));
    float swing = sin(u * 205. + 2.5 * sin(u * 61. + number)), tall = smoothstep(.62, .7, noise(vec2(u * 48., number * 7.)));
    float h = .3 + .12 * swing + .34 * tall * max(swing, 0.) - .2 * smoothstep(.72, .8, noise(vec2(u * 40., number * 5. + 2.))) * max(-swing, 0.);
    colour = mix(colour, vec3(.09, .1, .2), .85 * word * written * smoothstep(.16, .05, abs(row - h)));
    colour *= mix(.62, 1., smoothstep(0., .13, x));
  } else if (hit.y < 3.5) { colour = vec3(.06, .045, .035); gloss = .25; }
  else if (hit.y < 4.5) { colour = vec3(.025); gloss = 1.; sharp = 140.; }
  else if (hit.y < 5.5) { colour = vec3(.85, .55, .2); gloss = 2.; }
  else if (hit.y < 6.5) { colour = vec3(.78, .76, .71); gloss = .5; sharp = 90.; }
  else { colour = mix(vec3(.09, .035, .012), vec3(.42, .22, .09), smoothstep(.6, 1., length(p.xz - vec2(1.62, .62)) / .3 + .3 * fbm(p.xz * 9., 3))); gloss = .6; }
  float lit = max(dot(n, sun), 0.) * shadow(p + n * .004, sun, 4., 16.);
  // the window's panes
  vec2 w = (p - sun * p.y / sun.y).xz;
  w = mat2(.94, .342, -.342, .94) * w;
  float pane = smoothstep(.0, .14, .93 - abs(fract(w.x * .42 + .42) - .5) * 2.) * smoothstep(0., .1, .94 - abs(fract(w.y * .36 + .3) - .5) * 2.);
  lit *= mix(.1, 1., pane) * (1. - .72 * leaf(w * 1.05 + vec2(.35, -.1)));
  float ao = corners(p, n, .28);
  c = colour * (vec3(3.1, 2.15, 1.2) * lit + vec3(.34, .37, .44) * ao * (.6 + .4 * n.y));
  c += gloss * vec3(1.6, 1.2, .75) * pow(max(dot(reflect(ray, n), sun), 0.), sharp) * lit + gloss * .12 * vec3(.5, .55, .65) * pow(1. - max(dot(n, -ray), 0.), 3.);
  pixel = vec4(develop(c * .72, uv), 1);
}
