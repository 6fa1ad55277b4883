// A birthday cake with cupcakes and a present. CANDLES says how many.
vec2 map(vec3 p) {
  vec2 o = vec2(p.y + .012 * fbm(p.xz * 1.3), 1.);
  o = nearer(o, vec2(disc(p - vec3(0, .07, 0), 1.25, .03, .03), 2.));
  o = nearer(o, vec2(disc(p - vec3(0, .13, 0), .16, .1, .02), 2.));
  vec3 q = p - vec3(0, .52, 0);
  float a = atan(q.z, q.x);
  float drip = .2 * noise(vec2(a * 5., 1.)) + .11 * sin(a * 9.) * noise(vec2(a * 3., 4.));
  o = nearer(o, vec2(disc(q, 1., .38, .07), 3.));
  float ice = disc(q - vec3(0, .3, 0), 1.035, .14 + .0 * drip, .07);
  float low = disc(q - vec3(0, .2 - drip * .45, 0), 1.03, .24 + drip * .45, .06);
  o = nearer(o, vec2(smin(ice, low, .05), 4.));
  float i;
  vec3 s = around(q - vec3(0, .49, 0), 10., .78, i);
  s.y -= .02;
  o = nearer(
      o, vec2(ellipsoid(s, vec3(.125, .15, .125)) + .006 * sin(s.x * 60.) * sin(s.y * 60.) * sin(s.z * 60.),
              5.));
  o = nearer(o, vec2(ellipsoid(s - vec3(0, .135, 0), vec3(.09, .02, .09)), 6.));
  vec3 w = around(q - vec3(0, .45, 0), 20., .96, i);
  o = nearer(o, vec2(ellipsoid(w, vec3(.09, .08, .1)), 7.));
  vec3 c = around(q - vec3(0, .7, 0), CANDLES, .42, i);
  o = nearer(o, vec2(disc(c, .032, .24, .01), 8.));
  o = nearer(o, vec2(disc(c - vec3(0, .26, 0), .005, .03, .0), 9.));
  for (int k = int(zero); k < 2; k++) {
    vec3 m = p - (k == 0 ? vec3(-1.75, 0, .55) : vec3(1.8, 0, -.25));
    o = nearer(o, vec2(disc(m - vec3(0, .14, 0), .2 + .18 * m.y, .14, .02) * .8, 10. + float(k)));
    float z = 0.;
    vec3 x = m - vec3(0, .3, 0);
    float sw = ellipsoid(x, vec3(.25, .12, .25));
    sw = smin(sw, ellipsoid(x - vec3(0, .1, 0), vec3(.17, .1, .17)), .04);
    sw = smin(sw, ellipsoid(x - vec3(0, .19, 0), vec3(.08, .09, .08)), .04);
    o = nearer(o, vec2(sw, 12. + float(k)));
    o = nearer(o, vec2(length(x - vec3(.02, .29, 0)) - .06, 5.));
  }
  vec3 g = p - vec3(-1.55, .3, -1.5);
  g.xz = turn2(.5) * g.xz;
  o = nearer(o, vec2(box(g, vec3(.42, .3, .42), .02), 14.));
  vec3 G = abs(g);
  o = nearer(o, vec2(box(g, vec3(.07, .312, .432), .01), 15.));
  o = nearer(o, vec2(box(g, vec3(.432, .312, .07), .01), 15.));
  vec3 b = g - vec3(0, .37, 0);
  b.x = abs(b.x) - .14;
  o = nearer(o, vec2(max(abs(length(b * vec3(1, 1.5, 1)) - .12) - .015, abs(b.z) - .07), 15.));
  return o;
}

Mat look(vec3 p, vec3 n, float id) {
  Mat m = Mat(linen(p.xz), .0, .02, .1, vec3(0));
  float a = atan(p.z, p.x);
  if (id < 1.5) return m;
  if (id < 2.5) return Mat(vec3(.86, .84, .8), .9, .05, 0., vec3(0));
  if (id < 3.5) {
    float l = fract(p.y * 4.6);
    return Mat(mix(vec3(.62, .36, .16), vec3(.9, .78, .6), smoothstep(.4, .5, l) * smoothstep(.98, .88, l)) *
                   (.85 + .3 * noise(vec2(a * 40., p.y * 50.))),
               .05, .02, .3, vec3(0));
  }
  if (id < 4.5) return Mat(ICING, .72, .045, .35, vec3(0));
  if (id < 5.5)
    return Mat(mix(vec3(.62, .02, .02), vec3(.85, .08, .04), n.y * .5 + .5) * (.9 + .2 * noise(p.xz * 60.)),
               .75, .05, .3, vec3(0));
  if (id < 6.5) return Mat(vec3(.12, .32, .05), .3, .03, .3, vec3(0));
  if (id < 7.5) return Mat(vec3(.95, .9, .84), .3, .03, .5, vec3(0));
  if (id < 8.5) {
    float i;
    return Mat(fract(p.y * 7. + a * .8) < .5 ? vec3(.95, .93, .9) : CANDLE, .4, .04, .5,
               vec3(1., .5, .15) * smoothstep(1.25, 1.5, p.y) * .6);
  }
  if (id < 9.5) return Mat(vec3(.03), .0, .0, 0., vec3(0));
  if (id < 11.5)
    return Mat(
        (id < 10.5 ? vec3(.75, .25, .3) : vec3(.2, .5, .5)) *
            (.75 +
             .35 *
                 step(.5, fract(atan(p.x + (id < 10.5 ? 1.75 : -1.8), p.z - (id < 10.5 ? .55 : -.25)) * 6.))),
        .1, .03, .1, vec3(0));
  if (id < 13.5) return Mat(id < 12.5 ? vec3(.96, .86, .8) : vec3(.95, .72, .76), .35, .04, .5, vec3(0));
  if (id < 14.5)
    return Mat(mod(floor((p.x + p.z) * 7.), 2.) < .5 ? vec3(.1, .5, .52) : vec3(.85, .9, .86), .35, .04, 0.,
               vec3(0));
  return Mat(vec3(.85, .12, .1), .6, .05, .2, vec3(0));
}
vec3 flames(vec3 o, vec3 d, float far) {
  vec3 s = vec3(0);
  for (int k = 0; k < int(CANDLES); k++) {
    float a = float(k) * 2. * PI / CANDLES;
    vec3 c = vec3(.42 * cos(a), 1.56, .42 * sin(a)) - o;
    float t = dot(c, d);
    if (t > far + .08) continue;
    vec3 q = c - d * t;
    q.y *= q.y < 0. ? .42 : .8;
    float r = length(q);
    s += vec3(1.6, .95, .35) * smoothstep(.04, .012, r) * 3. + vec3(1., .5, .16) * .0045 / (r * r + .008);
  }
  return s;
}