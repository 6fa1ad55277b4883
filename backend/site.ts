/*
 * Answers a GET for any path below it with one small HTML page that is headed by the last part of
 * that path. A couponCode in the query swaps the filler text for that code and a link to the app.
 */
import { Hono } from 'hono';
import { html, raw } from 'hono/html';

const style = `
  body { margin: 0; padding: 24px; font: 16px/1.5 system-ui, sans-serif; color-scheme: light dark;
         color: light-dark(#333, #f2f2f7); background: light-dark(#fff, #121212) }
  h1 { font-size: 22px }
`;

/**
 * The last part of "/help/photo-books" gives "Photo books"; a path without parts gives "Fotella".
 */
const nameOf = (path: string) => {
  const words = (path.split('/').filter(Boolean).at(-1) ?? 'fotella').replaceAll(/[^a-z0-9]+/gi, ' ');
  return words.charAt(0).toUpperCase() + words.slice(1);
};

/** Stands for the company's web pages that the app shows or opens: terms, help, the member's profile. */
export const site = new Hono().get('/*', (c) => {
  const name = nameOf(c.req.path.replace('/site', ''));
  const code = c.req.query('couponCode');
  return c.html(html`<!doctype html>
<html lang="en">
<meta name="viewport" content="width=device-width">
<title>${name}</title>
<style>${raw(style)}</style>
<h1>${name}</h1>
${
  code
    ? html`<p>Your code is <strong>${code}</strong>. <a href="/">Open the app</a> and redeem it in the menu.</p>`
    : html`<p>On the real website this page says what you need to know. The local one only keeps its place.</p>`
}
</html>`);
});
