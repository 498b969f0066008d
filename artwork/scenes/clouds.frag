// Above the clouds, early.
const vec3 sun = normalize(vec3(.2, .12, 1));

float cell3(vec3 p) {
  vec3 i = floor(p), f = p - i;
  f = f * f * (3. - 2. * f);
  float a = mix(mix(hash(i.xz + i.y * 131.), hash(i.xz + vec2(1, 0) + i.y * 131.), f.x), mix(hash(i.xz + vec2(0, 1) + i.y * 131.), hash(i.xz + 1. + i.y * 131.), f.x), f.z);
  i.y += 1.;
  float b = mix(mix(hash(i.xz + i.y * 131.), hash(i.xz + vec2(1, 0) + i.y * 131.), f.x), mix(hash(i.xz + vec2(0, 1) + i.y * 131.), hash(i.xz + 1. + i.y * 131.), f.x), f.z);
  return mix(a, b, f.y);
}
float density(vec3 p, int octaves) {
  float base = 1.5 * noise(p.xz * .12) + .9 * noise(p.xz * .31 + 7.), sum = 0., part = .5;
  vec3 q = p * .62;
  for (int i = 0; i < octaves; i++) { sum += part * cell3(q); q = q.zyx * 2.07 + vec3(3.1, 1.7, 5.3); part *= .5; }
  return base - 1.15 - p.y + 2.1 * (sum - .5);
}
vec3 sky(vec3 ray) {
  float up = max(ray.y, 0.), near = max(dot(ray, sun), 0.);
  vec3 c = mix(vec3(1.1, .6, .32), vec3(.3, .4, .62), smoothstep(0., .28, up));
  c = mix(c, vec3(.06, .13, .32), smoothstep(.15, .85, up));
  return c + vec3(1.5, .8, .35) * (pow(near, 10.) * .45 + pow(near, 110.)) + vec3(9, 6, 3) * smoothstep(.9991, .9995, near);
}
void main() {
  vec2 uv = gl_FragCoord.xy / size, at = (gl_FragCoord.xy * 2. - size) / min(size.x, size.y);
  vec3 eye = vec3(6, 2.7, 0), ray = normalize(vec3(at.x, at.y - .2, 1.7)), back = sky(ray), sum = vec3(0);
  float through = 1., near = max(dot(ray, sun), 0.), t = max(0., (1.9 - eye.y) / min(ray.y, -.001));
  if (ray.y > .25) t = 1e3;
  t = min(t, ray.y >= 0. ? 1e3 : 1e3) + .15 * hash(gl_FragCoord.xy);
  for (int i = 0; i < 170 && t < 95.; i++) {
    vec3 p = eye + ray * t;
    if (p.y < -3.) break;
    float d = density(p, t < 25. ? 5 : 4);
    if (d > 0.) {
      float lit = exp(-max(density(p + sun * .4, 4), 0.) * 1.9 - max(density(p + sun * 1.3, 3), 0.) * 1.2);
      vec3 c = vec3(.16, .19, .31) * (.5 + .5 * smoothstep(-1.2, 1., p.y)) + vec3(1.7, .92, .48) * lit * (.5 + 1.1 * pow(near, 5.));
      c = mix(c, sky(vec3(ray.x, .01, ray.z)) * .95, 1. - exp(-pow(t * .021, 1.6)));
      float a = 1. - exp(-d * (.11 + .035 * t) * 3.6);
      sum += through * a * c;
      through *= 1. - a;
      if (through < .01) break;
    }
    t += max(.07, .022 * t) + max(-d, 0.) * .28;
  }
  pixel = vec4(develop((sum + through * back) * .56, uv), 1);
}
