/**
 * Makes the photos that the local backend's sample albums hold: `npx tsx scripts/drawSamplePhotos.ts`, or with names
 * for some of them. Each takes up to a minute.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium, type Page } from '@playwright/test';
import sharp from 'sharp';
import { render } from './samplePhotos/render';
import { scenes } from './samplePhotos/scenes';

const folder = 'backend/albums';

const screenshot = async (page: Page) => {
  await page.setViewportSize({ width: 390, height: 520 });
  await page.setContent(readFileSync(join(__dirname, 'samplePhotos/screenshot.html'), 'utf8'));
  return page.screenshot();
};

async function save(name: string, picture: Buffer): Promise<void> {
  const photo = sharp(picture);
  await photo.clone().avif({ quality: 62 }).toFile(`${folder}/originals/${name}.avif`);
  const small = photo.clone().resize(360, 360, { fit: 'outside' });
  await small.webp({ quality: 80 }).toFile(`${folder}/small/${name}.webp`);
}

async function drawAll(names: string[]): Promise<void> {
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    args: ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--disable-gpu-watchdog'],
  });
  const page = await browser.newPage({ deviceScaleFactor: 3 });
  // tsx names functions with a helper that the page lacks.
  await page.evaluate('globalThis.__name = (it) => it');
  for (const name of names) {
    const scene = scenes[name];
    await save(name, scene ? await render(page, scene) : await screenshot(page));
    console.log(name);
  }
  await browser.close();
}

const asked = process.argv.slice(2);
drawAll(asked.length ? asked : [...Object.keys(scenes), 'screenshot']);
