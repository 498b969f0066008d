// The sun goes down over the open sea. With MOON: a calm night.
#ifdef MOON
const vec3 sun = normalize(vec3(-.12, .2, 1.));
const vec3 glow = vec3(.75, .85, 1.1);
#else
const vec3 sun = normalize(vec3(.14, .055, 1.));
const vec3 glow = vec3(1.35, .62, .2);
#endif

vec3 sky(vec3 ray, bool clouds) {
  float up = abs(ray.y), near = max(dot(ray, sun), 0.);
#ifdef MOON
  vec3 c = mix(vec3(.09, .14, .24), vec3(.008, .014, .04), smoothstep(0., .5, up));
  c += glow * (pow(near, 22.) * .16 + pow(near, 300.) * .5 + 3.2 * smoothstep(.99935, .99955, near));
  vec2 cell = floor(ray.xy / ray.z * 130.), at = fract(ray.xy / ray.z * 130.) - .5;
  c += step(.965, hash(cell)) * smoothstep(.22, 0., length(at)) * hash(cell + 5.) * smoothstep(.05, .3, up);
#else
  vec3 c = mix(vec3(1.15, .38, .1), vec3(.42, .2, .24), smoothstep(0., .2, up));
  c = mix(c, vec3(.08, .13, .28), smoothstep(.12, .7, up));
  c += glow * (pow(near, 14.) * .7 + pow(near, 160.) * 1.2) + vec3(9, 5, 2) * smoothstep(.9993, .9996, near);
#endif
  if (clouds && ray.y > 0.) {
    vec2 at = ray.xz / (ray.y + .09);
    float d = fbm(at * vec2(.6, 1.25) + 8.3, 7), lit = fbm(at * vec2(.6, 1.25) + 8.3 + vec2(.03, .16), 5);
    float cloud = smoothstep(.44, .78, d) * smoothstep(.02, .16, ray.y);
    vec3 edge = glow * (.35 + 1.9 * pow(near, 4.)) * clamp(.5 + 5. * (d - lit), 0., 1.6);
    c = mix(c, c * .42 + edge * .75, cloud * .88);
  }
  return c;
}

float wave(vec2 p, float t) {
  float sum = 0., part = 1.;
  p += vec2(0, t);
  for (int i = 0; i < 8; i++) {
    float n = noise(p * vec2(.55, 1.) + float(i) * 7.);
    sum += part * (1. - abs(2. * n - 1.)) * .7;
    p = turn * p * 1.87 + 3.1;
    part *= .47;
  }
  return sum;
}

void main() {
  vec2 uv = gl_FragCoord.xy / size, at = (gl_FragCoord.xy * 2. - size) / min(size.x, size.y);
  vec3 ray = normalize(vec3(at.x, at.y + .12, 1.75));
  vec3 c;
  if (ray.y > 0.) {
    c = sky(ray, true);
  } else {
    float t = 2.2 / -ray.y;
    vec2 p = ray.xz * t;
    float e = .012 + t * .0022, flat_ = 1. / (1. + t * .011);
    float h = wave(p * .42, 0.);
    vec3 n = normalize(vec3((h - wave((p + vec2(e, 0)) * .42, 0.)) * .62 * flat_, e, (h - wave((p + vec2(0, e)) * .42, 0.)) * .62 * flat_));
    vec3 back = reflect(ray, n);
    back.y = abs(back.y);
    float f = .02 + .98 * pow(1. - max(dot(n, -ray), 0.), 5.);
    vec3 deep = mix(vec3(.01, .035, .05), vec3(.03, .09, .1), h * .5);
#ifdef MOON
    deep *= .25;
#endif
    c = mix(deep, sky(normalize(back), false), clamp(f, 0., .92));
    c += glow * 3.5 * pow(max(dot(normalize(back * vec3(1.25, 1, 1)), normalize(sun * vec3(1.25, 1, 1))), 0.), 130.);
    c = mix(c, sky(normalize(vec3(ray.x, .004, ray.z)), false) * .8, smoothstep(60., 420., t));
  }
  pixel = vec4(develop(c * .72, uv), 1);
}
