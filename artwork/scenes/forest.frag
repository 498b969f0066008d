// A path between tall trees, morning mist and slanting light.
const vec3 sun = normalize(vec3(.34, .42, 1.));

float way(float z) { return .9 * sin(z * .16) + .5 * sin(z * .07 + 1.); }
float ground(vec2 p) { return .5 * fbm(p * .35, 4) + .07 * fbm(p * 3., 3) - .18 * smoothstep(1.5, .3, abs(p.x - way(p.y))); }

// the nearest trunk: its distance, a number of its own
vec2 trunks(vec3 p) {
  vec2 cell = floor(p.xz / 2.6), hit = vec2(1e3, 0);
  for (int i = -1; i <= 1; i++) for (int j = -1; j <= 1; j++) {
    vec2 id = cell + vec2(i, j), h = hash2(id), at = (id + .2 + .6 * h) * 2.6;
    float clear_ = abs(at.x - way(at.y));
    if (clear_ < 1.45 || hash(id + 31.) < .12) continue;
    vec2 lean = (hash2(id + 7.) - .5) * .09;
    float r = (.13 + .2 * h.x * h.y) * (1. + .9 * exp(-max(p.y, 0.) * 2.2)) * (1. - .035 * p.y);
    float d = length(p.xz - at - lean * p.y) - r;
    if (d < hit.x) hit = vec2(d, h.x + h.y * 7.);
  }
  return hit;
}
float leaves(vec2 p, float s) { return smoothstep(.43, .62, fbm(p * s, 6)); }

void main() {
  vec2 uv = gl_FragCoord.xy / size, at = (gl_FragCoord.xy * 2. - size) / min(size.x, size.y) - vec2(SHIFT, 0);
  vec3 eye = vec3(way(0.), 1.75, 0), ahead = normalize(vec3(way(9.) * .8 - eye.x, 2.35 - eye.y, 9)), side = normalize(cross(vec3(0, 1, 0), ahead));
  vec3 ray = normalize(side * at.x + cross(ahead, side) * at.y + ahead * 1.5), c;
  float near = max(dot(ray, sun), 0.), t = .1, far = 62.;
  vec3 mist = mix(vec3(.22, .3, .24), vec3(1.25, .98, .56), pow(near, 5.)) + vec3(.7, .5, .25) * pow(near, 40.);
  int kind = 0;
  vec2 trunk;
  for (int i = 0; i < 260; i++) {
    vec3 p = eye + ray * t;
    float g = (p.y - ground(p.xz)) * .55;
    trunk = trunks(p);
    if (g < .001 * t) { kind = 1; break; }
    if (trunk.x < .001 * t) { kind = 2; break; }
    t += min(min(g, trunk.x * .8), .9);
    if (t > far) break;
  }
  vec3 p = eye + ray * t;
  c = mist;
  if (kind == 1) {
    vec2 e = vec2(.02, 0);
    vec3 n = normalize(vec3(ground(p.xz - e) - ground(p.xz + e), 2. * e.x, ground(p.xz - e.yx) - ground(p.xz + e.yx)));
    float path = smoothstep(1.25, .5, abs(p.x - way(p.z)) + .5 * (fbm(p.xz * 2.5, 4) - .5)), bits = fbm(p.xz * 17., 5);
    vec3 colour = mix(mix(vec3(.035, .075, .015), vec3(.16, .2, .04), bits), mix(vec3(.1, .065, .035), vec3(.3, .2, .11), bits), path);
    colour = mix(colour, vec3(.42, .2, .05), smoothstep(.66, .74, noise(p.xz * 24.)) * .7);
    // light reaches the ground in patches
    float patch_ = smoothstep(.45, .62, fbm((p.xz - sun.xz * 2.) * vec2(.75, .3) + 4., 4));
    c = colour * (vec3(3.2, 2.3, 1.1) * max(dot(n, sun), 0.) * patch_ + vec3(.3, .4, .3));
  } else if (kind == 2) {
    vec2 e = vec2(.01, 0);
    vec3 n = normalize(vec3(trunks(p + e.xyy).x - trunks(p - e.xyy).x, .02, trunks(p + e.yyx).x - trunks(p - e.yyx).x));
    float turnAt = atan(n.x, n.z) * 3. + trunk.y * 9., bark = fbm(vec2(turnAt * 2.2, p.y * 1.1), 6);
    bark *= .5 + smoothstep(.3, .6, noise(vec2(turnAt * 4. + .6 * noise(vec2(p.y * 2., 1)), p.y * 1.3)));
    vec3 colour = mix(vec3(.035, .028, .022), vec3(.24, .185, .13), bark);
    colour = mix(colour, vec3(.1, .15, .03), smoothstep(.5, .7, fbm(vec2(turnAt, p.y * 1.4) + 5., 4)) * smoothstep(3.5, .2, p.y));
    float rim = pow(1. - abs(dot(n, ray)), 2.2);
    c = colour * (vec3(2.6, 1.8, .85) * max(dot(n, sun), 0.) + vec3(.32, .4, .32)) + vec3(1., .68, .3) * rim * near * .32;
  }
  c = mix(c, mist, 1. - exp(-pow(t * .043, 1.35)));
  // leaves: far ones light, near ones dark
  for (int i = 0; i < 4; i++) {
    float k = float(i) / 3., low = .5 + .2 * k - .3 * abs(at.x) * k + .5 * (fbm(vec2(at.x * 1.8 + float(i) * 5., 2), 4) - .5);
    float on = leaves(at + vec2(float(i) * 3.3, 0), 3.4 - 1.1 * k) * smoothstep(low, low + .3, at.y);
    vec3 leaf = mix(mist * vec3(.72, .82, .42), vec3(.025, .05, .012), .25 + .7 * k);
    leaf += vec3(.5, .46, .08) * pow(near, 4.) * (1. - k) * leaves(at * 3. + 9., 4.);
    c = mix(c, leaf, on * (.55 + .45 * k));
  }
  // beams between the trees
  vec3 s = vec3(dot(sun, side), dot(sun, cross(ahead, side)), dot(sun, ahead));
  vec2 from = s.xy / s.z * 1.5, way_ = at - from;
  float a = atan(way_.x, way_.y), beam = smoothstep(.42, .8, fbm(vec2(a * 6.5, 1.), 3)) * exp(-length(way_) * .62) * smoothstep(.1, .7, length(way_));
  c += vec3(1.1, .82, .42) * (.42 * beam + .3 * exp(-length(way_) * 2.2));
  pixel = vec4(develop(c * .72, uv), 1);
}
