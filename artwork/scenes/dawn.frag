// Behind the first screens: dark ridges, one after the other, and gold light that rises between them.
// Drawn without grain, so that it stays a small file.
float ridge(float x, float seed) {
  float sum = 0., part = 1.;
  x += seed * 37.;
  for (int i = 0; i < 8; i++) {
    float n = 1. - abs(2. * noise(vec2(x, seed + float(i))) - 1.);
    sum += part * n * n;
    x = x * 2.07 + .4;
    part *= .45;
  }
  return sum;
}

void main() {
  vec2 uv = gl_FragCoord.xy / size, p = vec2((uv.x - .5) * size.x / size.y, uv.y);
  vec2 light = vec2(.05, .43);
  float d = length((p - light) * vec2(.9, 1.2));
  vec3 gold = vec3(1., .6, .2);
  vec3 c = gold * (1.2 * exp(-d * 12.) + .17 * exp(-d * 5.2)) + vec3(.006, .0065, .011) * smoothstep(.4, 1., uv.y);
  float angle = atan(p.x - light.x, p.y - light.y);
  c += gold * .035 * exp(-d * 4.) * smoothstep(.3, .9, noise(vec2(angle * 5. + 1.3, 3.))) * smoothstep(.0, .25, d);
  vec2 cell = floor(p * 70.), at = fract(p * 70.) - .5 - (hash2(cell) - .5) * .7;
  c += vec3(1., .85, .6) * step(.94, hash(cell + 9.)) * smoothstep(.1 * hash(cell + 4.), 0., length(at)) * smoothstep(.5, .9, uv.y) * .5;
  for (int i = 0; i < 5; i++) {
    float k = float(i) / 4.;
    float top = .39 - .085 * float(i) + (.075 + .03 * k) * (ridge(p.x * (3.1 - k * 1.2) + .35, float(i) + 5.) - .55);
    float near = exp(-length((p - light) * vec2(1.25, .8)) * 5.2), base = .395 - .085 * float(i);
    vec3 land = gold * near * (1. - .85 * k) * (.06 + .42 * smoothstep(base + .05, base - .085, p.y)) + vec3(.0022, .002, .0019);
    c = mix(c, land, smoothstep(0., .0011, top - p.y));
  }
  c = pow(clamp(1. - exp(-c * 2.), 0., 1.), vec3(.58));
  pixel = vec4(c, 1);
}
