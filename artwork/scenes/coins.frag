// Gold coins on black, one leaning on the pile.
const vec3 sun = normalize(vec3(-.5, .75, -.45));

float emblem(vec2 p) { // the four-pointed star
  p = abs(p);
  return length(p - vec2(.62)) - .5;
}
float coin(vec3 p, float r) {
  float d = drum(p, r, .052, .012), face = length(p.xz) / r;
  float raised = smoothstep(.84, .87, face) + smoothstep(-.02, .02, emblem(p.xz / r)) * step(face, .58) + .7 * smoothstep(.03, .0, abs(face - .7) - .015);
  return d + .012 * (1. - min(raised, 1.)) * smoothstep(1., .95, face);
}
vec3 tilt(vec3 p, float a, float b) {
  p.xy = mat2(cos(a), -sin(a), sin(a), cos(a)) * p.xy;
  p.yz = mat2(cos(b), -sin(b), sin(b), cos(b)) * p.yz;
  return p;
}
vec2 world(vec3 p) {
  vec2 hit = vec2(p.y, 1);
  float d = 1e3;
  for (int s = 0; s < 4; s++) {
    vec2 at = s == 0 ? vec2(.1, .5) : s == 1 ? vec2(1.25, .1) : s == 2 ? vec2(2.3, .75) : vec2(-1., 1.2);
    int n = s == 0 ? 5 : s == 1 ? 9 : s == 2 ? 13 : 2;
    float id = clamp(floor(p.y / .108), 0., float(n - 1));
    for (float k = -1.; k <= 1.; k++) {
      float i = clamp(id + k, 0., float(n - 1));
      vec2 off = (hash2(vec2(i, s + 3)) - .5) * .075;
      float a = hash(vec2(i, s + 9)) * 6.3;
      vec3 q = p - vec3(at.x + off.x, .054 + i * .108, at.y + off.y);
      q.xz = mat2(cos(a), -sin(a), sin(a), cos(a)) * q.xz;
      d = min(d, coin(q, .5));
    }
  }
  d = min(d, coin(tilt(p - vec3(.32, .47, -.3), -.05, 1.23), .5));
  d = min(d, coin(p - vec3(-.75, .054, -.42), .5));
  d = min(d, coin(tilt(p - vec3(1.62, .1, -.85), .1, .06), .5));
  return d < hit.x ? vec2(d, 2) : hit;
}
vec3 studio(vec3 r) { // soft boxes above and at the side
  vec3 c = mix(vec3(.035, .022, .012), vec3(.22, .15, .09), smoothstep(-.3, .9, r.y));
  c += vec3(3.2, 2.7, 2.1) * smoothstep(.72, .95, dot(r, sun));
  c += vec3(1.5, 1., .55) * smoothstep(.8, .96, dot(r, normalize(vec3(.9, .25, -.35))));
  return c + vec3(.9, .55, .25) * smoothstep(.25, .0, abs(r.y - .12)) * smoothstep(.0, .7, r.z) * .7;
}
void main() {
  vec2 uv = gl_FragCoord.xy / size, at = (gl_FragCoord.xy * 2. - size) / min(size.x, size.y);
  vec3 eye = vec3(-.3, 1.75, -4.9), ahead = normalize(vec3(-.55, .62, 0) - eye), side = normalize(cross(vec3(0, 1, 0), ahead));
  vec3 ray = normalize(side * at.x + cross(ahead, side) * at.y + ahead * 2.6), c = vec3(0), tint = vec3(1), from = eye;
  for (int bounce = 0; bounce < 3; bounce++) {
    vec2 hit = march(from, ray, 16.);
    if (hit.x < 0.) { c += tint * (bounce == 0 ? vec3(.012, .009, .007) + vec3(.24, .13, .045) * exp(-length(at - vec2(.75, .3)) * 1.5) : studio(ray)); break; }
    vec3 p = from + ray * hit.x, n = normalAt(p, .0012);
    if (hit.y < 1.5) {
      float f = .05 + .6 * pow(1. - max(dot(n, -ray), 0.), 4.), ao = corners(p, n, .5);
      c += tint * (vec3(.022, .016, .012) + vec3(.11, .07, .035) * exp(-dot(p.xz - vec2(.6, .4), p.xz - vec2(.6, .4)) * .16)) * ao * (.25 + .75 * shadow(p + n * .005, sun, 5., 10.));
      if (bounce == 0) c = mix(c, vec3(.012, .009, .007) + vec3(.24, .13, .045) * exp(-length(at - vec2(.75, .3)) * 1.5), smoothstep(5.5, 11., hit.x));
      tint *= f * smoothstep(9., 3., hit.x);
      n = normalize(n + .012 * vec3(noise(p.xz * 9.) - .5, 0, noise(p.xz * 9. + 7.) - .5));
    } else {
      n = normalize(n + .035 * (vec3(noise3(p * 60.), noise3(p * 60. + 5.), noise3(p * 60. + 9.)) - .5));
      float ao = corners(p, n, .2);
      c += tint * vec3(1., .63, .2) * .2 * max(dot(n, sun), 0.) * shadow(p + n * .004, sun, 4., 12.);
      tint *= mix(vec3(1., .68, .28), vec3(1, .92, .75), pow(1. - max(dot(n, -ray), 0.), 5.)) * (.3 + .7 * ao);
    }
    ray = reflect(ray, n);
    from = p + n * .006;
    if (bounce == 2) c += tint * studio(ray);
  }
  pixel = vec4(develop(c * 1.05, uv), 1);
}
