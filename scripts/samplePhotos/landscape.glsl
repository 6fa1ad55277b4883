// Mountains, dunes, a shore or fields: a height for each place, and a ray that walks until it is below it.
uniform float crop, prop, kind, amp, freq, water, snow, trees, haze, mist, clouds, fov, exposure, roughness,
    aa;
uniform vec3 eye, look, at, sun, sunColor, zenith, horizon, hazeColor, ground, rock;


// With the slope in y and z.
vec3 noised(vec2 x) {
  vec2 i = floor(x), f = fract(x);
  vec2 u = f * f * f * (f * (f * 6. - 15.) + 10.), du = 30. * f * f * (f * (f - 2.) + 1.);
  float a = hash(i), b = hash(i + vec2(1, 0)), c = hash(i + vec2(0, 1)), d = hash(i + vec2(1, 1));
  return vec3(a + (b - a) * u.x + (c - a) * u.y + (a - b - c + d) * u.x * u.y,
              du * (vec2(b - a, c - a) + (a - b - c + d) * u.yx));
}

// `kind`: 0 mountains, 1 dunes, 2 a shore that rises towards the eye, 3 fields.
float land(vec2 p, int n) {
  vec2 q = p * freq;
  if (kind < .5) { // mountains
    float s = 0., a = 1.;
    vec2 d = vec2(0);
    vec2 x = q;
    for (int i = 0; i < n; i++) {
      vec3 v = noised(x);
      d += v.yz;
      s += a * v.x / (1. + roughness * dot(d, d));
      a *= .5;
      x = mat2(1.6, -1.2, 1.2, 1.6) * x;
    }
    return amp * (s - .35);
  }
  if (kind < 1.5) { // dunes
    vec2 w = q + .6 * vec2(noise(q * .7), noise(q * .7 + 9.));
    float r = 1. - abs(2. * noise(w * vec2(.6, 1.5)) - 1.);
    r = pow(r, 1.6);
    float h = amp * (r * .75 + .35 * noise(q * .35) - .2);
    if (n > 5)
      h += .012 * sin(dot(p, vec2(9., 22.)) + 6. * noise(p * 1.2)) * smoothstep(60., 0., length(p - eye.xz)) *
           amp * .25;
    return h;
  }
  if (kind < 2.5) { // gentle shore: the land rises towards the eye
    float h = (p.y - eye.z + 13. + 5. * noise(q)) * .05 * amp + .25 * amp * fbm(q * 2., min(n, 6)) - .1 * amp;
    return min(h, 1.2);
  }
  // rolling fields
  return amp * (fbm(q, min(n, 4)) - .4);
}

float treeTop(vec2 p) {
  vec2 i = floor(p), f = fract(p);
  float b = 0.;
  for (int y = -1; y <= 1; y++)
    for (int x = -1; x <= 1; x++) {
      vec2 g = vec2(x, y);
      vec2 o = .5 + .35 * (vec2(hash(i + g), hash(i + g + 7.7)) - .5);
      float r = length(g + o - f);
      float h = .55 + .45 * hash(i + g + 3.1);
      b = max(b, h * max(0., 1. - r * r * 2.6));
    }
  return b;
}

float forest(vec2 p, float h) {
  if (trees <= 0.) return 0.;
  float m = smoothstep(.42, .6, fbm(p * freq * 2.3 + 4., 3) + .12);
  m *= smoothstep(snow, snow - amp * .25, h) * smoothstep(water + .2, water + 1.2, h);
  return m * trees;
}
float height(vec2 p, int n) {
  float h = land(p, n);
  if (trees > 0. && n > 6) {
    float m = forest(p, h);
    if (m > .01) h += m * treeTop(p * .55) * 2.6;
  }
  return h;
}

// How far a ray gets; -1 when it ends in the sky.
float march(vec3 o, vec3 d, float far, int steps, int n) {
  float t = .1;
  float last = 0., lh = 0.;
  for (int i = 0; i < 400; i++) {
    if (i >= steps || t > far) return -1.;
    vec3 p = o + d * t;
    float h = p.y - height(p.xz, n);
    if (h < .0015 * t) {
      return mix(last, t, lh / (lh - h + 1e-5));
    }
    last = t;
    lh = h;
    t += max(h * .42, .0022 * t + .01);
  }
  return t > far * .6 ? -1. : t;
}
vec3 normal(vec2 p, float t, int n) {
  float e = max(.02, .0012 * t);
  return normalize(vec3(height(p - vec2(e, 0), n) - height(p + vec2(e, 0), n), 2. * e,
                        height(p - vec2(0, e), n) - height(p + vec2(0, e), n)));
}
float shadow(vec3 o, vec3 d) {
  float s = 1., t = .6;
  for (int i = 0; i < 70; i++) {
    vec3 p = o + d * t;
    float h = p.y - height(p.xz, 7);
    s = min(s, 10. * h / t);
    if (s < .01 || p.y > amp * 1.6) break;
    t += clamp(h * .7, .25, 12.);
  }
  return clamp(s, 0., 1.);
}


vec3 sky(vec3 d) {
  float y = max(d.y, 0.);
  float s = max(dot(d, sun), 0.);
  vec3 c = mix(horizon, zenith, 1. - exp(-y * 5.));
  c = mix(c, mix(horizon, sunColor, .6), pow(s, 6.) * exp(-y * 3.) * .8);
  c += sunColor * (pow(s, 40.) * .25 + pow(s, 400.) * .6 + smoothstep(.99975, .9999, s) * 6.);
  if (d.y > .005 && clouds > 0.) {
    vec2 p = d.xz / (d.y + .08);
    float q = fbm(p * 1.1 + seed, 8);
    float q2 = fbm(p * 1.1 + seed + sun.xz * .18, 6);
    float m = smoothstep(1. - clouds, 1.35 - clouds * .75, q + .22) * smoothstep(.005, .12, d.y);
    float lit = clamp(.55 + (q - q2) * 4.5, 0., 1.4);
    vec3 cc = mix(mix(zenith, horizon, .55) * .85, mix(vec3(1.02), sunColor, .45) * 1.15, lit) +
              sunColor * pow(s, 10.) * .35;
    c = mix(c, cc, m * .92);
  }
  return c;
}

// What lies between the eye and a place at the distance `t`.
vec3 air(vec3 c, vec3 o, vec3 d, float t) {
  float f = 1. - exp(-pow(t * haze, 1.4));
  float s = pow(max(dot(d, sun), 0.), 5.);
  vec3 hc = mix(hazeColor, sunColor, s * .65);
  c = mix(c, hc, f);
  if (mist > 0.) {
    float a = o.y + d.y * t;
    float k = 1.05 / amp;
    float m = mist * exp(-(min(a, o.y) - water) * k) * t * haze * (.5 + fbm((o + d * t).xz * .02, 4));
    c = mix(c, mix(hc, vec3(1), .25), 1. - exp(-m));
  }
  return c;
}
float thingShadow(vec3 p, vec3 l);
float shadowOfThings(vec3 p, vec3 n) {
  return thingShadow(p + n * .05, sun);
}
vec3 ground3(vec3 p, vec3 d, float t) {
  vec3 n = normal(p.xz, t, t < 90. ? 11 : 9);
  float h = land(p.xz, 7);
  float sh = shadow(p + n * .06, sun);
  float dif = max(dot(n, sun), 0.) * shadowOfThings(p, n);
  float amb = .5 + .5 * n.y;
  float bounce = max(dot(n, normalize(vec3(-sun.x, .0, -sun.z))), 0.);
  float g = fbm(p.xz * 1.7, 5);
  vec3 c;
  if (kind < .5) {
    float slope = n.y;
    vec3 r = rock * (.6 + .7 * fbm(vec2(p.y * 2.2, dot(p.xz, vec2(.6))) * .9, 5) + .15 * g);
    c = mix(r, ground * (.65 + .7 * g), smoothstep(.62, .84, slope + .1 * (g - .5)));
    float f = forest(p.xz, h);
    if (f > .02)
      c = mix(c,
              mix(vec3(.02, .045, .018), ground * .55, treeTop(p.xz * .55) * .9) *
                  (.7 + .6 * hash(floor(p.xz * .55))),
              min(f * 1.6, 1.));
    float sn = smoothstep(snow - amp * .06, snow + amp * .1, p.y + amp * .12 * (fbm(p.xz * .35, 4) - .5)) *
               smoothstep(.45, .75, slope);
    c = mix(c, vec3(.86, .9, .97), sn);
    c = mix(c, c * .55, smoothstep(water + .5, water, p.y));
  } else if (kind < 1.5) {
    c = ground * (.85 + .25 * g);
  } else if (kind < 2.5) {
    c = ground * (.8 + .3 * g + .15 * hash(floor(p.xz * 30.)));
    float wet = smoothstep(water + .5, water + .05, p.y);
    c = mix(c, c * .45, wet);
    float gr = smoothstep(.75, 1.1, p.y + .5 * fbm(p.xz * .8, 3) - .2);
    c = mix(c, rock * (.5 + g), gr * trees);
  } else { // tulips in rows
    float x = p.x * .9 + .35 * sin(p.z * .04);
    float lane = floor(x / 6.);
    float in_ = abs(fract(x / 6.) - .5);
    float k = hash(vec2(lane, 3.));
    vec3 t1 = k < .2    ? vec3(.85, .05, .06)
              : k < .4  ? vec3(.98, .62, .03)
              : k < .6  ? vec3(.9, .2, .45)
              : k < .78 ? vec3(.96, .88, .8)
                        : vec3(.42, .08, .5);
    if (crop > .5) t1 = ground;
    float row = abs(fract(x * 1.6) - .5);
    float blob = noise(p.xz * vec2(9., 7.));
    float near = smoothstep(90., 10., t);
    vec3 leaf = vec3(.06, .17, .04) * (.6 + .8 * blob);
    c = mix(leaf, t1 * (.55 + .6 * blob), smoothstep(.5, .3, row + .35 * near * (blob - .45)));
    c = mix(c, vec3(.12, .2, .05) * (.6 + g), smoothstep(.46, .48, in_));
  }
  vec3 light = sunColor * dif * sh * 2.6 + mix(horizon, zenith, .6) * amb * .75 + sunColor * bounce * .18 +
               hazeColor * .1;
  vec3 o = c * light;
  if (kind > 2.5) o += c * sunColor * pow(max(dot(d, sun), 0.), 3.) * .9 * sh;
  if (trees > 0. && kind < .5) o += c * sunColor * pow(max(dot(d, sun), 0.), 4.) * .3 * sh;
  return o;
}

vec3 ripples(vec2 p, float t) {
  float e = .02 + .002 * t;
  float k = kind > 1.5 ? 1.6 : .55;
  vec2 q = p * vec2(.55, 1.) * k;
  float a = fbm(q, 5);
  float s = (kind > 1.5 ? .55 : .1) / (1. + t * .012);
  return normalize(vec3(-(fbm(q + vec2(e, 0), 5) - a) / e * s, 1., -(fbm(q + vec2(0, e), 5) - a) / e * s));
}

// Things that people have put there.
float box(vec3 p, vec3 b) {
  vec3 q = abs(p) - b;
  return length(max(q, 0.)) + min(max(q.x, max(q.y, q.z)), 0.);
}
vec3 E;
vec3 A;
float gid;
vec2 near(vec2 a, vec2 b) {
  return a.x < b.x ? a : b;
}

vec2 balloon(vec3 p, float id) {
  float r = length(p);
  vec3 q = p;
  q.y = q.y < 0. ? q.y * .72 : q.y;
  float d = (length(q) - 6.) * .8;
  vec2 o = vec2(d, id);
  o = near(o, vec2(box(p - vec3(0, -11.2, 0), vec3(.9, .7, .9)), 20.));
  vec3 c = abs(p - vec3(0, -9.5, 0));
  c.xz -= .8;
  o = near(o, vec2(max(length(c.xz) - .05, c.y - 1.6), 20.));
  return o;
}

// `prop`: 1 balloons, 2 a sailing boat, 3 a parasol, 4 a tent, 5 a windmill, 6 a lighthouse. Distance and part.
vec2 things(vec3 p) {
  p -= A;
  vec2 o = vec2(1e5, 0.);
  if (prop < 1.5) {
    o = balloon(p, 1.);
    o = near(o, balloon(p - vec3(34, 9, -40), 2.));
    o = near(o, balloon(p - vec3(-42, -8, -30), 3.));
    o = near(o, balloon(p - vec3(-18, 14, -90), 4.));
    o = near(o, balloon(p - vec3(70, -4, -110), 5.));
  } else if (prop < 2.5) { // sailing boat
    vec3 q = p;
    q.x = q.x;
    float w = .75 * sqrt(max(0., 1. - q.x * q.x / 7.3));
    float hull = max(max(abs(q.z) - w * (.7 + .3 * q.y), abs(q.y - .2) - .45), abs(q.x) - 2.7) * .6;
    o = vec2(hull, 10.);
    o = near(o, vec2(max(length(q.xz - vec2(.3, 0)) - .05, abs(q.y - 3.6) - 3.4), 20.));
    vec2 s = q.xy - vec2(.2, 1.1);
    float sail = max(max(s.x, -s.y), dot(s, normalize(vec2(-2.6, 1.05))) - 2.1);
    sail = max(sail, s.y - 5.6 + s.x * -.0);
    o = near(
        o,
        vec2(max(max(-(s.x + 2.5 - .44 * s.y), s.x), max(-s.y, abs(q.z - .12 * sin(s.x * 1.3)) - .03)) * .8,
             11.));
    vec2 j = q.xy - vec2(.45, 1.);
    o = near(o,
             vec2(max(max(j.x - 1.9 + .42 * j.y, -j.x), max(-j.y, abs(q.z + .1 * sin(j.x * 1.6)) - .03)) * .8,
                  12.));
  } else if (prop < 3.5) { // parasol, towel and ball
    vec3 q = p;
    q.xy = mat2(.97, .24, -.24, .97) * q.xy;
    float rod = max(abs(length(q - vec3(0, .7, 0)) - 1.75) - .015, 1.75 - q.y);
    o = vec2(rod * .8, 30.);
    o = near(o, vec2(max(length(q.xz) - .03, abs(q.y - 1.1) - 1.4), 20.));
    o = near(o, vec2(box(p - vec3(.5, .03, .9), vec3(1., .02, .45)), 31.));
    o = near(o, vec2(length(p - vec3(-1.3, .3, 1.)) - .3, 32.));
  } else if (prop < 4.5) { // tent
    vec3 q = p;
    q.xz = mat2(.8, .6, -.6, .8) * q.xz;
    q.z *= 1.;
    float roof = dot(vec2(abs(q.x), q.y + .04 * cos(q.z * 1.7)), normalize(vec2(1.15, 1.))) - .95;
    o = vec2(max(roof, max(abs(q.z) - 1.7 - .12 * q.y, -q.y - .3)) * .8, 40.);
    o = near(o, vec2(max(length(q.xy - vec2(0, 1.42)) - .03, abs(q.z) - 2.1), 20.));
  } else if (prop < 5.5) { // windmill
    float r = 3.4 - .17 * p.y;
    vec2 c = abs(p.xz);
    float oct = max(max(c.x, c.y), (c.x + c.y) * .7071);
    o = vec2(max(oct - r, abs(p.y - 5.5) - 5.5) * .8, 50.);
    o = near(o, vec2(max(length((p - vec3(0, 11., 0)) * vec3(1, .8, 1)) - 1.9, 10.6 - p.y) * .8, 51.));
    o = near(o, vec2(max(abs(length(p.xz) - 3.9) - .5, abs(p.y - 3.7) - .1), 20.));
    vec3 q = p - vec3(0, 11.2, 2.6);
    q.xy = mat2(.92, .39, -.39, .92) * q.xy;
    vec2 w = abs(q.x) > abs(q.y) ? q.xy : vec2(-q.y, q.x);
    if (w.x < 0.) w = -w;
    o = near(o, vec2(max(max(abs(w.y) - .12, abs(w.x - 4.4) - 4.4), abs(q.z) - .1), 20.));
    float lat = max(max(abs(w.y - .75) - .65, abs(w.x - 5.) - 3.7), abs(q.z) - .03);
    lat = max(lat, -max(abs(fract(w.x * 1.6) - .5) - .36, abs(fract(w.y * 1.6 + .1) - .5) - .36) / 1.6);
    o = near(o, vec2(lat * .8, 52.));
  } else { // lighthouse
    float r = 1.9 - .09 * p.y;
    o = vec2((length(p.xz) - r) * .9, 60.);
    o.x = max(o.x, abs(p.y - 6.) - 6.);
    o = near(o, vec2(max(length(p.xz) - 1.5, abs(p.y - 12.1) - .12), 20.));
    o = near(o, vec2(max(length(p.xz) - .8, abs(p.y - 13.1) - 1.), 61.));
    o = near(o, vec2(max(length(p.xz) - 1.15 + (p.y - 14.1) * .9, abs(p.y - 14.7) - .6) * .7, 62.));
  }
  return o;
}
float marchThings(vec3 o, vec3 d, float far) {
  if (prop < .5) return -1.;
  float t = .5;
  for (int i = 0; i < 160; i++) {
    float h = things(o + d * t).x;
    if (h < .0008 * t) return t;
    t += h * .9;
    if (t > far) break;
  }
  return -1.;
}
float thingShadow(vec3 p, vec3 l) {
  if (prop < .5) return 1.;
  float s = 1., t = .15;
  for (int i = 0; i < 48; i++) {
    float h = things(p + l * t).x;
    s = min(s, 14. * h / t);
    if (s < .01) return 0.;
    t += clamp(h, .06, 5.);
    if (t > 120.) break;
  }
  return clamp(s, 0., 1.);
}

vec3 thingColor(vec3 p, vec3 d, float t) {
  vec2 e = vec2(.0012 * t + .002, 0);
  vec3 n =
      normalize(vec3(things(p + e.xyy).x - things(p - e.xyy).x, things(p + e.yxy).x - things(p - e.yxy).x,
                     things(p + e.yyx).x - things(p - e.yyx).x));
  vec3 q = p - A;
  float id = things(p).y;
  vec3 c = vec3(.12, .075, .04), glow = vec3(0);
  if (id < 5.5) {
    vec3 o = id < 1.5   ? vec3(0)
             : id < 2.5 ? vec3(34, 9, -40)
             : id < 3.5 ? vec3(-42, -8, -30)
             : id < 4.5 ? vec3(-18, 14, -90)
                        : vec3(70, -4, -110);
    vec3 b = q - o;
    float k = floor(atan(b.x, b.z) * 16. / 6.2832 + id);
    vec3 c1 = id < 1.5   ? vec3(.75, .06, .04)
              : id < 2.5 ? vec3(.95, .5, .04)
              : id < 3.5 ? vec3(.05, .25, .5)
              : id < 4.5 ? vec3(.7, .1, .3)
                         : vec3(.1, .45, .3);
    c = mod(k, 2.) < .5 ? c1 : mix(vec3(.9, .78, .5), c1, mod(k, 4.) < 2. ? 0. : .35);
    if (abs(b.y) < .8) c = vec3(.9, .85, .7);
    glow = c * smoothstep(3., -6., b.y) * .35 * sunColor;
  } else if (id < 10.5)
    c = q.y > .35 ? vec3(.35, .18, .07) : vec3(.8, .82, .85);
  else if (id < 11.5)
    c = vec3(.88, .86, .8);
  else if (id < 12.5)
    c = vec3(.8, .16, .1);
  else if (id > 29. && id < 30.5)
    c = mod(floor(atan(q.x + .25 * q.y, q.z) * 8. / 6.2832), 2.) < .5 ? vec3(.85, .1, .08)
                                                                      : vec3(.92, .9, .84);
  else if (id > 30.5 && id < 31.5)
    c = mod(floor(q.x * 6.), 2.) < .5 ? vec3(.06, .4, .5) : vec3(.9, .88, .8);
  else if (id > 31.5 && id < 32.5)
    c = mod(floor(atan(q.x + 1.3, q.z - 1.) * 3. / 3.1416), 2.) < .5 ? vec3(.95, .75, .05)
                                                                     : vec3(.1, .35, .75);
  else if (id > 39. && id < 40.5) {
    vec3 w = q;
    w.xz = mat2(.8, .6, -.6, .8) * w.xz;
    bool door = abs(w.z) > 1.6 && abs(w.x) < .05 + .0 * w.y;
    c = door ? vec3(.1) : vec3(.85, .32, .06);
    glow = door
               ? vec3(0)
               : vec3(1., .42, .1) * .55 * exp(-2. * dot(vec2(w.y - .4, w.z * .6), vec2(w.y - .4, w.z * .6)));
  } else if (id > 49. && id < 50.5) {
    c = mix(vec3(.1, .07, .05), vec3(.05, .14, .1), step(4., q.y)) * (.8 + .3 * step(.5, fract(q.y * 2.5)));
    if (abs(abs(q.x) - .0) < .45 && (abs(q.y - 6.2) < .6 || abs(q.y - 2.) < .7) && q.z > 0.)
      c = vec3(.85, .85, .8);
  } else if (id < 51.5 && id > 50.5)
    c = vec3(.16, .1, .06);
  else if (id < 52.5 && id > 51.5)
    c = vec3(.75, .68, .55);
  else if (id > 59. && id < 60.5)
    c = mod(floor(q.y / 2.4), 2.) < .5 ? vec3(.75, .06, .04) : vec3(.9, .9, .87);
  else if (id > 60.5 && id < 61.5) {
    c = vec3(.3);
    glow = vec3(1.4, 1.1, .6);
  } else if (id > 61.5)
    c = vec3(.6, .05, .04);
  float dif = max(dot(n, sun), 0.) * thingShadow(p + n * .03, sun);
  vec3 light = sunColor * dif * 2.6 + mix(horizon, zenith, .5) * (.5 + .5 * n.y) * .8 + hazeColor * .15;
  float rim = pow(1. - max(dot(n, -d), 0.), 3.) * max(dot(d, sun), 0.);
  return c * light + glow + sunColor * rim * .4;
}

vec3 trace(vec2 uv) {
  vec3 eye = E, f = normalize(look), r = normalize(cross(f, vec3(0, 1, 0))), u = cross(r, f);
  vec3 d = normalize(uv.x * r + uv.y * u + fov * f);
  float far = 900.;
  float t = march(eye, d, far, 380, 10);
  float tt = marchThings(eye, d, 500.);
  float tw = (water - eye.y) / d.y;
  if (tt > 0. && (t < 0. || tt < t) && (water < -90. || d.y >= 0. || tt < tw))
    return air(thingColor(eye + d * tt, d, tt), eye, d, tt);
  if (water > -90. && d.y < 0. && (t < 0. || tw < t) && tw > 0.) {
    vec3 p = eye + d * tw;
    vec3 n = ripples(p.xz, tw);
    vec3 rd = reflect(d, n);
    rd.y = abs(rd.y) + .002;
    rd = normalize(rd);
    float fr = .03 + .97 * pow(1. - max(dot(n, -d), 0.), 5.);
    vec3 rc = sky(rd);
    float rp = marchThings(p + vec3(0, .05, 0), rd, 200.);
    if (rp > 0.)
      rc = thingColor(p + rd * rp, rd, rp + tw);
    else if (tw < far) {
      float rt = march(p + vec3(0, .05, 0), rd, far * .5, 120, 7);
      if (rt > 0.) {
        vec3 q = p + rd * rt;
        rc = air(ground3(q, rd, rt + tw), p, rd, rt);
      }
    }
    float depth = water - land(p.xz, 6);
    vec3 deep = mix(vec3(.02, .09, .11), zenith * .25, .4);
    vec3 shallow = kind > 1.5 ? vec3(.12, .42, .42) : vec3(.08, .2, .17);
    vec3 body = mix(shallow, deep, 1. - exp(-depth * (kind > 1.5 ? .9 : .35))) *
                (.4 + .9 * max(sun.y, 0.) + .25) * mix(vec3(1), sunColor, .4);
    body = mix(ground * .5 * (.4 + sun.y), body, 1. - exp(-depth * 2.5));
    vec3 c = mix(body, rc, clamp(fr, 0., 1.));
    c += sunColor * pow(max(dot(rd, sun), 0.), 220.) * 3.;
    if (kind > 1.5 && kind < 2.5) {
      float w = depth + .22 * fbm(p.xz * .9, 5) - .05;
      float foam = smoothstep(.16, .0, abs(w - .12)) +
                   .9 * smoothstep(.1, .0, abs(w - .62)) * smoothstep(.35, .6, noise(p.xz * .25 + 3.)) +
                   .7 * smoothstep(.12, .0, abs(w - 1.35)) * smoothstep(.45, .7, noise(p.xz * .2 + 13.));
      foam *= .45 + .75 * fbm(p.xz * 7., 4);
      c = mix(c, vec3(.95) * mix(vec3(1), sunColor, .4) * (.45 + .7 * sun.y + .2), clamp(foam, 0., .95));
    }
    return air(c, eye, d, tw);
  }
  if (t < 0.) return air(sky(d), eye, d, kind > 1.5 ? 0. : 0.);
  return air(ground3(eye + d * t, d, t), eye, d, t);
}

void main() {
  float g0 = max(land(eye.xz, 7), water > -90. ? water : -99.);
  E = vec3(eye.x, g0 + eye.y, eye.z);
  vec2 ap = eye.xz + at.xz;
  A = vec3(ap.x, max(land(ap, 7), water > -90. ? water : -99.) + at.y, ap.y);
  vec3 c = vec3(0);
  int AA = int(aa);
  for (int j = 0; j < AA; j++)
    for (int i = 0; i < AA; i++) {
      vec2 px = gl_FragCoord.xy + (vec2(i, j) + .5) / float(AA) - .5;
      vec3 s = trace((2. * px - size) / min(size.x, size.y));
      c += min(s, vec3(6));
    }
  c *= exposure / float(AA * AA);
  c = (c * (2.51 * c + .03)) / (c * (2.43 * c + .59) + .14);
  c = pow(clamp(c, 0., 1.), vec3(1. / 2.2));
  vec2 v = gl_FragCoord.xy / size - .5;
  c *= 1. - .35 * dot(v, v);
  c = mix(c, c * c * (3. - 2. * c), .25);
  color = vec4(c, 1);
}
