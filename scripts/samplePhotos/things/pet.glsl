// A cat, or for KIND 1 a puppy, on its rug.
vec3 headSpace(vec3 p) {
  p -= vec3(0, 2.02, .28);
  p.xy = turn2(TILT) * p.xy;
  p.yz = turn2(-.06) * p.yz;
  return p;
}
vec2 map(vec3 p) {
  vec2 o = vec2(p.y + .02 * noise(p.xz * 40.) * step(length(p.xz), 2.3),
                length(p.xz * vec2(1, 1.25)) < 2.25 ? 2. : 1.);
  vec3 s = vec3(abs(p.x), p.yz);
  float fur = .012 * noise3(p * vec3(26, 9, 26)) + .006 * noise3(p * 60.);
  float b = ellipsoid(p - vec3(0, .72, -.25), vec3(.72, .8, .72));
  b = smin(b, ellipsoid(p - vec3(0, 1.2, .08), vec3(.5, .62, .46)), .35);
  b = smin(b, ellipsoid(s - vec3(.5, .42, .05), vec3(.34, .42, .5)), .2);
  b = smin(b, rod(s, vec3(.22, 1.1, .3), vec3(.24, .16, .52), .15), .14);
  b = smin(b, ellipsoid(s - vec3(.25, .1, .62), vec3(.17, .12, .24)), .08);
  b = smin(b, ellipsoid(s - vec3(.58, .1, .5), vec3(.18, .11, .26)), .08);
  vec3 h = headSpace(p);
  vec3 m = vec3(abs(h.x), h.yz);
  float d;
  if (KIND < .5) {
    d = ellipsoid(h, vec3(.56, .48, .47));
    d = smin(d, ellipsoid(m - vec3(.26, -.14, .2), vec3(.26, .2, .24)), .15);
    d = smin(d, ellipsoid(m - vec3(.085, -.15, .44), vec3(.125, .09, .1)), .06);
    vec3 e = m - vec3(.32, .42, -.02);
    e.xy = turn2(-.3) * e.xy;
    float taper = clamp((e.y + .16) / .42, 0., 1.);
    float ear = max(length(vec2(e.x, (e.z + .03) * 1.9)) - .19 * (1. - taper * .93), abs(e.y - .04) - .24);
    ear = max(ear, -ellipsoid(e - vec3(0, -.02, .1), vec3(.1, .2, .08)));
    d = smin(d, ear * .7, .05);
    vec3 t = p - vec3(.75, .13, -.1);
    float ta = atan(t.z, t.x);
    b = smin(b, max(length(vec2(length(t.xz * vec2(1., .8)) - .55, t.y)) - .12, -t.x - .1), .1);
  } else {
    d = ellipsoid(h, vec3(.52, .5, .47));
    d = smin(d, ellipsoid(h - vec3(0, -.16, .42), vec3(.24, .19, .3)), .16);
    d = smin(d, ellipsoid(m - vec3(.1, -.24, .5), vec3(.14, .12, .18)), .06);
    vec3 e = m - vec3(.53, -.06, -.02);
    e.xy = turn2(-.2) * e.xy;
    d = smin(d, ellipsoid(e, vec3(.11, .37, .23)), .07);
    b = smin(b, rod(p, vec3(.5, .3, -.7), vec3(1.1, .7, -.75), .12), .12);
  }
  b = smin(b, d, .12) - fur;
  o = nearer(o, vec2(b * .8, 3.));
  vec3 eye_ = KIND < .5 ? vec3(.215, .04, .385) : vec3(.2, .04, .4);
  o = nearer(o, vec2(length(m - eye_) - (KIND < .5 ? .112 : .098), 4.));
  o = nearer(o, vec2(ellipsoid(h - (KIND < .5 ? vec3(0, -.07, .535) : vec3(0, -.06, .72)),
                               KIND < .5 ? vec3(.05, .034, .03) : vec3(.1, .07, .06)),
                     5.));
  if (KIND > .5) {
    o = nearer(o, vec2(ellipsoid(h - vec3(.02, -.43, .55), vec3(.085, .12, .03)), 6.));
  }
  vec3 c = p - vec3(0, 1.58, .16);
  c.yz = turn2(.25) * c.yz;
  o = nearer(o, vec2(ring(c, .42, .045), 7.));
  o = nearer(o, vec2(ellipsoid(c - vec3(0, -.1, .47), vec3(.08, .08, .02)), 8.));
  if (KIND < .5)
    for (int i = int(zero); i < 3; i++) {
      float k = float(i) - 1.;
      o = nearer(o, vec2(rod(m, vec3(.15, -.15 + k * .025, .5), vec3(.72, -.12 + k * .13, .38), .0035), 9.));
    }
  else
    o = nearer(o, vec2(length(p - vec3(1.25, .24, 1.)) - .24, 10.));
  return o;
}

Mat look(vec3 p, vec3 n, float id) {
  if (id < 1.5) return Mat(wood(p.xz) * .85, .4, .035, 0., vec3(0));
  if (id < 2.5) {
    float r = length(p.xz * vec2(1, 1.25));
    return Mat(mix(RUG, vec3(.85, .8, .72), step(.5, fract(r * 2.2))) * (.8 + .3 * noise(p.xz * 70.)), .0,
               .02, .4, vec3(0));
  }
  vec3 h = headSpace(p);
  vec3 m = vec3(abs(h.x), h.yz);
  if (id < 3.5) {
    float streak = noise3(p * vec3(42, 13, 42));
    vec3 c = COAT;
    if (KIND < .5) {
      float st = sin(p.y * 13. + 3. * noise(p.xy * 2.) + abs(p.x) * 3.);
      if (p.y > 1.6)
        st = sin(m.x * 17. + h.y * 3.) * smoothstep(.12, .3, h.y) +
             .6 * sin(h.y * 26.) * smoothstep(.3, .45, m.x);
      c = mix(c, c * .48, smoothstep(.15, .7, st));
    }
    float white = smoothstep(.05, -.1, length((h - vec3(0, -.2, .42)) * vec3(1., 1.3, 1)) - .26) +
                  smoothstep(.1, -.12, length((p - vec3(0, 1.12, .5)) * vec3(1, .62, 1)) - .34) +
                  smoothstep(.3, .16, p.y) * step(.3, p.z);
    c = mix(c, vec3(.9, .86, .8), clamp(white, 0., 1.) * WHITE);
    vec3 e = m - vec3(.34, .42, -.02);
    if (KIND < .5 && length(e.xy * vec2(1.6, .8)) < .15 && n.z > .2 && h.y > .36) c = vec3(.8, .45, .4);
    if (KIND > .5 && m.x > .43 && p.y > 1.5) c *= .72;
    return Mat(c * (.7 + .5 * streak), .08, .025, .55, vec3(0));
  }
  if (id < 4.5) {
    vec3 e = m - (KIND < .5 ? vec3(.215, .04, .385) : vec3(.2, .04, .4));
    vec2 q = e.xy + vec2(.012, 0);
    float r = length(q);
    if (KIND < .5) {
      vec3 c = mix(vec3(.75, .62, .1), vec3(.25, .5, .12), smoothstep(.02, .08, r));
      c = mix(c, vec3(.01), smoothstep(.035, .026, abs(q.x) * (1. + abs(q.y) * 4.)) * step(abs(q.y), .075));
      c = mix(c, vec3(.02), smoothstep(.078, .088, r));
      return Mat(c, 1., .06, 0., c * .12);
    }
    return Mat(mix(vec3(.015, .01, .008), vec3(.14, .06, .02), smoothstep(.035, .06, r)), 1., .07, 0.,
               vec3(0));
  }
  if (id < 5.5) return Mat(KIND < .5 ? vec3(.75, .36, .34) : vec3(.03, .025, .025), .75, .05, .2, vec3(0));
  if (id < 6.5) return Mat(vec3(.85, .32, .35), .6, .05, .4, vec3(0));
  if (id < 7.5) return Mat(COLLAR, .45, .04, .1, vec3(0));
  if (id < 8.5) return Mat(vec3(.85, .62, .22), 1., .5, 0., vec3(0));
  if (id < 9.5) return Mat(vec3(.95), .3, .04, .5, vec3(.15));
  return Mat(
      mix(vec3(.75, .85, .1), vec3(.95), smoothstep(.03, .0, abs(p.y - .24 + .12 * sin(p.x * 9.)) - .015)),
      .05, .02, .3, vec3(0));
}
vec3 flames(vec3 o, vec3 d, float far) {
  return vec3(0);
}