import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import type { Scene } from './scenes';

/** Pixels on the longer side. */
const LONG = 1280;
const SHORT = (LONG * 3) / 4;

/** Pixels of a square that is drawn in one go: browsers end what takes long. */
const TILE = 256;

const read = (name: string) => readFileSync(join(__dirname, `${name}.glsl`), 'utf8');

function sourceOf({ shader, define = {} }: Scene): string {
  const constants = Object.entries(define).map(([name, value]) => `#define ${name} ${value}`);
  return [read('noise'), ...constants, ...shader.map(read)].join('\n');
}

/** Runs in the page. */
async function draw(job: {
  source: string;
  uniforms: Scene['uniforms'];
  size: [number, number];
  tile: number;
}) {
  const [width, height] = job.size;
  const canvas = new OffscreenCanvas(width, height);
  const gl = canvas.getContext('webgl2', { preserveDrawingBuffer: true })!;
  const program = gl.createProgram();
  const corners =
    '#version 300 es\nvoid main() { gl_Position = vec4(vec2((gl_VertexID << 1) & 2, gl_VertexID & 2) * 2. - 1., 0, 1); }';
  for (const [type, text] of [
    [gl.VERTEX_SHADER, corners],
    [gl.FRAGMENT_SHADER, job.source],
  ] as const) {
    const shader = gl.createShader(type)!;
    gl.shaderSource(shader, text);
    gl.compileShader(shader);
    if (!gl.getShaderParameter(shader, gl.COMPILE_STATUS)) throw new Error(gl.getShaderInfoLog(shader) ?? '');
    gl.attachShader(program, shader);
  }
  gl.linkProgram(program);
  // biome-ignore lint/correctness/useHookAtTopLevel: no hook
  gl.useProgram(program);
  const give = (name: string, value: number | number[]) => {
    const place = gl.getUniformLocation(program, name);
    if (typeof value === 'number') gl.uniform1f(place, value);
    else gl[value.length === 2 ? 'uniform2fv' : 'uniform3fv'](place, value);
  };
  give('size', job.size);
  for (const [name, value] of Object.entries(job.uniforms)) give(name, value);
  gl.enable(gl.SCISSOR_TEST);
  for (let y = 0; y < height; y += job.tile) {
    for (let x = 0; x < width; x += job.tile) {
      gl.scissor(x, y, job.tile, job.tile);
      gl.drawArrays(gl.TRIANGLES, 0, 3);
      // Waits for it.
      gl.readPixels(x, y, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
    }
  }
  const reader = new FileReader();
  reader.readAsDataURL(await canvas.convertToBlob());
  await new Promise((resolve) => {
    reader.onload = resolve;
  });
  gl.getExtension('WEBGL_lose_context')?.loseContext();
  return String(reader.result);
}

/** A scene as a PNG. */
export async function render(page: Page, scene: Scene): Promise<Buffer> {
  const size: [number, number] = scene.isPortrait ? [SHORT, LONG] : [LONG, SHORT];
  const picture = await page.evaluate(draw, {
    source: sourceOf(scene),
    uniforms: scene.uniforms,
    size,
    tile: TILE,
  });
  return Buffer.from(picture.split(',')[1] ?? '', 'base64');
}
