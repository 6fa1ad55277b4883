import { readdirSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';

const folder = join(__dirname, 'products');
const files = readdirSync(folder).sort();

/** Files, by SKU: the first shows the whole product, and "small" ones are for lists. */
export const picturesOf = (sku: string, size: 'large' | 'small'): string[] =>
  files.filter((file) => file.startsWith(`${sku}-`) && file.endsWith(`${size}.webp`));

export const readPicture = async (file: string): Promise<Buffer | undefined> =>
  files.includes(file) ? readFile(join(folder, file)) : undefined;
