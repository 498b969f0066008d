// One candle on a wooden table, lights far behind it.
const vec3 flame = vec3(-.55, 1.62, 0);

vec2 world(vec3 p) {
  vec2 hit = vec2(p.y, 1);
  vec3 q = p - vec3(flame.x, .62, 0);
  float melt = .05 * fbm3(vec3(q.x * 3., q.z * 3., 1), 2);
  float d = drum(q, .44, .62 - melt, .05);
  d = max(d, -(length((q - vec3(0, .78, 0)) / vec3(1, .62, 1)) - .36));
  if (d < hit.x) hit = vec2(d, 2);
  d = rod(p, vec3(flame.x, 1.02, 0), flame + vec3(.012, -.22, 0), .014);
  if (d < hit.x) hit = vec2(d, 3);
  d = drum(p - vec3(flame.x, .03, 0), .74, .035, .03);
  if (d < hit.x) hit = vec2(d, 4);
  return hit;
}
vec3 behind(vec2 at) {
  vec3 c = mix(vec3(.014, .008, .007), vec3(.045, .022, .012), smoothstep(1.2, -.6, at.y));
  for (int i = 0; i < 46; i++) {
    vec2 h = hash2(vec2(i, 3)), spot = vec2(h.x * 4.4 - 2.2, .05 + pow(h.y, .8) * 1.2);
    float r = .06 + .11 * hash(vec2(i, 8)), d = length(at - spot);
    vec3 tint = mix(vec3(1., .42, .12), vec3(1., .72, .38), hash(vec2(i, 11)));
    c += tint * (.05 + .17 * pow(hash(vec2(i, 14)), 2.)) * smoothstep(r, r - .014, d) * (.62 + .5 * smoothstep(r * .5, r, d));
  }
  return c;
}
void main() {
  vec2 uv = gl_FragCoord.xy / size, at = (gl_FragCoord.xy * 2. - size) / min(size.x, size.y) - vec2(SHIFT, 0);
  vec3 eye = vec3(.1, 1.5, -5.4), ahead = normalize(vec3(.1, 1.02, 0) - eye), side = normalize(cross(vec3(0, 1, 0), ahead));
  vec3 ray = normalize(side * at.x + cross(ahead, side) * at.y + ahead * 2.3), c = behind(at);
  vec2 hit = march(eye, ray, 14.);
  if (hit.x > 0.) {
    vec3 p = eye + ray * hit.x, n = normalAt(p, .0015), to = flame - p, colour = vec3(.2);
    float far = length(to), gloss = 0.;
    to /= far;
    if (hit.y < 1.5) {
      vec2 w = p.xz * vec2(.5, 2.6);
      float ring = fbm(vec2(w.x * .7, w.y * 2. + 2.4 * fbm(w * .8, 3)), 5), plank = floor(p.z * .95 + 9.);
      colour = mix(vec3(.07, .038, .022), vec3(.27, .17, .105), ring * 1.25) * (.75 + .4 * hash(vec2(plank, 4)));
      colour *= .35 + .65 * smoothstep(.0, .018, abs(fract(p.z * .95) - .5) * -1. + .5);
      gloss = .35;
      n = normalize(n + vec3(0, 0, .12 * (ring - .45)));
    } else if (hit.y < 2.5) colour = vec3(.86, .75, .58);
    else if (hit.y < 3.5) colour = vec3(.03);
    else { colour = vec3(.32, .2, .09); gloss = 1.2; }
    float lit = max(dot(n, to), 0.), seen = hit.y < 2.5 && hit.y > 1.5 ? 1. : mix(.6, 1., shadow(p + n * .01, to, far - .1, 7.));
    vec3 warm = vec3(1., .5, .17);
    vec3 light = warm * 6.5 * pow(lit, .6) * seen / (.5 + far * far);
    c = colour * (light + vec3(.02, .016, .022) * corners(p, n, .3) * 2.);
    c += warm * gloss * 2.4 * pow(max(dot(reflect(ray, n), to), 0.), 38.) * seen / (.5 + far);
    if (hit.y > 1.5 && hit.y < 2.5) c += vec3(1., .42, .11) * 1.25 * exp(-max(1.16 - p.y, 0.) * 2.6) * (.55 + .45 * max(dot(n, -ray), 0.)); // wax lets light through
    c = mix(c, vec3(.03, .015, .009), smoothstep(5.5, 13., hit.x));
  }
  // the flame and the air around it
  vec3 f = flame - eye;
  vec2 q = vec2(dot(f, side), dot(f, cross(ahead, side))) / dot(f, ahead) * 2.3;
  vec2 d = (at - q) * vec2(1, 1) / .42;
  float y = d.y + .36, w = .155 * pow(max(y, 0.), .45) * pow(max(1.02 - y, 0.), .8) * 1.25;
  float body = smoothstep(w + .012, w - .05, abs(d.x + .02 * sin(y * 4.))) * step(0., y) * step(y, 1.02);
  vec3 fire = mix(vec3(1.1, .6, .2), vec3(1.6, 1.25, .75), smoothstep(.02, .4, y)) * 3.2;
  fire = mix(vec3(.1, .2, .7), fire, smoothstep(0., .16, y));
  c = mix(c, fire, body * (.35 + .65 * smoothstep(.0, .22, y)));
  c += vec3(1., .46, .13) * (.5 * exp(-length(d) * 2.3) + .12 * exp(-length(d) * .75));
  pixel = vec4(develop(c * 1.05, uv), 1);
}
