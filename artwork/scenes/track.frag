// The lanes of a running track before anyone else is there.
const vec3 sun = normalize(vec3(.1, .1, 1));

vec3 sky(vec3 ray) {
  float up = max(ray.y, 0.), near = max(dot(ray, sun), 0.);
  vec3 c = mix(vec3(1.05, .55, .26), vec3(.2, .3, .5), smoothstep(0., .5, up));
  c += vec3(1.4, .72, .28) * (pow(near, 9.) * .5 + pow(near, 120.)) + vec3(8, 5, 2.5) * smoothstep(.9991, .9995, near);
  float cloud = smoothstep(.45, .8, fbm(ray.xz / (up + .1) * vec2(.5, 1.3) + 5., 6)) * smoothstep(.02, .15, up);
  return mix(c, c * .6 + vec3(1.2, .6, .35) * (.2 + pow(near, 5.)), cloud * .7);
}
void main() {
  vec2 uv = gl_FragCoord.xy / size, at = (gl_FragCoord.xy * 2. - size) / min(size.x, size.y);
  vec3 ray = normalize(vec3(at.x + .05, at.y - .1, 1.25)), c;
  float lens = .35;
  if (ray.y > 0.) {
    c = sky(ray);
    // trees and floodlights, out of focus
    float top = .045 + .05 * fbm(vec2(ray.x / ray.z * 7., 1), 5), h = ray.y / ray.z;
    c = mix(c, mix(vec3(.06, .05, .045), vec3(.5, .28, .13), pow(max(dot(ray, sun), 0.), 30.)), smoothstep(top + .012, top - .012, h));
    for (int i = 0; i < 4; i++) {
      float x = ray.x / ray.z + .78 - .52 * float(i), mast = .2 - .0 * float(i);
      float on = smoothstep(.007, .003, abs(x)) * smoothstep(mast + .004, mast - .004, h) + smoothstep(.042, .036, abs(x)) * smoothstep(.02, .015, abs(h - mast));
      c = mix(c, vec3(.07, .055, .05), clamp(on, 0., 1.) * .9);
    }
  } else {
    float t = .62 / -ray.y;
    vec2 p = ray.xz * t;
    float bend = p.x - .0009 * p.y * p.y + .25, lane = bend / 1.22 + .5, soft = .012 + .0016 * t;
    float grain = fbm(p * 38., 4), speck = noise(p * 150.);
    float detail = exp(-t * .16);
    vec3 rubber = vec3(.42, .12, .07) * mix(.8, .45 + .55 * grain + .45 * speck, detail) * (.85 + .3 * fbm(p * vec2(2.5, .35), 4));
    float line = smoothstep(.028 + soft, .028, abs(fract(lane) - .5) * -1. + .5);
    bool inside = lane > -2.5 && lane < 4.5;
    line *= step(-2.5 - .04, lane) * step(lane, 4.5 + .04);
    float across = smoothstep(.035 + soft, .035, abs(p.y - 3.15)) * float(inside);
    float white = max(line, across) * (.72 + .28 * smoothstep(.25, .5, fbm(p * 22., 4)));
    vec3 colour = mix(rubber, vec3(.8, .78, .72), white);
    if (!inside) colour = mix(vec3(.05, .1, .02), vec3(.16, .22, .05), fbm(p * vec2(20., 9.), 4)) * (.8 + .4 * step(.5, fract(p.y * .12)));
    vec3 n = normalize(vec3(.1 * (grain - .45) * detail, 1, .3 * (speck - .5) * detail));
    float f = pow(1. - max(dot(n, -ray), 0.), 5.);
    c = colour * (vec3(1.5, .85, .45) * (.25 + max(dot(n, sun), 0.) * 2.6) + vec3(.28, .34, .46));
    vec3 back = reflect(ray, n);
    back.y = abs(back.y) + .01;
    c += sky(normalize(back)) * f * .42 * (inside ? 1. : .3);
    c = mix(c, vec3(1., .58, .3), 1. - exp(-t * .009));
  }
  vec2 from = at - vec2(.06, .23);
  c += vec3(1., .55, .2) * (.22 * exp(-length(from) * 2.2));
  pixel = vec4(develop(c * .72, uv), 1);
}
