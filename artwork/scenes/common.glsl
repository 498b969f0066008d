// Shared by all scenes: noise, light and the last touch of a photograph.
precision highp float;
precision highp int;
uniform vec2 size;
out vec4 pixel;

// moves what is in the middle to the right, to leave room for words
#ifndef SHIFT
#define SHIFT 0.
#endif

float hash(vec2 p) {
  uvec2 q = uvec2(ivec2(floor(p))) * uvec2(1597334677u, 3812015801u);
  uint n = (q.x ^ q.y) * 1597334677u;
  n = (n ^ (n >> 15)) * 2246822519u;
  return float(n ^ (n >> 13)) / 4294967295.;
}
vec2 hash2(vec2 p) { return vec2(hash(p), hash(p + vec2(71, 153))); }

// value and slope
vec3 noised(vec2 p) {
  vec2 i = floor(p), f = p - i;
  vec2 u = f * f * f * (f * (f * 6. - 15.) + 10.), du = 30. * f * f * (f * (f - 2.) + 1.);
  float a = hash(i), b = hash(i + vec2(1, 0)), c = hash(i + vec2(0, 1)), d = hash(i + vec2(1, 1));
  float k = a - b - c + d;
  return vec3(a + (b - a) * u.x + (c - a) * u.y + k * u.x * u.y, du * (vec2(b - a, c - a) + k * u.yx));
}
float noise(vec2 p) { return noised(p).x; }

const mat2 turn = mat2(.8, -.6, .6, .8);
float fbm(vec2 p, int octaves) {
  float sum = 0., part = .5;
  for (int i = 0; i < octaves; i++) {
    sum += part * noise(p);
    p = turn * p * 2.03 + 17.;
    part *= .5;
  }
  return sum;
}

// film response: soft highlights, a little warmth, darker corners, fine grain
vec3 develop(vec3 light, vec2 uv) {
  vec3 c = max(light, 0.);
  c = c * (2.51 * c + .03) / (c * (2.43 * c + .59) + .14);
  c = pow(clamp(c, 0., 1.), vec3(1. / 2.2));
  c = mix(vec3(dot(c, vec3(.3, .59, .11))), c, 1.14);
  c = mix(c, c * c * (3. - 2. * c), .35);
  vec2 v = uv - .5;
  c *= 1. - .55 * pow(dot(v, v) * 1.6, 1.3);
  return c + (hash(gl_FragCoord.xy) - .5) * .012;
}
