// A bunch of tulips in a vase.
float tulip(vec3 p, float k) {
  float a = atan(p.z, p.x);
  float h = clamp((p.y + .3) / .62, 0., 1.);
  float r = .235 * sin(PI * min(.14 + .8 * h, .92)) * (1. + .1 * cos(a * 3. + k) * h);
  float top = .25 + .1 * cos(a * 3. + k);
  float d = abs(length(p.xz) - r) - .014;
  d = max(d, p.y - top);
  d = max(d, -p.y - .31);
  return d * .55;
}
vec2 map(vec3 p) {
  vec2 o = vec2(p.y, 1.);
  float y = p.y;
  float R = .36 + .13 * sin(y * 2.3 + .4);
  o = nearer(o, vec2(max(abs(length(p.xz) - R) - .03, abs(y - .65) - .65) * .8, 2.));
  o = nearer(o, vec2(disc(p - vec3(0, .05, 0), .36, .04, .01), 2.));
  o = nearer(o, vec2(disc(p - vec3(0, 1.1, 0), .3, .01, .0), 3.));
  for (int i = int(zero); i < 13; i++) {
    float k = float(i);
    float a = k * 2.4, r = .13 + .2 * sqrt(k / 13.) * 1.9;
    vec3 e = vec3(cos(a) * r * 1.5, 2.15 + .55 * (1. - r) + .22 * sin(k * 1.7), sin(a) * r * 1.5);
    vec3 s = vec3(cos(a) * .12, 1.05, sin(a) * .12);
    o = nearer(o, vec2(rod(p, s, e - vec3(0, .28, 0), .028), 4.));
    vec3 q = p - e;
    if (length(q) < .55) {
      q.xy = turn2(-e.x * .38) * q.xy;
      q.zy = turn2(-e.z * .38) * q.zy;
      o = nearer(o, vec2(tulip(q, k), 10. + k));
    } else
      o = nearer(o, vec2(length(q) - .42, 4.));
  }
  for (int i = int(zero); i < 7; i++) {
    float a = float(i) * .9 + .4;
    vec3 q = p - vec3(0, 1.25, 0);
    q.xz = turn2(-a) * q.xz;
    q.xy = turn2(-.55 - .12 * sin(a * 5.)) * q.xy;
    q.x -= .1 * q.y * q.y;
    float w = .13 * sin(clamp(q.y / 1.25, 0., 1.) * PI);
    o = nearer(o, vec2(max(max(abs(q.x) - .012, abs(q.z) - w), abs(q.y - .62) - .62) * .6, 5.));
  }
  vec3 f = p - vec3(1.15, .03, .7);
  o = nearer(o, vec2(ellipsoid(f, vec3(.17, .03, .09)), 10.));
  f = p - vec3(-1., .03, .95);
  f.xz = turn2(1.) * f.xz;
  o = nearer(o, vec2(ellipsoid(f, vec3(.16, .03, .1)), 12.));
  return o;
}

Mat look(vec3 p, vec3 n, float id) {
  if (id < 1.5) return Mat(wood(p.xz) * WOOD, .3, .035, 0., vec3(0));
  if (id < 2.5) return Mat(VASE * (.95 + .08 * noise(p.xy * 4.)), .9, .05, 0., vec3(0));
  if (id < 3.5) return Mat(vec3(.04, .08, .04), .8, .04, 0., vec3(0));
  if (id < 4.5) return Mat(vec3(.17, .34, .08), .35, .035, .4, vec3(0));
  if (id < 5.5)
    return Mat(vec3(.1, .26, .08) * (.85 + .3 * noise(p.xy * vec2(30., 3.))), .4, .035, .5, vec3(0));
  float k = mod(id - 10., 4.);
  vec3 c = k < .5 ? T0 : k < 1.5 ? T1 : k < 2.5 ? T2 : T3;
  return Mat(c * (.85 + .22 * noise(vec2(atan(p.x, p.z) * 26., p.y * 3.))), .35, .04, .75, c * .03);
}
vec3 flames(vec3 o, vec3 d, float far) {
  return vec3(0);
}