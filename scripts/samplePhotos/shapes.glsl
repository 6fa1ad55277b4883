// Distances to simple bodies, and materials that several things share.
// `zero` keeps the compiler from writing every loop out.
uniform float zero, aa, fov, exposure, lens, focus, bokeh;
uniform vec3 eye, target, key, keyColor, fill, wall, cloth;
const float PI = 3.14159265;

float noise3(vec3 p) {
  return noise(p.xy + p.z * 17.3) * .5 + noise(p.yz + p.x * 9.1 + 3.) * .5;
}
mat2 turn2(float a) {
  float c = cos(a), s = sin(a);
  return mat2(c, s, -s, c);
}
float smin(float a, float b, float k) {
  float h = max(k - abs(a - b), 0.) / k;
  return min(a, b) - h * h * k * .25;
}
float ellipsoid(vec3 p, vec3 r) {
  float k = length(p / r);
  return k * (k - 1.) / max(length(p / (r * r)), 1e-4);
}
float disc(vec3 p, float r, float h, float e) {
  vec2 d = abs(vec2(length(p.xz), p.y)) - vec2(r, h) + e;
  return min(max(d.x, d.y), 0.) + length(max(d, 0.)) - e;
}
float box(vec3 p, vec3 b, float e) {
  vec3 q = abs(p) - b + e;
  return length(max(q, 0.)) + min(max(q.x, max(q.y, q.z)), 0.) - e;
}
float rod(vec3 p, vec3 a, vec3 b, float r) {
  vec3 q = p - a, s = b - a;
  return length(q - s * clamp(dot(q, s) / dot(s, s), 0., 1.)) - r;
}
float ring(vec3 p, float R, float r) {
  return length(vec2(length(p.xz) - R, p.y)) - r;
}
vec2 nearer(vec2 a, vec2 b) {
  return a.x < b.x ? a : b;
}
// Repeats what follows `n` times on a circle.
vec3 around(vec3 p, float n, float r, out float i) {
  float a = atan(p.z, p.x), s = 2. * PI / n;
  i = floor(a / s + .5);
  i = i < 0. ? i + n : i;
  a = i * s;
  p.xz = turn2(-a) * p.xz;
  p.x -= r;
  return p;
}

// `soft` lets light come round the edge, as fur and petals do.
struct Mat {
  vec3 c;
  float gloss, spec, soft;
  vec3 glow;
};

vec3 wood(vec2 p) {
  float b = floor(p.x * 1.1);
  float g = fbm(vec2(p.x * 14. + b * 9., p.y * 1.1) + fbm(p * 1.5) * 1.4);
  vec3 c = mix(vec3(.2, .095, .04), vec3(.44, .25, .12), g);
  c *= .85 + .25 * hash(vec2(b, 3.));
  return c * smoothstep(.0, .02, abs(fract(p.x * 1.1) - .0)) * (.9 + .2 * noise(p * 60.));
}
vec3 linen(vec2 p) {
  float w = .5 + .5 * sin(p.x * 170.) * sin(p.y * 170.);
  return cloth * (.9 + .07 * w + .08 * fbm(p * 3.));
}