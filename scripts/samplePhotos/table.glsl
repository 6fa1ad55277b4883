// Draws what a file of things/ describes by `map` and `look`, by the light of one window.
float dist(vec3 p) {
  return map(p).x;
}
vec3 normal(vec3 p, float e) {
  vec3 n = vec3(0);
  for (int i = int(zero); i < 4; i++) {
    vec3 k = .5773 * (2. * vec3((((i + 3) >> 1) & 1), ((i >> 1) & 1), (i & 1)) - 1.);
    n += k * dist(p + k * e);
  }
  return normalize(n);
}
// What stands behind: a soft wall, and lights out of focus.
vec3 background(vec3 d) {
  vec3 c = wall * (.55 + .5 * smoothstep(-.3, .7, d.y) +
                   .35 * smoothstep(.2, 1., dot(d, normalize(vec3(key.x, .2, -.8)))));
  c *= .85 + .3 * fbm(d.xy * 2. + 3.);
  if (bokeh > 0.)
    for (int l = 0; l < 3; l++) {
      float s = 5. + float(l) * 2.6;
      vec2 q = d.xy / max(abs(d.z), .2) * s + float(l) * 7.7 + seed;
      vec2 i = floor(q);
      for (int y = -1; y <= 1; y++)
        for (int x = -1; x <= 1; x++) {
          vec2 g = i + vec2(x, y);
          float h = hash(g + float(l) * 3.);
          if (h < .55) continue;
          vec2 o = g + .5 + .5 * (vec2(hash(g + 5.1), hash(g + 8.3)) - .5);
          float r = length(q - o);
          float R = .34 + .2 * hash(g + 2.2);
          float m = smoothstep(R, R - .05, r) * (.75 + .35 * smoothstep(R * .6, R, r));
          vec3 k = h < .7    ? vec3(1., .62, .25)
                   : h < .85 ? vec3(1., .8, .5)
                   : h < .93 ? vec3(1., .4, .35)
                             : vec3(.45, .75, .9);
          c += k * m * bokeh * (.25 + .5 * hash(g + 9.));
        }
    }
  return c;
}

// What shines back from glossy things: the window, with its bars.
vec3 room(vec3 d) {
  vec3 c = mix(wall * .5, fill * 1.1, smoothstep(-.4, .9, d.y));
  vec3 k = normalize(key);
  vec3 r = normalize(cross(k, vec3(0, 1, 0))), u = cross(r, k);
  float z = dot(d, k);
  if (z > 0.) {
    vec2 q = vec2(dot(d, r), dot(d, u)) / z;
    float w = smoothstep(.04, .0, max(abs(q.x) - .42, abs(q.y) - .55));
    w *= smoothstep(.015, .03, abs(q.x)) * smoothstep(.015, .03, abs(q.y - .1));
    c += keyColor * w * 3.2;
  }
  return c;
}

float shade(vec3 p, vec3 l, float k) {
  float s = 1., t = .02;
  for (int i = int(zero); i < 34; i++) {
    float h = dist(p + l * t);
    s = min(s, k * h / t);
    if (s < .01) return 0.;
    t += clamp(h, .02, .35);
    if (t > 6.) break;
  }
  s = clamp(s, 0., 1.);
  return s * s * (3. - 2. * s);
}

float occlusion(vec3 p, vec3 n) {
  float o = 0., s = 1.;
  for (int i = 1 + int(zero); i < 6; i++) {
    float h = .045 * float(i * i) * .55;
    o += (h - dist(p + n * h)) * s;
    s *= .72;
  }
  return clamp(1. - 1.6 * o, 0., 1.);
}
float hitId;

vec3 light(vec3 p, vec3 d, float t) {
  float id = hitId;
  vec3 n = normal(p, .0012 + .0006 * t);
  Mat m = look(p, n, id);
  vec3 l = normalize(key);
  float nl = dot(n, l);
  float sh = nl > -m.soft ? shade(p + n * .01, l, 7.) : 0.;
  float o = occlusion(p, n);
  float dif = clamp((nl + m.soft) / (1. + m.soft), 0., 1.);
  vec3 c = m.c * (keyColor * dif * sh * 2.3 + fill * (.45 + .55 * n.y) * o * .95 +
                  wall * o * (.35 - .3 * n.y) * .5 + m.c * keyColor * o * max(-n.y * .4 + .2, 0.) * .25);
  vec3 r = reflect(d, n);
  float f = m.spec + (1. - m.spec) * pow(1. - max(dot(n, -d), 0.), 5.) * .8 * m.gloss;
  vec3 e = mix(fill * .6 + wall * .2, room(r), m.gloss) * mix(.4 + .6 * o, 1., .3);
  if (m.gloss > .55) {
    float q = .05;
    bool hit = false;
    float j = 0.;
    for (int i = int(zero); i < 40; i++) {
      vec2 h = map(p + n * .01 + r * q);
      if (h.x < .002) {
        hit = true;
        j = h.y;
        break;
      }
      q += h.x;
      if (q > 5.) break;
    }
    if (hit) {
      vec3 P = p + n * .01 + r * q;
      vec3 N = -r;
      Mat M = look(P, N, j);
      e = M.c * (keyColor * max(dot(N, l), 0.) * 1.4 + fill * .6) + M.glow;
    }
  }
  c += e * f * (.25 + .75 * m.gloss);
  vec3 h = normalize(l - d);
  c += keyColor * sh * m.spec * pow(max(dot(n, h), 0.), mix(8., 260., m.gloss)) * mix(.6, 10., m.gloss);
  return c + m.glow;
}
vec3 flames(vec3 o, vec3 d, float far);

// Many rays for each pixel, through all parts of the lens: only what is in focus is sharp.
void main() {
  vec3 s = vec3(0);
  int N = int(aa);
  vec3 f = normalize(target - eye), r = normalize(cross(f, vec3(0, 1, 0))), u = cross(r, f);
  float fd = focus > 0. ? focus : length(target - eye);
  for (int i = 0; i < 64; i++) {
    if (i >= N) break;
    float k = float(i) + hash(gl_FragCoord.xy * .37 + seed);
    vec2 j = fract(vec2(k * .7548776662, k * .5698402909) + hash(gl_FragCoord.yx * .61));
    float a = k * 2.39996, q = sqrt((float(i) + .5) / aa);
    vec2 ap = q * vec2(cos(a), sin(a)) * lens;
    vec2 uv = (2. * (gl_FragCoord.xy + j - .5) - size) / min(size.x, size.y);
    vec3 d = normalize(uv.x * r + uv.y * u + fov * f);
    vec3 P = eye + d * fd / dot(d, f);
    vec3 o = eye + ap.x * r + ap.y * u;
    d = normalize(P - o);
    float t = .3;
    bool hit = false;
    for (int n = int(zero); n < 110; n++) {
      vec2 h = map(o + d * t);
      if (h.x < .0006 * t) {
        hit = true;
        hitId = h.y;
        break;
      }
      t += h.x * .92;
      if (t > 14.) break;
    }
    vec3 c = hit ? light(o + d * t, d, t) : background(d);
    if (hit) c = mix(c, background(d), smoothstep(6., 13., t));
    c += flames(o, d, hit ? t : 20.);
    s += min(c, vec3(6));
  }
  vec3 c = s * exposure / aa;
  c = (c * (2.51 * c + .03)) / (c * (2.43 * c + .59) + .14);
  c = pow(clamp(c, 0., 1.), vec3(1. / 2.2));
  vec2 v = gl_FragCoord.xy / size - .5;
  c *= 1. - .5 * dot(v, v);
  color = vec4(mix(c, c * c * (3. - 2. * c), .22), 1);
}
