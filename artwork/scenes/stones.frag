// Five stones in balance by the water, at first light.
const vec3 sun = normalize(vec3(-.55, .2, .62));

float pebble(vec3 p, vec3 r, float seed) {
  p += .035 * (fbm3(p * 2.2 + seed, 3) - .5);
  float k = length(p / r);
  return k * (k - 1.) / length(p / (r * r)) * .8;
}
vec2 world(vec3 p) {
  vec2 hit = vec2(p.y + .012 * smoothstep(.5, 2.4, length(p.xz)), 1.);
  float d = pebble(p - vec3(0, .26, 0), vec3(.86, .28, .62), 1.);
  d = min(d, pebble(p - vec3(.05, .71, 0), vec3(.62, .21, .5), 4.));
  d = min(d, pebble(p - vec3(-.03, 1.07, .01), vec3(.46, .175, .38), 7.));
  d = min(d, pebble(p - vec3(.03, 1.37, 0), vec3(.32, .14, .27), 9.));
  d = min(d, pebble(p - vec3(0, 1.62, 0), vec3(.17, .125, .16), 12.));
  d = min(d, pebble(p - vec3(1.75, .09, .6), vec3(.34, .13, .26), 15.));
  d = min(d, pebble(p - vec3(-1.7, .1, 1.3), vec3(.46, .18, .36), 21.));
  d = min(d, pebble(p - vec3(1.28, .05, -.55), vec3(.2, .08, .15), 23.));
  return d < hit.x ? vec2(d, 2) : hit;
}
vec3 sky(vec3 ray) {
  float up = max(ray.y, 0.), near = max(dot(ray, sun), 0.);
  vec3 c = mix(vec3(.98, .5, .26), vec3(.3, .36, .46), smoothstep(0., .42, up));
  c += vec3(1.3, .6, .2) * (pow(near, 7.) * .55 + pow(near, 60.) * 1.2);
  return c * (.9 + .25 * fbm(ray.xz / (up + .16) * vec2(.7, 1.4), 5));
}
void main() {
  vec2 uv = gl_FragCoord.xy / size, at = (gl_FragCoord.xy * 2. - size) / min(size.x, size.y) - vec2(SHIFT, 0);
  vec3 eye = vec3(.2, .86, -4.9), ahead = normalize(vec3(.42, .83, 0) - eye), side = normalize(cross(vec3(0, 1, 0), ahead));
  vec3 ray = normalize(side * at.x + cross(ahead, side) * at.y + ahead * 2.35), tint = vec3(1), c = vec3(0);
  vec3 from = eye;
  float fade = 0.;
  for (int bounce = 0; bounce < 2; bounce++) {
    vec2 hit = march(from, ray, 40.);
    if (hit.x < 0.) { c += tint * sky(ray); break; }
    vec3 p = from + ray * hit.x;
    if (hit.y < 1.5) { // still water: ripples, and the sky in it
      float k = smoothstep(9., 1., hit.x);
      vec2 q = p.xz * vec2(1.6, 4.5);
      vec3 n = normalize(vec3((noised(q).y + .5 * noised(q * 2.3).y) * .018, 1, (noised(q + 3.).z + .5 * noised(q * 2.3).z) * .03));
      float f = .06 + .94 * pow(1. - max(dot(n, -ray), 0.), 4.);
      c += tint * vec3(.035, .05, .06) * (1. - f);
      tint *= clamp(f * 1.1, 0., 1.);
      ray = reflect(ray, n);
      ray.y = abs(ray.y);
      from = p + vec3(0, .004, 0);
    } else {
      vec3 n = normalAt(p, .002);
      float grain = fbm3(p * 13., 5), speck = fbm3(p * 60., 2);
      vec3 stone = mix(vec3(.13, .13, .14), vec3(.34, .31, .29), fbm3(p * vec3(2, 5, 2) + floor(p.y * 2.6) * 3., 4)) * (.65 + .5 * grain + .3 * speck);
      n = normalize(n + .22 * (vec3(fbm3(p * 22., 3), fbm3(p * 22. + 9., 3), fbm3(p * 22. + 19., 3)) - .44));
      float lit = max(dot(n, sun), 0.) * shadow(p + n * .004, sun, 5., 14.), ao = corners(p, n, .35);
      vec3 light = vec3(3.3, 1.75, .85) * lit + ao * (vec3(.4, .46, .58) * (.5 + .5 * n.y) + vec3(.5, .28, .14) * (.5 - .5 * n.y) * .5);
      light += vec3(1.2, .6, .26) * pow(1. - max(dot(n, -ray), 0.), 3.) * max(dot(ray, sun), 0.) * ao;
      c += tint * mix(stone * light, sky(ray), smoothstep(5., 30., hit.x));
      break;
    }
  }
  pixel = vec4(develop(c * .8, uv), 1);
}
