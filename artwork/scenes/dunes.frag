// Dunes in the last light: sharp crests, ripples in the sand.
const vec3 sun = normalize(vec3(-.86, .2, .38));

float ridge(float x) { x = fract(x); return x < .72 ? smoothstep(0., 1., x / .72) : 1. - smoothstep(0., 1., (x - .72) / .28); }
float height(vec2 p, int fine) {
  vec2 q = p + vec2(9. * noise(p * .035), 15. * noise(p * .027 + 5.));
  float big = ridge(dot(q, vec2(.021, .012))) * (7. + 7. * noise(p * .016 + 3.));
  float h = big + 2.1 * ridge(dot(q, vec2(.055, -.022)) + 1.7 * noise(p * .03)) + 4. * noise(p * .01);
  if (fine > 0) h += .035 * sin(dot(p, vec2(5.2, 2.2)) + 5. * noise(p * .7) + 2. * noise(p * 2.1)) * (.5 + noise(p * .2)) + .012 * noise(p * 30.);
  return h;
}
vec3 sky(vec3 ray) {
  float up = max(ray.y, 0.), near = max(dot(ray, sun), 0.);
  vec3 c = mix(vec3(1., .56, .3), vec3(.2, .33, .58), pow(smoothstep(0., .55, up), .7));
  c += vec3(1.2, .55, .2) * pow(near, 5.) * .5;
  float cloud = smoothstep(.5, .85, fbm(ray.xz / (up + .14) * vec2(.4, 1.5) + 1., 6)) * smoothstep(.03, .2, up);
  return mix(c, vec3(1.25, .78, .55), cloud * .5);
}
void main() {
  vec2 uv = gl_FragCoord.xy / size, at = (gl_FragCoord.xy * 2. - size) / min(size.x, size.y);
  vec3 eye = vec3(20, 0, -30), ahead = normalize(vec3(.12, -.1, 1)), side = normalize(cross(vec3(0, 1, 0), ahead));
  eye.y = height(eye.xz, 0) + 7.5;
  vec3 ray = normalize(side * at.x + cross(ahead, side) * at.y + ahead * 1.7), c = sky(ray);
  float t = .5;
  for (int i = 0; i < 420; i++) {
    vec3 p = eye + ray * t;
    float gap = p.y - height(p.xz, 0);
    if (gap < .0007 * t) {
      vec2 e = vec2(.012 + .0011 * t, 0);
      int fine = t < 95. ? 1 : 0;
      vec3 n = normalize(vec3(height(p.xz - e, fine) - height(p.xz + e, fine), 2. * e.x, height(p.xz - e.yx, fine) - height(p.xz + e.yx, fine)));
      float shade = 1.;
      for (float s = .4; s < 60.; s *= 1.25) shade = min(shade, .15 + 9. * (p.y + .08 + sun.y * s - height(p.xz + sun.xz * s, 0)) / s);
      float lit = max(dot(n, sun), 0.) * clamp(shade, 0., 1.);
      vec3 sand = vec3(.62, .36, .185) * (.9 + .2 * noise(p.xz * 50.) * smoothstep(40., 5., t));
      c = sand * (vec3(3.6, 2.05, .98) * lit + vec3(.2, .25, .42) * (.55 + .45 * n.y));
      c = mix(c, vec3(1.02, .62, .4), 1. - exp(-pow(t * .0036, 1.5)));
      break;
    }
    t += gap * .38 + .0015 * t;
    if (t > 900.) break;
  }
  pixel = vec4(develop(c * .66, uv), 1);
}
