// A garden in the evening, strings of bulbs above it.
#ifndef HANG
#define HANG 0.
#endif
vec3 garden(vec2 p) {
  vec3 c = mix(vec3(.1, .055, .035), vec3(.018, .03, .075), smoothstep(-.5, .9, p.y));
  c += vec3(.5, .2, .07) * exp(-abs(p.y + .45) * 3.2) * .55;
  float trees = smoothstep(.02, -.05, p.y - .12 - .42 * fbm(vec2(p.x * 1.6, 3), 4) + .16);
  c = mix(c, vec3(.014, .018, .016) + vec3(.3, .13, .04) * .2 * smoothstep(.3, -.6, p.y), trees * .85);
  for (int i = 0; i < 60; i++) {
    vec2 h = hash2(vec2(i, 41)), at = vec2(h.x * 3.8 - 1.9, -.95 - 1.2 * HANG + (1.25 + 1.2 * HANG) * pow(h.y, 1.4));
    float r = .05 + .075 * hash(vec2(i, 45)), d = length(p - at);
    c += mix(vec3(1., .46, .13), vec3(1., .78, .45), hash(vec2(i, 47))) * (.05 + .34 * pow(hash(vec2(i, 49)), 3.)) * smoothstep(r + .012, r - .006, d) * (.6 + .55 * smoothstep(r * .55, r, d));
  }
  return c * mix(.3, 1., smoothstep(-2.2, -.4, p.y));
}
// the wire hangs between two posts
float wire(float x, vec3 w) { return w.x + w.y * (x - w.z) * (x - w.z); }

void main() {
  vec2 uv = gl_FragCoord.xy / size, p = (gl_FragCoord.xy * 2. - size) / min(size.x, size.y);
  p.y -= HANG;
  vec3 c = garden(p);
  for (int s = 0; s < 4; s++) {
    float k = float(s), near = k / 3., blur = mix(.028, .0025, smoothstep(0., .8, near));
    vec3 w = s == 0 ? vec3(.08, .1, .5) : s == 1 ? vec3(.2, .13, -.5) : s == 2 ? vec3(.33, .16, .75) : vec3(.34, .21, -.12);
    w.x += .02;
    float gap = mix(.17, .46, near), size_ = mix(.022, .058, near), y = wire(p.x, w);
    c = mix(c, vec3(.012), .9 * smoothstep(blur + .0035 + .002 * near, .001, abs(p.y - y)) * (.35 + .65 * near));
    for (int j = -14; j <= 14; j++) {
      float x = (float(j) + .3 * k) * gap;
      vec2 at = vec2(x, wire(x, w) - size_ * 1.75), d = (p - at) / size_;
      if (abs(d.x) > 14. || abs(d.y) > 14.) continue;
      float glow = length(d), edge = blur / size_;
      // socket, glass, filament
      float socket = smoothstep(edge + .08, 0., max(abs(d.x) - .38, abs(d.y - 1.3) - .42));
      c = mix(c, vec3(.02, .016, .014), socket);
      float glass = length(vec2(d.x, d.y > 0. ? d.y * .82 : d.y));
      float in_ = smoothstep(1. + edge, 1. - edge - .04, glass);
      c = mix(c, vec3(1.25, .62, .2) * (.7 + .9 * smoothstep(1., .1, glass)), in_ * .92);
      float thread = smoothstep(.16 + edge, .02, abs(abs(d.x) - .26 - .12 * d.y)) * smoothstep(.62, .4, abs(d.y));
      c += vec3(3.2, 2.2, 1.1) * (thread + .5 * exp(-glow * glow * 2.6)) * in_;
      c += vec3(1., .45, .12) * (.2 * exp(-glow * .95) + .045 * exp(-glow * .3)) * (.5 + .6 * near);
    }
  }
  pixel = vec4(develop(c * 1.05, uv), 1);
}
