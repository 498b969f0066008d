// A microphone on a stage, the lights on, the hall still a blur.
const vec3 sun = normalize(vec3(-.65, .55, -.5));

vec3 lean(vec3 p) {
  p -= vec3(.62, 1.52, 0);
  p.xy = mat2(.88, -.475, .475, .88) * p.xy;
  return p;
}
vec2 world(vec3 p) {
  vec3 q = lean(p);
  float head_ = length(q / vec3(1, 1.12, 1)) - .46;
  float a = atan(q.z, q.x), wire = .008 * (sin(a * 46.) * sin(q.y * 62.));
  vec2 hit = vec2((head_ + wire) * .7, 1);
  float band = drum(q - vec3(0, -.04, 0), .485, .045, .02);
  if (band < hit.x) hit = vec2(band, 2);
  float y = clamp((-q.y - .42) / 2., 0., 1.), body = max(length(q.xz) - mix(.3, .2, pow(y, .7)), abs(q.y + 1.42) - 1.);
  body = join(body, drum(q - vec3(0, -.44, 0), .325, .06, .02), .05);
  if (body * .85 < hit.x) hit = vec2(body * .85, 3);
  float ring = drum(q - vec3(0, -.62, 0), .312, .012, .006);
  if (ring < hit.x) hit = vec2(ring, 2);
  return hit;
}
vec3 hall(vec2 p) {
  vec3 c = vec3(.014, .01, .012) + vec3(.26, .13, .04) * exp(-length(p - vec2(-.9, .9)) * 1.3);
  for (int i = 0; i < 42; i++) {
    vec2 h = hash2(vec2(i, 61)), at = vec2(h.x * 4.6 - 2.3, h.y * 1.9 - .75);
    float r = .05 + .13 * hash(vec2(i, 63)), d = length(p - at);
    c += mix(vec3(1., .47, .13), vec3(1., .8, .5), hash(vec2(i, 66))) * (.03 + .27 * pow(hash(vec2(i, 69)), 2.5)) * smoothstep(r + .008, r - .01, d) * (.6 + .5 * smoothstep(r * .5, r, d));
  }
  return c;
}
vec3 studio(vec3 r) {
  vec3 c = vec3(.03, .024, .022) + vec3(2.8, 2.1, 1.35) * smoothstep(.78, .95, dot(r, sun));
  c += vec3(2.2, 1.15, .4) * smoothstep(.72, .93, dot(r, normalize(vec3(.9, .3, .25))));
  return c + vec3(.3, .16, .06) * smoothstep(.1, .8, r.y);
}
void main() {
  vec2 uv = gl_FragCoord.xy / size, at = (gl_FragCoord.xy * 2. - size) / min(size.x, size.y);
  vec3 eye = vec3(0, 1.2, -5.2), ray = normalize(vec3(at, 2.7)), c = hall(at);
  vec2 hit = march(eye, ray, 9.);
  if (hit.x > 0.) {
    vec3 p = eye + ray * hit.x, n = normalAt(p, .0012), q = lean(p), back = reflect(ray, n);
    float ao = corners(p, n, .15), lit = max(dot(n, sun), 0.), rim = pow(1. - max(dot(n, -ray), 0.), 3.);
    if (hit.y < 1.5) {
      float a = atan(q.z, q.x), hole = smoothstep(-.2, .75, sin(a * 46.) * sin(q.y * 62.));
      c = mix(vec3(.95, .74, .42) * (studio(back) * .6 + .5 * lit + .04), vec3(.014, .01, .008), .82 * hole) * (.4 + .6 * ao);
    } else if (hit.y < 2.5) c = vec3(1., .7, .32) * (studio(back) + .3 * lit) * ao;
    else c = vec3(.012) * (1. + 2. * lit) + studio(back) * (.022 + .5 * rim);
    c += vec3(1., .55, .2) * rim * .3 * smoothstep(-.2, .8, n.x);
  }
  vec2 beam = at - vec2(-1.6, 1.5);
  float a = atan(beam.x, -beam.y);
  c += vec3(1., .62, .28) * .16 * smoothstep(.34, .0, abs(a - .92)) * exp(-length(beam) * .45);
  pixel = vec4(develop(c * 1.1, uv), 1);
}
