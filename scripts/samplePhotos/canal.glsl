// A Dutch canal between two rows of houses. All of it is flat: a ray meets planes, and what is painted on them.
uniform float aa, fov, exposure, night, clouds, turn;
uniform vec3 eye, look, sun, sunColor, zenith, horizon;

vec3 sky(vec3 d) {
  float y = max(d.y, 0.), s = max(dot(d, sun), 0.);
  vec3 c = mix(horizon, zenith, 1. - exp(-y * 3.5));
  c += sunColor * (pow(s, 8.) * .35 + pow(s, 60.) * .4);
  if (d.y > .01) {
    vec2 p = d.xz / (d.y + .12);
    float q = fbm(p * 1.3 + seed);
    float m = smoothstep(1. - clouds, 1.4 - clouds * .7, q + .25) * smoothstep(.01, .2, d.y);
    c = mix(c,
            mix(zenith * .8 + .05, horizon + sunColor * .45,
                clamp((q - fbm(p * 1.3 + seed + sun.xz * .2)) * 5. + .45, 0., 1.)),
            m * .85);
  }
  return c;
}
const float W = 5.2, B = 9.;     // half the canal; where the houses stand

// The front at `u` along the canal and `v` above the quay; transparent beside the gables.
vec4 house(vec2 p, float side) { // u along the canal, v up
  float w = 5.4;
  float i = floor(p.x / w);
  float u = (fract(p.x / w) - .5) * w;
  vec2 id = vec2(i, side * 7. + 1.);
  float r = hash(id), r2 = hash(id + 3.3), r3 = hash(id + 9.1);
  float floors = 3. + floor(r * 2.3);
  float h = 3.4 + floors * 2.55;
  float v = p.y - 1.;
  float halfWidth = w * .5;
  float g; // the gable above h
  if (r2 < .34)
    g = h + max(0., 2.6 - floor(abs(u) / .62) * .75);
  else if (r2 < .68)
    g = h + 2.9 * smoothstep(halfWidth * .95, .35, abs(u));
  else
    g = h + max(0., 2.5 - abs(u) * 1.05);
  if (v > g || v < 0.) return vec4(0);
  vec3 brick = r3 < .3    ? vec3(.24, .075, .045)
               : r3 < .5  ? vec3(.12, .06, .045)
               : r3 < .66 ? vec3(.42, .32, .2)
               : r3 < .83 ? vec3(.1, .13, .15)
                          : vec3(.3, .13, .07);
  vec2 bq = p * vec2(4., 11.);
  bq.x += .5 * mod(floor(bq.y), 2.);
  float mortar = smoothstep(.5, .42, abs(fract(bq.x) - .5)) * smoothstep(.5, .38, abs(fract(bq.y) - .5));
  vec3 c = brick * (.75 + .35 * hash(floor(bq))) * (.8 + .2 * mortar) * (.85 + .25 * noise(p * .7));
  vec3 glow = vec3(0);
  if (v > g - .28 || abs(u) > halfWidth - .1) c = mix(c, vec3(.5, .47, .42), v > g - .28 ? .85 : .35);
  float row = v < 3.2 ? -1. : floor((v - 3.2) / 2.55);
  float y = v < 3.2 ? v : mod(v - 3.2, 2.55);
  float cols = 3.;
  float cw = (w - .7) / cols;
  float col = floor((u + halfWidth - .35) / cw);
  float x = mod(u + halfWidth - .35, cw) - cw * .5;
  float winH = row < 0. ? 2.5 : 1.85, win0 = row < 0. ? .15 : .3;
  if (v < h - .3 && abs(u) < halfWidth - .35) {
    vec2 q = vec2(abs(x) - .48, abs(y - win0 - winH * .5) - winH * .5);
    float d = max(q.x, q.y);
    if (d < .09) {
      c = vec3(.62, .6, .55);
      bool door = row < 0. && col == floor(r * 2.99);
      if (d < 0.) {
        float lit = step(1. - night * .62, hash(vec2(i * 5. + col, row + side * 11.)));
        vec2 pane = vec2(x, y - win0);
        float bar = max(smoothstep(.035, .02, abs(x)),
                        smoothstep(.035, .02, abs(fract(pane.y / winH * 3.) - .0) * winH / 3.));
        if (door) {
          c = mix(vec3(.03, .1, .06), vec3(.16, .03, .03), step(.5, r2));
          if (y > 2.) c = vec3(.3);
        } else {
          vec3 inside = mix(vec3(1.5, .68, .2), vec3(1.3, .86, .42), hash(vec2(i + col, row))) *
                        (.55 + .6 * noise(p * 2.6 + row)) * smoothstep(-.2, .9, pane.y / winH + .35);
          float curtain = smoothstep(.3, .42, abs(x));
          inside *= 1. - .45 * curtain;
          c = vec3(.05, .065, .08) + horizon * .18 * (.4 + .6 * pane.y / winH);
          glow = inside * lit * .8;
          c = mix(c, vec3(.62, .6, .55), bar);
          glow *= 1. - bar;
        }
      }
    }
  }
  if (v > h + .5 && length(vec2(u, v - h - 1.)) < .36) {
    c = vec3(.06);
    glow = vec3(1.3, .75, .3) * night * step(.5, r);
  }
  float lampLight = 0.;
  for (int k = -1; k <= 1; k++) {
    float z = (floor(p.x / 9.) + .5 + float(k)) * 9.;
    lampLight += 1. / (1. + .22 * dot(vec2(p.x - z, v - 3.2), vec2(p.x - z, v - 3.2)));
  }
  vec3 light = mix(zenith, horizon, .55) * 1.1 + sunColor * max(side * -sun.x, 0.) * 1.7 * (1. - night * .7) +
               vec3(1.2, .66, .28) * night * lampLight * .55;
  return vec4(c * light + glow, 1);
}

vec4 trees(vec2 p, float side) {
  float w = 9.;
  float i = floor(p.x / w + .25);
  vec2 q = vec2((fract(p.x / w + .25) - .5) * w, p.y - 1.);
  float r = hash(vec2(i, side * 3. + 20.));
  if (r < .25) return vec4(0);
  float h = 4.6 + r * 1.6;
  float trunk = step(abs(q.x + .12 * sin(q.y * 1.4 + r * 9.)), .13 - .012 * q.y) * step(q.y, h);
  float crown = length((q - vec2(0, h + .4)) / vec2(2.3, 2.1));
  float leaf = fbm(p * vec2(2.6, 2.9) + r * 30.) + .35 * noise(p * 11.);
  float m = step(crown + (leaf - .72) * 1.6, .86);
  if (m < .5 && trunk < .5) return vec4(0);
  vec3 c = m > .5 ? mix(vec3(.035, .075, .02), vec3(.14, .19, .045), leaf - .2 + .25 * (q.y - h) * .4)
                  : vec3(.05, .04, .03);
  vec3 l = mix(zenith, horizon, .5) * 1.1 + sunColor * .8 * (1. - night * .6) +
           vec3(1.1, .6, .25) * night * .5 * smoothstep(7., 2., q.y);
  return vec4(c * l, 1);
}

// Those of the quays and of the bridge, each with its glow.
vec3 lamps(vec3 o, vec3 d, float far) {
  vec3 s = vec3(0);
  for (int k = 0; k < 11; k++)
    for (int j = 0; j < 2; j++) {
      vec3 l = vec3(j == 0 ? -5.9 : 5.9, 4.2, -float(k) * 9. - 4.5) - o;
      float t = dot(l, d);
      if (t < 0. || t > far + .5) continue;
      float r = length(l - d * t);
      s += vec3(1.5, .85, .38) * (smoothstep(.2, .12, r) * 2.2 + .05 / (r * r * 2.2 + .06) / (1. + t * .05));
    }
  for (int k = 0; k < 19; k++) {
    float x = (float(k) - 9.) * .62;
    vec3 l = vec3(x, 1.05 + 2.2 * sqrt(max(0., 1. - x * x / 33.)), -61.8) - o;
    float t = dot(l, d);
    if (t < 0. || t > far + .5) continue;
    float r = length(l - d * t);
    s += vec3(1.6, 1., .5) * (smoothstep(.11, .05, r) * 1.8 + .006 / (r * r + .02));
  }
  return s * night;
}

vec4 bridge(vec2 p) {
  float top = 2.5 + 1.1 * (1. - p.x * p.x / 70.);
  if (p.y > top + .9) return vec4(0);
  float hole = length(vec2(p.x, (p.y + .1) * 1.9));
  if (hole < 5.6 && p.y < 3.) return vec4(0);
  if (p.y > top) {
    if (fract(p.x * 1.6) > .12 && p.y < top + .8) return vec4(0);
    return vec4(vec3(.03), 1);
  }
  vec2 b = p * vec2(1.6, 4.);
  b.x += .5 * mod(floor(b.y), 2.);
  vec3 c = vec3(.22, .13, .09) * (.7 + .4 * hash(floor(b)));
  if (hole < 6.2) c = vec3(.4, .36, .3);
  return vec4(c * (mix(zenith, horizon, .5) * 1.2 + vec3(1., .55, .25) * night * .55), 1);
}

// Everything above the water.
vec3 world(vec3 o, vec3 d, out float far) {
  float t0 = .01;
  vec3 c = sky(d);
  far = 400.;
  for (int n = 0; n < 10; n++) {
    float t = 1e4;
    int k = 0;
    float v;
    v = (B - o.x) / d.x;
    if (v > t0 && v < t) {
      t = v;
      k = 1;
    }
    v = (-B - o.x) / d.x;
    if (v > t0 && v < t) {
      t = v;
      k = 2;
    }
    v = (6.6 - o.x) / d.x;
    if (v > t0 && v < t) {
      t = v;
      k = 3;
    }
    v = (-6.6 - o.x) / d.x;
    if (v > t0 && v < t) {
      t = v;
      k = 4;
    }
    v = (-62. - o.z) / d.z;
    if (v > t0 && v < t) {
      t = v;
      k = 5;
    }
    v = (1. - o.y) / d.y;
    if (v > t0 && v < t) {
      t = v;
      k = 6;
    }
    v = (W - o.x) / d.x;
    if (v > t0 && v < t) {
      t = v;
      k = 7;
    }
    v = (-W - o.x) / d.x;
    if (v > t0 && v < t) {
      t = v;
      k = 8;
    }
    if (k == 0 || t > 300.) break;
    vec3 p = o + d * t;
    vec4 s = vec4(0);
    if (k == 1)
      s = house(p.zy + vec2(seed * 11., 0), 1.);
    else if (k == 2)
      s = house(p.zy + vec2(seed * 7. + 3., 0), -1.);
    else if (k == 3)
      s = trees(p.zy, 1.);
    else if (k == 4)
      s = trees(p.zy, -1.);
    else if (k == 5)
      s = bridge(p.xy);
    else if (k == 6 && abs(p.x) > W) {
      vec2 b = p.xz * vec2(3., 5.);
      vec3 g = vec3(.16, .13, .12) * (.7 + .4 * hash(floor(b)));
      float z = (floor(p.z / 9.) + .5) * 9.;
      float l = 1. / (1. + .5 * dot(vec2(abs(p.x) - 5.9, p.z - z), vec2(abs(p.x) - 5.9, p.z - z)));
      s = vec4(g * (mix(zenith, horizon, .5) * 1.3 + vec3(1.3, .7, .3) * night * l * 2.2), 1);
    } else if ((k == 7 || k == 8) && p.y < 1.) {
      vec2 b = p.zy * vec2(1.4, 3.5);
      b.x += .5 * mod(floor(b.y), 2.);
      s = vec4(vec3(.16, .11, .08) * (.6 + .5 * hash(floor(b))) *
                   (mix(zenith, horizon, .5) * 1.1 + vec3(1., .55, .25) * night * .3) *
                   smoothstep(-.3, 1., p.y),
               1);
    }
    if (s.a > .5) {
      c = mix(s.rgb, mix(horizon, zenith, .35) * .9, 1. - exp(-t * .0045));
      far = t;
      break;
    }
    t0 = t + .002;
  }
  return c + lamps(o, d, far);
}

vec3 trace(vec2 uv) {
  vec3 f = normalize(look), r = normalize(cross(f, vec3(0, 1, 0))), u = cross(r, f);
  vec3 d = normalize(uv.x * r + uv.y * u + fov * f);
  float far;
  vec3 c = world(eye, d, far);
  float t = -eye.y / d.y;
  if (t > 0. && t < far) {
    vec3 p = eye + d * t;
    vec2 q = p.xz * vec2(1., .55);
    float e = .03 + .004 * t;
    float a = fbm(q * 1.4);
    float s = .055 / (1. + t * .03);
    vec3 n = normalize(vec3(-(fbm((q + vec2(e, 0)) * 1.4) - a) / e * s, 1.,
                            -(fbm((q + vec2(0, e)) * 1.4) - a) / e * s * 1.6));
    vec3 rd = reflect(d, n);
    rd.y = abs(rd.y) + .003;
    float x;
    vec3 rc = world(p, normalize(rd), x);
    float fr = .05 + .95 * pow(1. - max(dot(n, -d), 0.), 3.5);
    c = mix(vec3(.02, .035, .035) + zenith * .04, rc, clamp(fr * .95 + .12, 0., 1.));
  }
  return c;
}

void main() {
  vec3 c = vec3(0);
  int A = int(aa);
  for (int j = 0; j < A; j++)
    for (int i = 0; i < A; i++) {
      vec2 px = gl_FragCoord.xy + (vec2(i, j) + .5) / aa - .5;
      c += min(trace((2. * px - size) / min(size.x, size.y)), vec3(5));
    }
  c *= exposure / (aa * aa);
  c = (c * (2.51 * c + .03)) / (c * (2.43 * c + .59) + .14);
  c = pow(clamp(c, 0., 1.), vec3(1. / 2.2));
  vec2 v = gl_FragCoord.xy / size - .5;
  c *= 1. - .45 * dot(v, v);
  color = vec4(mix(c, c * c * (3. - 2. * c), .25), 1);
}
