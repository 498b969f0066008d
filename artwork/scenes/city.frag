// A city across the water after sunset: windows, and their light on the river.
const float shore = -.2;

vec3 sky(vec2 p) {
  float up = max(p.y - shore, 0.);
  vec3 c = mix(vec3(1.05, .42, .12), vec3(.3, .16, .17), smoothstep(0., .36, up));
  c = mix(c, vec3(.016, .034, .085), smoothstep(.14, .95, up));
  float cloud = smoothstep(.46, .78, fbm(vec2(p.x * .8, up * 3.4) + 3., 6));
  c = mix(c, c * .45 + vec3(.85, .3, .16) * exp(-up * 3.), cloud * .6);
  vec2 cell = floor(p * 42.), f = fract(p * 42.) - .5;
  return c + step(.955, hash(cell)) * smoothstep(.09, 0., length(f - (hash2(cell + 2.) - .5) * .6)) * smoothstep(.6, 1.1, up) * .7;
}

// one row of houses; nearer rows are lower and wider
vec4 row(vec2 p, float k, float soft) {
  float wide = .07 + .034 * k, x = p.x / wide + k * 13.7, id = floor(x), f = (x - id - .5) * wide;
  float middle = exp(-pow(((id + .5 - k * 13.7) * wide - .25 + .3 * k) * 1.15, 2.));
  float h = (.1 + .16 * hash(vec2(id, k)) + (.62 - .2 * k) * middle * pow(hash(vec2(id, k + 3.)), 1.7)) * (1. - .12 * k);
  float half_ = wide * (.3 + .17 * hash(vec2(id, k + 5.))), y = p.y - shore, kind = hash(vec2(id, k + 7.));
  float body = half_;
  if (h > .3) { // tall ones grow narrower, some carry a mast
    body *= y > h * .82 ? .55 : y > h * .6 ? .8 : 1.;
    if (kind > .55) { h += .0; if (y > h && y < h + .13) body = .0016 + .001 * k; }
  }
  float top = h + (h > .3 && kind > .55 ? .13 : 0.);
  float in_ = smoothstep(soft, 0., abs(f) - body) * smoothstep(soft, 0., y - top) * step(0., y);
  vec3 c = mix(vec3(.012, .016, .036), vec3(.05, .04, .06), hash(vec2(id, k + 9.))) * (1. + .7 * smoothstep(.0, .8, y));
  c += vec3(.5, .18, .07) * .1 * smoothstep(body * .3, body, f);
  float size_ = .0072 + .003 * hash(vec2(id, k + 11.));
  vec2 g = vec2(f / size_, y / (size_ * 1.5)), w = floor(g), q = fract(g);
  float lit = step(.58 + .2 * kind, .82 * hash(w + id * 17. + k * 5.) + .25 * hash(vec2(w.y, id)));
  vec3 lamp = mix(vec3(1., .52, .17), vec3(.95, .86, .7), step(.7, hash(w + id)));
  float pane = smoothstep(.1, .25, q.x) * smoothstep(.9, .75, q.x) * smoothstep(.2, .32, q.y) * smoothstep(.84, .72, q.y);
  c += lamp * lit * pane * (.35 + 1.3 * hash(w + id * 3. + 1.)) * step(abs(f), body * .9) * step(y, h * .97) * 1.25;
  if (h > .3 && abs(y - h * .82) < .004 || h > .3 && abs(y - h) < .0035) c += vec3(1.1, .72, .34) * step(abs(f), body) * .9;
  if (kind > .55 && h > .3) c += vec3(3, .2, .1) * smoothstep(.006, 0., length(vec2(f, y - top)));
  return vec4(c, in_);
}

vec3 town(vec2 p, float soft) {
  vec3 c = sky(p);
  for (int i = 0; i < 3; i++) {
    float k = float(i);
    vec4 r = row(p, k, soft);
    c = mix(c, mix(r.rgb, vec3(.5, .2, .13), .3 * (1. - k / 2.) * exp(-(p.y - shore) * 2.)), r.a);
  }
  // lamps along the bank
  float x = fract(p.x * 13.) - .5;
  return c + vec3(1.6, .85, .3) * (exp(-length(vec2(x / 13., p.y - shore - .012)) * 190.) + .22 * exp(-abs(p.y - shore) * 60.));
}

void main() {
  vec2 uv = gl_FragCoord.xy / size, at = (gl_FragCoord.xy * 2. - size) / min(size.x, size.y);
  vec3 c;
  if (at.y > shore) c = town(at, .0025);
  else {
    float depth = shore - at.y, far = 1. / (depth + .05);
    vec2 w = vec2(at.x * far * 1.6, far * 5.);
    float push = noise(w * vec2(1., 2.2)) + .5 * noise(w * vec2(2.1, 4.7) + 5.) - .75;
    c = vec3(0);
    for (int i = 0; i < 14; i++) { // light is drawn out towards the viewer
      float k = (float(i) + hash(gl_FragCoord.xy + float(i))) / 14. - .4;
      c += town(vec2(at.x + push * .035 * (.3 + depth) + .012 * k * push, shore + depth * 1.05 + k * (.09 + .3 * depth) * (1. + push) + .002), .006);
    }
    c = c / 14. * mix(.78, .42, smoothstep(0., .8, depth)) * (.78 + .5 * push + .2) + vec3(.004, .008, .02);
  }
  pixel = vec4(develop(c * 1.05, uv), 1);
}
