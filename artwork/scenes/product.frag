// One thing of the shop in a dark studio. ITEM: 1 journal, 2 cup, 3 bottle, 4 candle, 5 cards, 6 mat. TURN: where we stand.
#ifndef TURN
#define TURN -.42
#endif
#ifndef NEAR
#define NEAR 1.
#endif
const vec3 key = normalize(vec3(-.75, .95, -.65)), rim = normalize(vec3(.9, .35, .75));

// the programme's rising sun
float emblem(vec2 p) {
  float r = length(p), a = atan(p.x, p.y);
  float disc = smoothstep(.012, -.004, r - .17) * step(0., p.y);
  float ray = smoothstep(.09, .05, abs(fract(a / .449 + .5) - .5)) * smoothstep(.012, -.004, abs(r - .29) - .07) * step(-.02, p.y);
  float line = smoothstep(.009, .002, abs(p.y + .035)) * step(abs(p.x), .36);
  return max(max(disc, ray), line);
}
float hollow(vec3 p, float r, float h) { return max(drum(p, r, h, .04), -drum(p - vec3(0, .08, 0), r - .05, h, .03)); }

vec2 world(vec3 p) {
  vec2 hit = vec2(p.y, 1);
  float d = 9., e = 9., f = 9.;
#if ITEM == 1
  vec3 q = p - vec3(0, 1.02, 0);
  d = min(box(q - vec3(0, 0, .125), vec3(.74, 1.02, .022), .02), box(q + vec3(0, 0, .125), vec3(.74, 1.02, .022), .02));
  d = min(d, box(q + vec3(.735, 0, 0), vec3(.022, 1.02, .147), .02));
  e = box(q - vec3(-.01, 0, 0), vec3(.71, .985, .11), .004);
  f = min(box(q - vec3(.5, 0, 0), vec3(.028, 1.026, .154), .006), box(q - vec3(-.28, -1.0, -.02), vec3(.018, .03, .004), .002));
#elif ITEM == 2
  vec3 q = p - vec3(0, .62, 0);
  d = hollow(q, .58, .6);
  vec3 h = q - vec3(.66, .0, 0);
  d = join(d, max(length(vec2(length(h.xy / vec2(1, 1.25)) - .25, h.z)) - .062, -(length(q.xz) - .55)), .06);
  e = drum(q - vec3(0, .4, 0), .54, .02, .005);
  f = max(abs(length(q.xz) - .555) - .03, abs(q.y - .592) - .014);
#elif ITEM == 3
  vec3 q = p - vec3(0, 1., 0);
  d = join(drum(q, .42, .86, .1), drum(q - vec3(0, .88, 0), .27, .14, .04), .16);
  e = drum(q - vec3(0, 1.17, 0), .3, .15, .04);
  f = length(vec2(length((q - vec3(0, 1.38, 0)).xy) - .13, q.z)) - .026;
  e = min(e, max(f, 1.2 - q.y));
  f = 9.;
#elif ITEM == 4
  vec3 q = p - vec3(0, .62, 0);
  d = hollow(q, .66, .6);
  e = drum(q - vec3(0, .3, 0), .6, .12, .02);
  f = rod(q, vec3(0, .4, 0), vec3(.012, .56, 0), .014);
#elif ITEM == 5
  vec3 q = p - vec3(-.28, .82, .1);
  d = box(q, vec3(.56, .8, .2), .02);
  vec3 c = p - vec3(.62, .5, -.28);
  c.xy = mat2(.93, -.37, .37, .93) * c.xy; c.yz = mat2(.96, .28, -.28, .96) * c.yz;
  e = box(c, vec3(.36, .52, .008), .006);
  c = p - vec3(.3, .5, -.4);
  c.xy = mat2(.99, .12, -.12, .99) * c.xy; c.yz = mat2(.95, .31, -.31, .95) * c.yz;
  e = min(e, box(c, vec3(.36, .52, .008), .006));
#else
  vec3 q = p - vec3(0, .47, 0);
  float r = length(q.yz), spiral = r - .075 * atan(q.y, q.z) / 6.2832;
  d = max(r - .47, abs(q.x) - 1.15 + .012 * smoothstep(.3, .5, abs(fract(spiral / .075) - .5)) * 3.);
  f = min(max(abs(r - .48) - .014, abs(abs(q.x) - .62) - .045), 9.);
#endif
  if (d < hit.x) hit = vec2(d, 2);
  if (e < hit.x) hit = vec2(e, 3);
  if (f < hit.x) hit = vec2(f, 4);
  return hit;
}
vec3 backdrop(vec2 at) { return mix(vec3(.105, .082, .055), vec3(.016, .014, .014), smoothstep(.1, 1.5, length(at - vec2(.1, .15)))); }

void main() {
  vec2 uv = gl_FragCoord.xy / size, at = (gl_FragCoord.xy * 2. - size) / min(size.x, size.y);
  float high = ITEM == 3 ? 1.22 : ITEM == 1 ? .98 : ITEM == 5 ? .78 : ITEM == 6 ? .5 : .62, far_ = (ITEM == 3 || ITEM == 1 ? 7.4 : 6.) * NEAR;
  vec3 to = vec3(0, high, 0), eye = to + far_ * normalize(vec3(sin(TURN), .3, -cos(TURN)));
  vec3 ahead = normalize(to - eye), side = normalize(cross(vec3(0, 1, 0), ahead));
  vec3 ray = normalize(side * at.x + cross(ahead, side) * at.y + ahead * 4.1), c = backdrop(at);
  vec2 hit = march(eye, ray, 30.);
  if (hit.x > 0.) {
    vec3 p = eye + ray * hit.x, n = normalAt(p, .0012), colour = vec3(.05), gold = vec3(.72, .44, .14);
    float gloss = .25, sharp = 30., mark = 0., metal = 0.;
    if (hit.y < 1.5) { colour = vec3(.055, .045, .036); gloss = .05; }
#if ITEM == 1
    else if (hit.y < 2.5) { colour = vec3(.02, .07, .062) * (.8 + .5 * fbm3(p * 38., 3)); mark = emblem((p.xy - vec2(-.1, 1.12)) * 1.05) * step(p.z, -.1); n = normalize(n + .05 * (fbm3(p * 60., 2) - .5)); }
    else if (hit.y < 3.5) { colour = vec3(.8, .73, .6) * (.75 + .25 * sin(p.z * 520.)); gloss = .02; }
    else { colour = gold * .8; gloss = .5; }
#elif ITEM == 2
    else if (hit.y < 2.5) { colour = vec3(.72, .68, .6) * (1. - .25 * smoothstep(.55, .75, fbm3(p * 70., 2))); mark = emblem(vec2((atan(p.x, -p.z) + .26) * .58, p.y - .58) * 1.15) * step(.5, length(p.xz)); gloss = .5; sharp = 70.; }
    else if (hit.y < 3.5) { colour = vec3(.12, .045, .015); gloss = .8; }
    else metal = 1.;
#elif ITEM == 3
    else if (hit.y < 2.5) { colour = vec3(.022, .022, .026); mark = emblem(vec2((atan(p.x, -p.z) + .3) * .42, p.y - .95) * 1.2); gloss = .35; sharp = 22.; }
    else metal = 1.;
#elif ITEM == 4
    else if (hit.y < 2.5) {
      float a = atan(p.x, -p.z) + .3, label = step(abs(a), .62) * step(abs(p.y - .58), .32) * step(.5, length(p.xz));
      colour = mix(vec3(.1, .03, .006), vec3(.8, .74, .62), label); gloss = mix(1., .05, label); sharp = 120.;
      mark = emblem(vec2(a * .66, p.y - .54) * 1.5) * label;
      colour += (1. - label) * vec3(.4, .12, .02) * smoothstep(.3, 1.2, p.y);
    }
    else if (hit.y < 3.5) colour = vec3(1.5, 1.1, .66);
    else { colour = vec3(.02); gloss = 0.; }
#elif ITEM == 5
    else if (hit.y < 2.5) { colour = vec3(.16, .018, .03); mark = emblem((p.xy - vec2(-.28, .92)) * 1.15) * step(p.z, -.09); mark = max(mark, step(p.z, -.09) * smoothstep(.012, .004, abs(max(abs(p.x + .28) - .48, abs(p.y - .82) - .72)))); }
    else { colour = vec3(.76, .7, .6); gloss = .1; }
#else
    else if (hit.y < 2.5) { float r = length(p.yz - vec2(.47, 0)), s = r - .075 * atan(p.y - .47, p.z) / 6.2832; colour = vec3(.13, .2, .16) * (.85 + .3 * fbm3(p * 60., 2)) * (abs(p.x) > 1.1 ? .45 + .55 * smoothstep(.05, .2, abs(fract(s / .075) - .5)) : 1.); gloss = .05; }
    else { colour = gold * .7; gloss = .3; }
#endif
    metal = max(metal, mark);
    colour = mix(colour, gold, metal);
    float lit = max(dot(n, key), 0.) * shadow(p + n * .006, key, 6., 5.), edge = max(dot(n, rim), 0.) * shadow(p + n * .006, rim, 5., 8.);
    float ao = corners(p, n, .4), grazing = pow(1. - max(dot(n, -ray), 0.), 4.);
    vec3 mirror = reflect(ray, n), studio = vec3(1., .86, .66) * (smoothstep(.55, .95, dot(mirror, key)) * 1.9 + smoothstep(.7, .98, dot(mirror, rim)) + .12 * max(mirror.y, 0.));
    vec3 light = colour * (vec3(2.9, 2.55, 2.1) * lit + vec3(1.5, .95, .45) * edge + vec3(.3, .29, .32) * ao);
    light += gloss * (.12 + grazing) * studio * ao + metal * gold * studio * 1.1 + gloss * vec3(1., .85, .65) * .5 * pow(max(dot(mirror, key), 0.), sharp) * lit;
    if (hit.y < 1.5) light = mix(light * vec3(1.1, 1., .9), backdrop(at), smoothstep(1.2, 6.5, length(p.xz)));
    c = light;
#if ITEM == 4
    if (hit.y > 3.5) c += vec3(1., .5, .1) * smoothstep(1.08, 1.18, p.y);
#endif
  }
#if ITEM == 4
  vec3 f = vec3(.012, 1.27, 0) - eye;
  vec2 d = (at - vec2(dot(f, side), dot(f, cross(ahead, side))) / dot(f, ahead) * 4.1) / .13;
  float y = d.y * .5 + .5, w = .34 * pow(max(y, 0.), .5) * pow(max(1. - y, 0.), .8) * 1.6;
  c += vec3(1.5, .9, .4) * 2. * smoothstep(w + .03, w - .12, abs(d.x)) * step(0., y) * step(y, 1.) + vec3(1., .45, .12) * .55 * exp(-length(d) * .8);
#endif
  pixel = vec4(develop(c * .62, uv), 1);
}
