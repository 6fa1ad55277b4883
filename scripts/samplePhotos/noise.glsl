#version 300 es
precision highp float;
out vec4 color;
uniform vec2 size;
uniform float seed;

float hash(vec2 p) {
  p = fract(p * vec2(123.34, 456.21) + seed * .137);
  p += dot(p, p + 45.32);
  return fract(p.x * p.y);
}
float noise(vec2 x) {
  vec2 i = floor(x), f = fract(x);
  f = f * f * f * (f * (f * 6. - 15.) + 10.);
  return mix(mix(hash(i), hash(i + vec2(1, 0)), f.x), mix(hash(i + vec2(0, 1)), hash(i + vec2(1, 1)), f.x),
             f.y);
}
float fbm(vec2 p, int octaves) {
  float s = 0., a = .5;
  for (int i = 0; i < octaves; i++) {
    s += a * noise(p);
    p = mat2(1.6, 1.2, -1.2, 1.6) * p;
    a *= .5;
  }
  return s;
}

float fbm(vec2 p) {
  return fbm(p, 6);
}
