/**
 * Draws landscapes on a canvas to serve as photos, and keeps each drawing by hue and size, so that
 * it is encoded once.
 */
const KINDS = 12;
const drawn = new Map<string, string>();

/** A small landscape: each number has an address of its own, and each twelfth the same colours. */
export function drawnPhoto(number: number, width = 240, height = width): string {
  // Number 14 leaves 2, which gives hue 60 as for number 2. Both share a drawing, but end in #14
  // and #2.
  const hue = ((number % KINDS) * 360) / KINDS;
  const key = [hue, width, height].join();
  const address = drawn.get(key) ?? draw(hue, width, height);
  drawn.set(key, address);
  return `${address}#${number}`;
}

function draw(hue: number, width: number, height: number): string {
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const pen = canvas.getContext('2d')!;
  pen.fillStyle = `hsl(${hue} 60% 75%)`;
  pen.fillRect(0, 0, width, height);
  pen.fillStyle = `hsl(${hue + 90} 40% 55%)`;
  pen.fillRect(0, height * 0.6, width, height);
  pen.fillStyle = '#fff3c4';
  // Seven radians are more than a full turn, so the circle closes.
  pen.arc(width * 0.75, height * 0.3, height * 0.12, 0, 7);
  pen.fill();
  return canvas.toDataURL('image/jpeg');
}
