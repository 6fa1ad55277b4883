// A cup, a croissant and books.
vec2 map(vec3 p) {
  vec2 o = vec2(p.y, 1.);
  vec3 q = p;
  float R = .45 + .16 * smoothstep(.1, .75, q.y);
  o = nearer(o, vec2(max(max(abs(length(q.xz) - R) - .028, abs(q.y - .5) - .42) * .85, -1.), 2.));
  o = nearer(o, vec2(disc(q - vec3(0, .1, 0), .44, .03, .02), 2.));
  o = nearer(o, vec2(disc(q - vec3(0, .78, 0), .57, .02, .0), 3.));
  vec3 h = q - vec3(.72, .5, 0);
  h = h.xzy;
  o = nearer(o, vec2(max(ring(h, .22, .045), -(length(q.xz) - .56)), 2.));
  float s = length(q.xz);
  o = nearer(o, vec2((abs(q.y - .05 - .12 * smoothstep(.5, 1.15, s)) - .018 + max(0., s - 1.1)) * .8, 4.));
  vec3 k = p - vec3(-1.45, .0, .55);
  o = nearer(o, vec2((abs(k.y - .03 - .06 * smoothstep(.6, .95, length(k.xz))) - .015 +
                      max(0., length(k.xz) - .95)) *
                         .8,
                     5.));
  vec3 c = k - vec3(0, .22, 0);
  c.xz = turn2(.5) * c.xz;
  float a = atan(c.z + .5, c.x);
  float r = length(c.xz + vec2(0, .5));
  float w = .27 * (1. - pow(abs(a - PI * .5) / 1.25, 2.2));
  float seg = .022 * abs(sin((a - PI * .5) * 8.));
  float cr = length(vec2(r - .55, c.y)) - max(w, -.1) + seg * -1.;
  o = nearer(o, vec2(max(cr, abs(a - PI * .5) - 1.28) * .7, 6.));
  vec3 b = p - vec3(1.5, .1, -.95);
  b.xz = turn2(-.35) * b.xz;
  o = nearer(o, vec2(box(b, vec3(.75, .09, .52), .012), 7.));
  o = nearer(o, vec2(box(b - vec3(.02, 0, 0), vec3(.745, .075, .525), .0), 8.));
  vec3 b2 = b - vec3(.03, .19, .02);
  b2.xz = turn2(.2) * b2.xz;
  o = nearer(o, vec2(box(b2, vec3(.68, .08, .47), .012), 9.));
  vec3 g = b2 - vec3(0, .1, 0);
  g.x = abs(g.x) - .2;
  o = nearer(o, vec2(ring(g - vec3(0, .02, 0), .16, .014), 10.));
  o = nearer(o, vec2(rod(b2 - vec3(0, .13, 0), vec3(-.05, 0, 0), vec3(.05, 0, 0), .012), 10.));
  return o;
}

Mat look(vec3 p, vec3 n, float id) {
  if (id < 1.5) return Mat(wood(p.xz), .35, .035, 0., vec3(0));
  if (id < 2.5)
    return Mat(mix(vec3(.86, .84, .8), CUP, step(p.y, .42 + .02 * sin(atan(p.x, p.z) * 9.))), .85, .05, 0.,
               vec3(0));
  if (id < 3.5) {
    vec2 q = p.xz * 2.1;
    q = turn2(.6) * q;
    float art = 0.;
    for (int i = 0; i < 4; i++) {
      vec2 h = q - vec2(0, .25 - .26 * float(i));
      h.y -= .55 * abs(h.x);
      art = max(art, smoothstep(.035, .0, abs(length(h * vec2(.9, 1.2)) - (.46 - .09 * float(i))) - .045));
    }
    float e = smoothstep(1.15, .95, length(q));
    return Mat(mix(vec3(.3, .13, .045), vec3(.88, .72, .5), art * e) * (.9 + .2 * noise(p.xz * 30.)), .45,
               .04, .3, vec3(0));
  }
  if (id < 4.5) return Mat(vec3(.86, .84, .8), .85, .05, 0., vec3(0));
  if (id < 5.5) return Mat(CUP * .9 + .06, .8, .05, 0., vec3(0));
  if (id < 6.5)
    return Mat(mix(vec3(.5, .2, .05), vec3(.9, .58, .22), noise(p.xz * 9.) * .5 + .5 * noise3(p * 22.)) *
                   mix(.65, 1., smoothstep(.0, .4, p.y)),
               .45, .04, .25, vec3(0));
  if (id < 7.5) return Mat(vec3(.1, .22, .3), .3, .04, 0., vec3(0));
  if (id < 8.5)
    return Mat(vec3(.85, .8, .7) * (.85 + .15 * step(.5, fract(p.y * 90.))), .0, .02, 0., vec3(0));
  if (id < 9.5) return Mat(vec3(.62, .16, .1), .3, .04, 0., vec3(0));
  return Mat(vec3(.65, .45, .2), 1., .5, 0., vec3(0));
}
vec3 flames(vec3 o, vec3 d, float far) {
  return vec3(0);
}