import { i18n } from '@/core/texts/i18n';
import { type Heading, layOut } from './rows';

const at = (...date: [number, number, number]) => {
  const takenAt = new Date(...date, 12).getTime();
  return { id: String(takenAt), uri: '', thumbnail: '', width: 1, height: 1, takenAt };
};
const photos = [at(2026, 2, 5), at(2026, 2, 4), at(2026, 2, 2), at(2026, 1, 28), at(2026, 1, 28)];

test.each<[Heading | undefined, (string | number)[]]>([
  ['days', ['4 – 5 March', 2, '28 February – 2 March', 2, 1]],
  ['month', ['March 2026', 2, 1, 'February 2026', 2]],
  [undefined, [2, 2, 1]],
])('under %s the photos stand in these rows, without gaps', (heading, expected) => {
  const rows = layOut(photos, 2, 100, heading);
  expect(rows.map((row) => ('title' in row ? row.title : row.photos.length))).toEqual(expected);
  rows.forEach((row, index) => {
    const above = rows[index - 1];
    expect(row.top).toBe(above ? above.top + above.height : 0);
  });
});

test.each([
  ['de', '4. – 5. März', '28. Februar – 2. März'],
  ['fr-FR', '4 – 5 mars', '28 février – 2 mars'],
  ['nl-NL', '4 – 5 maart', '28 februari – 2 maart'],
  ['es-ES', '4 – 5 de marzo', '28 de febrero – 2 de marzo'],
])('days are written together as in %s', async (language, ...titles) => {
  await i18n.changeLanguage(language);
  const rows = layOut(photos, 2, 100, 'days');
  expect(rows.flatMap((row) => ('title' in row ? row.title : []))).toEqual(titles);
});
