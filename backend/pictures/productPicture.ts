import { toJpeg } from './toJpeg';

const grounds = ['#F6D880', '#C3F3E3', '#F3C9BF', '#CFE3F5', '#E3D5F0'];

const card = (x: number, y: number, width: number, height: number, turn: number, inside = '#18B2BB') => `
  <g transform="rotate(${turn} ${x + width / 2} ${y + height / 2})">
    <rect x="${x}" y="${y}" width="${width}" height="${height}" rx="6" fill="#FFFFFF" />
    <rect x="${x + 14}" y="${y + 14}" width="${width - 28}" height="${height - 60}" fill="${inside}" />
  </g>`;

const prints = card(150, 150, 220, 260, -12) + card(270, 170, 220, 260, 8, '#ED7B6D');

const book = `
  <rect x="150" y="140" width="340" height="360" rx="10" fill="#FFFFFF" />
  <rect x="150" y="140" width="34" height="360" rx="10" fill="#18B2BB" />
  <rect x="230" y="210" width="210" height="150" fill="#ED7B6D" />
  <rect x="270" y="400" width="130" height="12" rx="6" fill="#3D3B3A" />`;

const frame = `
  <rect x="130" y="110" width="380" height="420" fill="#3D3B3A" />
  <rect x="156" y="136" width="328" height="368" fill="#FFFFFF" />
  <rect x="210" y="190" width="220" height="260" fill="#18B2BB" />
  <circle cx="370" cy="250" r="28" fill="#F6D880" />`;

const envelope = `
  <rect x="120" y="200" width="400" height="250" rx="12" fill="#FFFFFF" />
  <path d="M120 212 L320 350 L520 212" fill="none" stroke="#18B2BB" stroke-width="12" />
  <circle cx="320" cy="350" r="34" fill="#ED7B6D" />`;

const box = `
  <rect x="150" y="250" width="340" height="230" rx="8" fill="#FFFFFF" />
  <rect x="130" y="190" width="380" height="80" rx="8" fill="#18B2BB" />
  <rect x="250" y="320" width="140" height="80" fill="#F5F3F2" stroke="#3D3B3A" stroke-width="4" />`;

const shapes: Record<string, string> = {
  subscription: prints,
  pictures: prints,
  album: book,
  'album-pages': book,
  wall: frame,
  coupon: envelope,
};

/** A plain drawing of a kind of product, on a ground of its own for each product. */
export const drawProduct = (type: string, sku: number): Promise<Buffer> =>
  toJpeg(
    `<svg xmlns="http://www.w3.org/2000/svg" width="640" height="640">
      <rect width="640" height="640" fill="${grounds[sku % grounds.length]}" />${shapes[type] ?? box}
    </svg>`,
    640,
  );
