// For scenes of solid things: marching, normals, soft shadows. A scene brings `vec2 world(vec3 p)`: distance and material.
vec2 world(vec3 p);

float hash3(vec3 p) { return hash(p.xy + vec2(p.z * 57., p.z * 113.)); }
float noise3(vec3 p) {
  float z = floor(p.z), f = smoothstep(0., 1., p.z - z);
  return mix(noise(p.xy + z * vec2(37, 17)), noise(p.xy + (z + 1.) * vec2(37, 17)), f);
}
float fbm3(vec3 p, int octaves) {
  float sum = 0., part = .5;
  for (int i = 0; i < octaves; i++) { sum += part * noise3(p); p = p.yzx * 2.03 + 11.; part *= .5; }
  return sum;
}
float join(float a, float b, float k) {
  float h = max(k - abs(a - b), 0.) / k;
  return min(a, b) - h * h * k * .25;
}
float box(vec3 p, vec3 half_, float r) {
  vec3 q = abs(p) - half_ + r;
  return length(max(q, 0.)) + min(max(q.x, max(q.y, q.z)), 0.) - r;
}
float rod(vec3 p, vec3 a, vec3 b, float r) {
  vec3 u = p - a, v = b - a;
  return length(u - v * clamp(dot(u, v) / dot(v, v), 0., 1.)) - r;
}
float drum(vec3 p, float r, float h, float edge) {
  vec2 d = vec2(length(p.xz) - r, abs(p.y) - h) + edge;
  return min(max(d.x, d.y), 0.) + length(max(d, 0.)) - edge;
}

vec2 march(vec3 eye, vec3 ray, float far) {
  float t = .01;
  for (int i = 0; i < 220; i++) {
    vec2 d = world(eye + ray * t);
    if (d.x < .0004 * (1. + t)) return vec2(t, d.y);
    t += d.x * .8;
    if (t > far) break;
  }
  return vec2(-1);
}
vec3 normalAt(vec3 p, float e) {
  vec2 k = vec2(1, -1);
  return normalize(k.xyy * world(p + k.xyy * e).x + k.yyx * world(p + k.yyx * e).x + k.yxy * world(p + k.yxy * e).x + k.xxx * world(p + k.xxx * e).x);
}
float shadow(vec3 p, vec3 to, float far, float hard) {
  float light = 1.;
  for (float t = .02; t < far;) {
    float d = world(p + to * t).x;
    light = min(light, hard * d / t);
    if (light < .002) return 0.;
    t += clamp(d, .012, far * .06);
  }
  return light * light * (3. - 2. * light);
}
float corners(vec3 p, vec3 n, float reach) {
  float sum = 0., part = 1.;
  for (int i = 1; i <= 5; i++) {
    float d = reach * float(i) / 5.;
    sum += (d - world(p + n * d).x) * part;
    part *= .75;
  }
  return clamp(1. - 1.6 * sum / reach / 1.9, 0., 1.);
}
