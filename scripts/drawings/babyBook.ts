/** The drawings in the pages of baby books: each on a square of 100 units. */

const clay = '#D98F78';
const sand = '#EBCFB2';
const rose = '#F0B9B3';
const butter = '#F2D48A';
const sage = '#A9C6B0';
const sky = '#A9CBD8';
const ink = '#6B5B52';
const white = '#FFFFFF';

const shape = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;
/**
 * Has no fill of its own: the outer SVG sets `fill="none"` and round ends, which open paths like
 * these inherit. Drawn outside it, they would be filled black.
 */
const line = (d: string, stroke: string, width = 4) =>
  `<path d="${d}" stroke="${stroke}" stroke-width="${width}"/>`;
/**
 * A circle unless `ry` is given, which comes after the colour: `dot(50, 54, 35, fill, 32)` is 70
 * wide and 64 high.
 */
const dot = (x: number, y: number, r: number, fill: string, ry = r) =>
  `<ellipse cx="${x}" cy="${y}" rx="${r}" ry="${ry}" fill="${fill}"/>`;
/**
 * Corners are rounded by 4 units by default; a ribbon that must end flush passes 0.
 */
const box = (x: number, y: number, width: number, height: number, fill: string, rx = 4) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${rx}" fill="${fill}"/>`;

/** Of a size around its middle. */
const at = (x: number, y: number, size: number, drawing: string) =>
  `<g transform="translate(${x} ${y}) scale(${size / 100}) translate(-50 -50)">${drawing}</g>`;

/**
 * Fills nearly the whole square of 100, like the star and the moon, so callers set size and place
 * with `at`: a size of 16 makes it 16 percent as large.
 */
const heart = (fill: string) =>
  shape(
    'M50 88C20 66 8 48 8 33C8 19 19 10 31 10C40 10 47 15 50 23C53 15 60 10 69 10C81 10 92 19 92 33C92 48 80 66 50 88Z',
    fill,
  );
/**
 * The outline in the star's own colour, with the round joins of the outer SVG, softens its points.
 * It is added by replacing the end of the one path that `shape` returns, so `shape` has to keep
 * ending in `/>`.
 */
const star = (fill: string) =>
  shape('M50 6L62 36L94 39L69 59L77 91L50 73L23 91L31 59L6 39L38 36Z', fill).replace(
    '/>',
    ` stroke="${fill}" stroke-width="8"/>`,
  );
/**
 * A large arc of radius 42 forms the outer edge, and a flatter one of radius 36 leads back and
 * leaves the crescent.
 */
const moon = (fill: string) => shape('M60 10A42 42 0 1 0 90 66A36 36 0 0 1 60 10Z', fill);

/** `count` things around the middle, the first one at the top. */
const around = (count: number, radius: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => {
    // Goes clockwise: sine gives x, and the cosine is subtracted because y grows downwards in SVG.
    // With 12 things at radius 40, index 0 lands on (50, 10) and index 3 on (90, 50).
    const turn = (index / count) * 2 * Math.PI;
    // A size of 100 only moves the thing, so `draw` has to centre it on (50, 50) and choose its
    // size itself.
    return at(50 + radius * Math.sin(turn), 50 - radius * Math.cos(turn), 100, draw(index));
  }).join('');

/** Like a clock on which a star lights up each month. */
const months = (age: number) =>
  at(50, 50, 44, moon(sand)) +
  around(12, 40, (month) => (month < age ? at(50, 50, 15, star(butter)) : dot(50, 50, 2, sand)));

/**
 * Each triple is x, y and radius.
 */
const toes = (places: [number, number, number][]) => places.map(([x, y, r]) => dot(x, y, r, rose)).join('');
/**
 * Mouth and two eyes for a full square; the sun uses it as it is, the tooth at 90 percent and
 * moved up.
 */
const smile = line('M40 58C44 65 56 65 60 58', ink, 3) + dot(40, 48, 3, ink) + dot(60, 48, 3, ink);

/**
 * The printed drawings by the name that a layout asks for. SVG paints in the order of the text, so
 * within an entry the later pieces cover the earlier ones, and changing the order can hide a part.
 * The strings are put together once, when the module loads, so the helpers and colours they use
 * have to be declared above.
 */
const drawings: Record<string, string> = {
  heart: heart(rose) + at(50, 48, 40, heart(white)),
  scan:
    box(14, 6, 72, 88, sand) +
    box(21, 13, 58, 62, ink) +
    shape('M50 17L76 66C60 74 40 74 24 66Z', '#B7A89D') +
    dot(44, 50, 10, white) +
    dot(57, 57, 13, white, 9) +
    at(50, 84, 11, heart(clay)),
  cradle:
    line('M18 88C36 97 64 97 82 88', clay, 5) +
    shape('M56 46V16C76 16 90 28 90 46Z', clay) +
    shape('M10 46H90C88 72 72 84 50 84C28 84 12 72 10 46Z', sand) +
    box(10, 42, 44, 12, rose, 6) +
    at(50, 66, 16, heart(white)) +
    at(24, 20, 18, star(butter)),
  blocks:
    box(6, 52, 42, 42, sage) +
    box(52, 52, 42, 42, butter) +
    box(29, 6, 42, 42, rose) +
    at(27, 73, 24, star(white)) +
    at(73, 74, 24, heart(white)) +
    at(50, 27, 26, moon(white)),
  house:
    box(20, 42, 60, 50, sand) +
    shape('M50 8L94 48H6Z', clay) +
    box(42, 62, 16, 30, ink, 8) +
    at(50, 34, 17, heart(white)) +
    box(26, 56, 10, 12, white, 2) +
    box(64, 56, 10, 12, white, 2),
  letter: box(6, 20, 88, 62, sand, 6) + line('M8 24L50 58L92 24', white) + at(50, 58, 26, heart(clay)),
  present:
    box(14, 40, 72, 52, sky) +
    box(8, 30, 84, 18, '#8DB6C6') +
    box(43, 30, 14, 62, rose, 0) +
    line('M50 29C38 4 22 10 26 20C28 27 40 29 50 29C60 29 72 27 74 20C78 10 62 4 50 29', rose, 6),
  teapot:
    line('M74 44C94 38 96 70 72 70', sage, 7) +
    shape('M26 60C12 58 14 40 4 38L14 32C24 36 24 44 30 46Z', sage) +
    shape('M50 30C72 30 80 44 80 58C80 76 70 86 50 86C30 86 20 76 20 58C20 44 28 30 50 30Z', sage) +
    line('M30 36H70', white, 3) +
    dot(50, 24, 6, clay) +
    at(50, 60, 22, heart(white)),
  family: at(28, 44, 46, heart(clay)) + at(74, 42, 42, heart(sage)) + at(52, 74, 28, heart(butter)),
  moon: moon(butter) + at(68, 34, 18, star(sand)) + at(84, 14, 12, star(sand)) + dot(82, 44, 2, sand),
  duck:
    shape('M14 56C24 62 34 58 44 54H78C86 54 92 48 92 48C94 74 78 84 54 84C30 84 16 76 14 56Z', butter) +
    dot(36, 38, 20, butter) +
    dot(42, 56, 16, butter) +
    shape('M18 36C8 34 4 42 6 46C12 48 18 46 20 44Z', clay) +
    dot(32, 33, 3, ink) +
    line('M54 66C60 74 72 72 76 64', '#DDB964') +
    line('M4 92C12 86 20 86 28 92C36 98 44 98 52 92C60 86 68 86 76 92C84 98 90 96 96 92', sky),
  sun: around(12, 42, () => dot(50, 50, 5, butter)) + dot(50, 50, 30, butter) + smile,
  balloons:
    line('M28 46C30 66 46 74 50 96M52 40C52 62 50 80 50 96M76 50C74 68 54 76 50 96', sand, 2) +
    dot(26, 30, 17, rose, 21) +
    dot(76, 34, 16, sage, 20) +
    dot(51, 22, 17, butter, 21),
  tree:
    box(45, 56, 10, 38, clay) +
    dot(30, 48, 22, sage) +
    dot(70, 48, 22, sage) +
    dot(50, 30, 25, sage) +
    [28, 52, 72].map((x, index) => at(x, 50 - 18 * (index % 2), 12, heart(white))).join(''),
  ball:
    dot(50, 50, 42, sky) +
    shape('M24 17C44 34 44 66 24 83C2 66 2 34 24 17Z', rose) +
    shape('M76 17C56 34 56 66 76 83C98 66 98 34 76 17Z', butter),
  // One petal for each day.
  week: around(7, 28, () => dot(50, 50, 15, rose)) + dot(50, 50, 16, butter),
  cake:
    box(47, 16, 6, 24, sky, 2) +
    shape('M50 2C56 8 55 15 50 15C45 15 44 8 50 2Z', butter) +
    box(24, 40, 52, 24, rose, 6) +
    box(12, 62, 76, 28, sand, 6) +
    line('M26 48C32 56 38 56 43 48C48 56 54 56 58 48C63 56 69 56 74 48', white) +
    line('M4 93H96', clay),
  tooth:
    shape(
      'M28 12C38 8 44 15 50 15C56 15 62 8 72 12C92 20 84 50 77 66C72 78 70 94 62 94C54 94 57 70 50 70C43 70 46 94 38 94C30 94 28 78 23 66C16 50 8 20 28 12Z',
      '#DCEAEF',
    ) + at(50, 38, 90, smile),
  bowl:
    line('M62 40L86 10', clay, 6) +
    shape('M8 44H92C92 72 74 88 50 88C26 88 8 72 8 44Z', sky) +
    shape('M16 44C22 30 34 34 40 32C50 24 66 28 84 44Z', butter) +
    at(50, 66, 22, heart(white)),
  carrot:
    line('M66 34C66 20 72 10 78 6M68 34C78 28 88 26 95 28M67 33C74 22 84 16 90 14', sage, 6) +
    shape('M56 28C70 26 78 34 74 46C64 62 36 84 12 92C16 68 38 38 56 28Z', '#E8A070') +
    line('M44 44L52 50M34 62L42 67', white, 3),
  shoe:
    shape('M12 24C24 30 36 30 46 22C50 40 64 46 78 50C92 54 94 66 92 76H12C8 60 8 40 12 24Z', clay) +
    box(8, 74, 86, 12, sand, 6) +
    line('M48 40L58 34M56 46L66 40', white),
  steps: at(28, 68, 52, 'foot') + at(74, 32, 52, 'foot'),
  boat:
    shape('M48 6V60H10C18 36 32 18 48 6Z', sand) +
    shape('M54 18C70 28 80 44 84 60H54Z', rose) +
    shape('M6 66H94C90 80 82 86 72 86H28C16 86 8 80 6 66Z', clay) +
    line('M4 94C14 88 24 88 34 94C44 100 56 100 66 94C76 88 86 88 96 94', sky),
  hand:
    line('M34 56L24 24M46 50L42 12M58 50L62 13M68 56L80 28M70 74L90 60', rose, 13) +
    shape('M28 56C32 44 68 42 74 56C82 76 70 94 50 94C32 94 24 76 28 56Z', rose),
  foot:
    shape(
      'M34 40C46 32 66 34 72 46C80 62 62 68 64 82C65 92 56 97 48 96C36 94 34 82 34 70C34 58 26 48 34 40Z',
      rose,
    ) +
    toes([
      [32, 24, 9],
      [48, 18, 6.5],
      [60, 20, 5.8],
      [70, 26, 5.2],
      [78, 34, 4.6],
    ]),
};
// An object literal cannot use its own entries, so `steps` first holds the word `foot` where a
// drawing belongs. Both places are filled in here, which gives two feet at 52 percent, one low on
// the left and one high on the right.
drawings.steps = drawings.steps!.replaceAll('foot', drawings.foot!);
// Adds `months1` to `months11`. In `months3` the places 0, 1 and 2 carry stars, clockwise from the
// top, and the other nine carry dots.
for (let age = 1; age < 12; age += 1) drawings[`months${age}`] = months(age);

/**
 * A pair mirrored on the middle line, where `x` is the distance from 50: `ears(27, 26, ...)` puts
 * them at 23 and 77. Both radii stand before the colour here, unlike in `dot`.
 */
const ears = (x: number, y: number, rx: number, ry: number, fill: string) =>
  dot(50 - x, y, rx, fill, ry) + dot(50 + x, y, rx, fill, ry);
/**
 * Eyes are a pair too, at 36 and 64. The animals share them and sit on the same square, so a face
 * has to leave room for them at a height of 52.
 */
const eyes = ears(14, 52, 3, 3, ink);
/**
 * A small triangle, a stem and a mouth in one stroked path.
 */
const nose = line('M46 62H54L50 66ZM50 66V70M43 71C45 75 55 75 57 71', ink, 2.5);

/** Who smiles where a photo will be, and on which ground. */
const faces: Record<string, [ground: string, face: string]> = {
  bear: [
    '#F6EADD',
    ears(27, 26, 13, 13, '#CFA582') +
      dot(50, 54, 35, '#DDB693', 32) +
      dot(50, 66, 14, white, 11) +
      eyes +
      nose,
  ],
  bunny: [
    '#FAE6E3',
    ears(15, 20, 9, 24, '#F7F1EC') + ears(15, 22, 4, 16, rose) + dot(50, 60, 32, '#F7F1EC', 29) + eyes + nose,
  ],
  chick: [
    '#E4EFF3',
    dot(50, 54, 34, butter) +
      line('M50 20C48 12 54 8 58 10', butter, 5) +
      eyes +
      shape('M42 60H58L50 69Z', clay),
  ],
  koala: [
    '#E6F0E9',
    ears(33, 36, 17, 17, '#B9C3C9') +
      ears(33, 37, 10, 10, white) +
      dot(50, 54, 32, '#C9D2D7', 30) +
      eyes +
      dot(50, 61, 6, ink, 8.5),
  ],
  fox: [
    '#FBF1D6',
    shape('M18 14C32 16 42 26 46 36L20 50Z', clay) +
      shape('M82 14C68 16 58 26 54 36L80 50Z', clay) +
      shape('M50 28C76 28 86 46 84 56C76 76 62 86 50 86C38 86 24 76 16 56C14 46 24 28 50 28Z', '#E3A08A') +
      dot(50, 72, 16, white, 12) +
      eyes +
      nose,
  ],
};

/**
 * What to draw and how large; the name is a key of `faces` or of `drawings`.
 */
interface Picture {
  name: string;
  /** In pixels. */
  width: number;
  height: number;
}

/** A drawing that is printed, or a face on a ground where a photo will be. */
export function babyBookPicture({ name, width, height }: Picture): Buffer {
  // Faces are looked up first, so a name in both tables would give the face. A printed drawing
  // gets no ground and stays transparent around its lines.
  const [ground, drawing] = faces[name] ?? ['none', drawings[name]];
  if (!drawing) throw new Error(`There is no drawing ${name}`);
  // Measured by the shorter side, so the drawing fits and keeps its shape. At 240 by 180 a printed
  // drawing is 180 units large and a face 90, which leaves a wide border of its ground.
  const size = Math.min(width, height) * (faces[name] ? 0.5 : 1);
  // The ground covers the whole picture while the drawing stays square in the middle. Fill, line
  // ends and joins are set once on this element, and the paths rely on inheriting them.
  return Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" fill="none"
    stroke-linecap="round" stroke-linejoin="round">
    <rect width="100%" height="100%" fill="${ground}"/>${at(width / 2, height / 2, size, drawing)}</svg>`);
}
