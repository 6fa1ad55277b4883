// A bowl of oranges, lemons and apples.
vec2 map(vec3 p) {
  vec2 o = vec2(p.y, 1.);
  vec3 q = p - vec3(0, .62, 0);
  float b = max(abs(length(q * vec3(1, 1.25, 1)) - 1.05) - .03, q.y - .02) * .8;
  o = nearer(o, vec2(b, 2.));
  o = nearer(o, vec2(disc(p - vec3(0, .03, 0), .42, .04, .02), 2.));
  vec3 c[9] = vec3[9](vec3(.42, .62, .3), vec3(-.4, .6, .38), vec3(0, .62, -.45), vec3(.02, .98, .12),
                      vec3(-.62, .68, -.2), vec3(.62, .72, -.28), vec3(1.65, .33, .5), vec3(-1.55, .3, .75),
                      vec3(-1.2, .25, 1.35));
  for (int i = int(zero); i < 9; i++) {
    vec3 x = p - c[i];
    float r = .36;
    float f;
    if (i == 0 || i == 2 || i == 3 || i == 6) {
      f = length(x * vec3(1, 1.04, 1)) - .35 + .004 * noise(vec2(atan(x.x, x.z) * 40., x.y * 60.));
      o = nearer(o, vec2(f, 10.));
    } else if (i == 1 || i == 5 || i == 8) {
      x.xy = turn2(.5 + float(i)) * x.xy;
      x.xz = turn2(float(i)) * x.xz;
      f = smin(ellipsoid(x, vec3(.36, .25, .25)), ellipsoid(x - vec3(.34, 0, 0), vec3(.1, .08, .08)), .12);
      o = nearer(o, vec2(f, 11.));
    } else {
      f = length(x - vec3(0, .0, 0)) - .33;
      float h = length(x.xz);
      f = length(vec3(x.x, x.y * 1.06 - .09 * exp(-h * h * 30.) * sign(x.y) * -1., x.z)) - .33;
      o = nearer(o, vec2(f * .85, 12.));
      o = nearer(o, vec2(rod(x, vec3(0, .22, 0), vec3(.05, .42, .02), .014), 13.));
    }
  }
  vec3 l = p - vec3(.3, 1.3, .05);
  l.xy = turn2(.6) * l.xy;
  o = nearer(o, vec2(max(ellipsoid(l, vec3(.22, .5, .09)), abs(l.y + .25 * l.x * l.x) - .008) * .6, 14.));
  vec3 k = p - vec3(1.75, .02, 1.45);
  k.xz = turn2(.7) * k.xz;
  o = nearer(o, vec2(box(k, vec3(.55, .01, .07), .005), 15.));
  o = nearer(o, vec2(box(k - vec3(.75, .02, 0), vec3(.25, .03, .06), .02), 16.));
  return o;
}

Mat look(vec3 p, vec3 n, float id) {
  if (id < 1.5) return Mat(wood(p.zx), .35, .035, 0., vec3(0));
  if (id < 2.5) return Mat(vec3(.08, .2, .26) * (.9 + .3 * noise(p.xz * 5.)), .85, .05, 0., vec3(0));
  if (id < 10.5)
    return Mat(vec3(.93, .33, .02) * (.92 + .16 * noise(vec2(atan(n.x, n.z) * 30., n.y * 40.))), .6, .045,
               .25, vec3(0));
  if (id < 11.5) return Mat(vec3(.95, .72, .05) * (.94 + .1 * noise(p.xy * 50.)), .6, .045, .3, vec3(0));
  if (id < 12.5)
    return Mat(mix(vec3(.6, .03, .02), vec3(.78, .5, .08),
                   smoothstep(.45, .75, fbm(vec2(atan(n.x, n.z) * 2. + p.x, n.y * 1.5)) + .25 * n.y)) *
                   (.95 + .1 * noise(p.xy * 30.)),
               .8, .05, .12, vec3(0));
  if (id < 13.5) return Mat(vec3(.12, .07, .03), .1, .02, 0., vec3(0));
  if (id < 14.5) return Mat(vec3(.08, .26, .05), .5, .04, .4, vec3(0));
  if (id < 15.5) return Mat(vec3(.5), 1., .6, 0., vec3(0));
  return Mat(vec3(.1, .05, .03), .5, .04, 0., vec3(0));
}
vec3 flames(vec3 o, vec3 d, float far) {
  return vec3(0);
}