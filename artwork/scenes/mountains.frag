// Mountain ranges before the sun: ridges, mist in the valleys, a glowing sky.
#ifndef SUN
#define SUN vec3(.16, .1, 1.)
#endif
#ifndef LOOK
#define LOOK vec3(0, -.035, 1.)
#endif
#ifndef ZOOM
#define ZOOM 1.55
#endif
const vec3 sun = normalize(SUN);

float height(vec2 p, int octaves) {
  p *= .0021;
  float sum = 0., part = 1.;
  vec2 slope = vec2(0);
  for (int i = 0; i < octaves; i++) {
    vec3 n = noised(p);
    slope += n.yz;
    sum += part * n.x / (1. + dot(slope, slope));
    part *= .5;
    p = turn * p * 2. + 5.3;
  }
  return sum * 330.;
}

vec3 sky(vec3 ray) {
  float up = max(ray.y, 0.), near = max(dot(ray, sun), 0.);
  vec3 c = mix(vec3(1.05, .52, .2), vec3(.16, .2, .36), pow(smoothstep(-.02, .55, up), .55));
  c = mix(c, vec3(.05, .07, .16), smoothstep(.25, .9, up));
  c += vec3(1.4, .75, .28) * pow(near, 10.) * .55 + vec3(2., 1.3, .6) * pow(near, 90.) + vec3(9., 6., 3.) * smoothstep(.99955, .9998, near);
  // thin clouds, lit from below
  vec2 at = ray.xz / (ray.y + .07);
  float cloud = smoothstep(.46, .8, fbm(at * vec2(.55, 1.5) + 3., 6)) * smoothstep(.015, .14, ray.y);
  return mix(c, c * .55 + vec3(1.3, .55, .26) * (.3 + 1.1 * pow(near, 5.)), cloud * .8);
}

void main() {
  vec2 uv = gl_FragCoord.xy / size, at = (gl_FragCoord.xy * 2. - size) / min(size.x, size.y);
  vec3 eye = vec3(420, 0, -700), ahead = normalize(LOOK), side = normalize(cross(vec3(0, 1, 0), ahead));
  eye.y = height(eye.xz, 5) + 95.;
  vec3 ray = normalize(side * at.x + cross(ahead, side) * at.y + ahead * ZOOM);

  float far = 9000., t = 2.;
  bool hit = false;
  for (int i = 0; i < 420; i++) {
    vec3 p = eye + ray * t;
    float gap = p.y - height(p.xz, 9);
    if (gap < .0012 * t) { hit = true; break; }
    if (t > far || p.y > 560. && ray.y > 0.) break;
    t += gap * .32 + .0008 * t;
  }
  vec3 c = sky(ray);
  if (hit) {
    vec3 p = eye + ray * t;
    vec2 e = vec2(.0012 * t + .2, 0);
    vec3 n = normalize(vec3(height(p.xz - e.xy, 13) - height(p.xz + e.xy, 13), 2. * e.x, height(p.xz - e.yx, 13) - height(p.xz + e.yx, 13)));
    float lit = max(dot(n, sun), 0.), shade = 1.;
    for (float s = 4.; s < 700.; s *= 1.35) shade = min(shade, 9. * (p.y + sun.y * s - height(p.xz + sun.xz * s, 6)) / s);
    vec3 rock = mix(vec3(.1, .085, .08), vec3(.2, .16, .13), fbm(p.xz * .05, 4));
    rock = mix(rock, vec3(.62, .6, .64), smoothstep(.62, .8, n.y) * smoothstep(175., 235., p.y + 40. * fbm(p.xz * .02, 4)));
    rock = mix(rock, vec3(.05, .065, .035), smoothstep(.7, .9, n.y) * smoothstep(190., 130., p.y));
    vec3 land = rock * (vec3(3.4, 1.9, .95) * lit * clamp(shade, 0., 1.) + vec3(.22, .28, .46) * (.5 + .5 * n.y) + vec3(.4, .2, .1) * max(dot(n, normalize(vec3(-sun.x, 0, -sun.z))), 0.) * .3);
    float near = pow(max(dot(ray, sun), 0.), 6.);
    vec3 haze = mix(vec3(.3, .27, .36), vec3(1.25, .66, .3), near);
    float air = 1. - exp(-t * .00042), mist = 1. - exp(-t * .0016 * exp(-max(p.y - 60., 0.) * .017));
    c = mix(land, haze, clamp(air + mist * (1. - air), 0., 1.));
  }
  pixel = vec4(develop(c * .8, uv), 1);
}
