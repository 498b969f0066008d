// Mountain ranges before the sun: ridges, mist in the valleys, a glowing sky.
// LAKE fills the valleys with still water, SNOW makes a clear winter morning.
#ifndef SUN
#define SUN vec3(.16, .1, 1.)
#endif
#ifndef LOOK
#define LOOK vec3(0, -.035, 1.)
#endif
#ifndef PLACE
#define PLACE vec3(420, 95, -700)
#endif
#ifndef ZOOM
#define ZOOM 1.55
#endif
#ifndef MIST
#define MIST 1.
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
#ifdef SNOW
  vec3 day = mix(vec3(.95, .72, .55), vec3(.3, .45, .72), smoothstep(-.02, .3, up));
  day = mix(day, vec3(.07, .16, .4), smoothstep(.15, .8, up)) + vec3(1.2, .8, .45) * pow(near, 18.) * .5;
  float wisp = smoothstep(.5, .85, fbm(ray.xz / (ray.y + .1) * vec2(.5, 1.6) + 1., 6)) * smoothstep(.02, .2, ray.y);
  return mix(day, vec3(1.05, .95, .88), wisp * .6);
#endif
  vec3 c = mix(vec3(.95, .38, .12), vec3(.13, .17, .34), pow(smoothstep(-.02, .55, up), .55));
  c = mix(c, vec3(.05, .07, .16), smoothstep(.25, .9, up));
  c += vec3(1.3, .58, .16) * pow(near, 12.) * .5 + vec3(2., 1.1, .42) * pow(near, 120.) + vec3(9., 6., 3.) * smoothstep(.99955, .9998, near);
  // thin clouds, lit from below
  vec2 at = ray.xz / (ray.y + .07);
  float cloud = smoothstep(.46, .8, fbm(at * vec2(.55, 1.5) + 3., 6)) * smoothstep(.015, .14, ray.y);
  return mix(c, c * .55 + vec3(1.3, .55, .26) * (.3 + 1.1 * pow(near, 5.)), cloud * .8);
}

// what a ray meets: the land, or the sky behind it
vec3 look(vec3 eye, vec3 ray, bool fine) {
  float far = 9000., t = 2.;
  bool hit = false;
  for (int i = 0; i < 420; i++) {
    vec3 p = eye + ray * t;
    float gap = p.y - height(p.xz, fine ? 9 : 7);
    if (gap < .0012 * t) { hit = true; break; }
    if (t > far || p.y > 560. && ray.y > 0.) break;
    t += gap * .32 + .0008 * t;
  }
  vec3 c = sky(ray);
  if (!hit) return c;
  vec3 p = eye + ray * t;
  vec2 e = vec2(.0012 * t + .2, 0);
  int octaves = fine ? 13 : 9;
  vec3 n = normalize(vec3(height(p.xz - e, octaves) - height(p.xz + e, octaves), 2. * e.x, height(p.xz - e.yx, octaves) - height(p.xz + e.yx, octaves)));
  float lit = max(dot(n, sun), 0.), shade = 1.;
  for (float s = 4.; s < 700.; s *= 1.35) shade = min(shade, 9. * (p.y + sun.y * s - height(p.xz + sun.xz * s, 6)) / s);
  vec3 rock = mix(vec3(.1, .085, .08), vec3(.2, .16, .13), fbm(p.xz * .05, 4));
#ifdef SNOW
  rock = mix(rock, vec3(.8, .82, .88), smoothstep(.42, .66, n.y + .1 * fbm(p.xz * .06, 4)) * smoothstep(90., 170., p.y + 60. * fbm(p.xz * .01, 3)));
  vec3 light = vec3(2.5, 1.85, 1.3) * lit * clamp(shade, 0., 1.) + vec3(.2, .32, .55) * (.5 + .5 * n.y);
  vec3 haze = mix(vec3(.36, .48, .68), vec3(1.1, .85, .65), pow(max(dot(ray, sun), 0.), 5.));
#else
  rock = mix(rock, vec3(.62, .6, .64), smoothstep(.62, .8, n.y) * smoothstep(175., 235., p.y + 40. * fbm(p.xz * .02, 4)));
  vec3 light = vec3(3.4, 1.9, .95) * lit * clamp(shade, 0., 1.) + vec3(.22, .28, .46) * (.5 + .5 * n.y);
  vec3 haze = mix(vec3(.2, .18, .27), vec3(1.15, .5, .17), pow(max(dot(ray, sun), 0.), 6.));
#endif
  rock = mix(rock, vec3(.05, .065, .035), smoothstep(.7, .9, n.y) * smoothstep(190., 130., p.y));
  float air = 1. - exp(-t * .00042), mist = 1. - exp(-t * .0016 * exp(-max(p.y - 60., 0.) * .017));
  return mix(rock * light, haze, clamp(air + mist * (1. - air) * MIST, 0., 1.));
}

void main() {
  vec2 uv = gl_FragCoord.xy / size, at = (gl_FragCoord.xy * 2. - size) / min(size.x, size.y);
  vec3 eye = PLACE, ahead = normalize(LOOK), side = normalize(cross(vec3(0, 1, 0), ahead));
  vec3 ray = normalize(side * at.x + cross(ahead, side) * at.y + ahead * ZOOM), c;
#ifdef LAKE
  eye.y = LAKE + 7.;
  float t = ray.y < 0. ? (LAKE - eye.y) / ray.y : 1e9;
  vec3 p = eye + ray * t;
  if (t < 6000. && height(p.xz, 9) < LAKE) {
    vec3 n = normalize(vec3((noise(p.xz * .5) - .5) * .012, 1, (noise(p.xz * vec2(.12, .6) + 9.) - .5) * .035 + (noise(p.xz * vec2(.5, 2.2)) - .5) * .02));
    vec3 back = reflect(ray, n);
    back.y = abs(back.y);
    float f = .05 + .95 * pow(1. - max(dot(n, -ray), 0.), 4.);
    c = mix(vec3(.015, .035, .045), look(p + vec3(0, .3, 0), back, false), clamp(f, 0., .93));
  } else c = look(eye, ray, true);
#else
  eye.y += height(eye.xz, 5);
  c = look(eye, ray, true);
#endif
  pixel = vec4(develop(c * .68, uv), 1);
}
