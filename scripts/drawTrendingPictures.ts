// Draws the pictures of trending content: `node scripts/drawTrendingPictures.ts`, after a change of a drawing.
// The scenes ship with the app and fit whatever is trending; the topics head the local pages about them.
import { chromium } from '@playwright/test';
import { findChromium } from './chromium.ts';

/**
 * These colours are shared by topics and scenes, so a change here shows in many pictures. `ink`
 * also colours the hair, except grey hair.
 */
const ink = '#1f2a44';
const cream = '#fff6e5';
const gold = '#ffc857';
const coral = '#f2735f';
const teal = '#2a9d8f';
const blue = '#3d6fd1';
/**
 * `person` picks its skin by `isDeep`, while hands and fingers are given theirs by the scene. The
 * two have to agree: the first scene pairs `true` with `deepSkin`.
 */
const paleSkin = '#f3c3a5';
const deepSkin = '#a9714f';

/**
 * The place is the upper left corner, while that of a disc is its centre.
 */
const box = (x: number, y: number, width: number, height: number, fill: string, radius = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;
const disc = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;
const shape = (path: string, fill: string) => `<path d="${path}" fill="${fill}"/>`;
/**
 * Without fill="none" SVG would fill the area that an open path spans with black.
 */
const line = (path: string, color: string, width: number) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
/**
 * Scales the parts about their own origin and then moves that origin to the place. A fir at y 290
 * in scale 1.4 has its tip, drawn at -100, at 290 - 140 = 150. Stroke widths grow along.
 */
const at = (x: number, y: number, scale: number, ...parts: string[]) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${parts.join('')}</g>`;
/**
 * Reaches from `top` down to the lower edge at 320, over the full width. It hides what was drawn
 * before it there.
 */
const ground = (fill: string, top = 0) => box(0, top, 800, 320 - top, fill);

const cloud = (x: number, y: number, scale = 1) =>
  at(x, y, scale, box(-60, 0, 120, 30, '#fff', 15), disc(-14, 2, 26, '#fff'), disc(22, 6, 19, '#fff'));
/**
 * The three waves are 280 + 280 + 240 = 800 wide, the width of the picture. From `y` at the left
 * edge the ridge ends 20 higher at the right.
 */
const hills = (y: number, fill: string) => shape(`M0 ${y}q130-70 280-10t280-20 240 10V320H0Z`, fill);
/**
 * The place is the foot of the trunk, which reaches 2 below it so that it sinks into the ground.
 */
const fir = (x: number, y: number, scale: number, fill = '#1d6b60') =>
  at(x, y, scale, box(-4, -12, 8, 14, ink), shape('M0-100 24-54H13L34-10h-68l21-44h-11Z', fill));
/**
 * The place is the middle of the pot's base. The leaves end at -40, below the rim at -46, so the
 * pot has to come last to cover their stems.
 */
const plant = (x: number, y: number, scale = 1, pot = coral) =>
  at(
    x,
    y,
    scale,
    shape('M0-40C-30-70-20-110 0-130 20-110 30-70 0-40', teal),
    shape('M0-40C-40-44-58-70-58-98-26-92-4-72 0-40 4-72 26-92 58-98 58-70 40-44 0-40', '#1d6b60'),
    shape('M-30-46h60L22 0h-44Z', pot),
  );
/**
 * The handle comes first, so that the cup covers its ends.
 */
const mug = (x: number, y: number) =>
  at(
    x,
    y,
    1,
    line('M20-38c24 0 24 26 0 26', gold, 7),
    box(-22, -48, 44, 48, gold, 8),
    line('M-6-60q-8-10 0-20M8-60q-8-10 0-20', '#fff', 4),
  );
/**
 * The place lies on the middle axis, 64 below the top. The ropes run from 66 to 90 and come first:
 * the envelope, down to 68, and the basket, from 88, cover their ends.
 */
const balloon = (x: number, y: number, scale: number, fill: string) =>
  at(
    x,
    y,
    scale,
    line('M-14 66-9 90M14 66 9 90', ink, 2),
    shape('M-15 68C-90 0-56-64 0-64S90 0 15 68Z', fill),
    shape('M-6 68C-34 0-24-64 0-64S34 0 6 68Z', cream),
    box(-13, 88, 26, 18, ink, 4),
  );
/**
 * Stands on y 280, where the road of the street begins, whatever its height: one of 160 has its
 * eaves at 120 and its ridge at 70. The roof is 130 wide, so houses set 130 apart just touch.
 */
const house = (x: number, height: number, fill: string) =>
  at(
    x,
    280 - height,
    1,
    box(0, 0, 110, height, fill),
    shape('M-10 0 55-50 120 0Z', ink),
    box(18, 20, 26, 30, cream, 3),
    box(66, 20, 26, 30, cream, 3),
    box(40, height - 48, 30, 48, ink, 3),
  );
/**
 * The place is the middle of the print, and `turn` is in degrees, clockwise. The picture leaves 12
 * free at the top and sides and 36 below, as on an instant photo.
 */
const photo = (x: number, y: number, turn: number, sky: string) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">${box(-66, -76, 132, 152, '#fff', 6)}${box(-54, -64, 108, 104, sky)}${disc(24, -34, 13, cream)}${shape('M-54 40-18-18 8 18 24 0 54 40Z', ink)}</g>`;

/**
 * Each key becomes the name of a file. The parts are painted in order, later ones over earlier
 * ones, so the ground comes first. In `street` a second ground follows the houses and firs, to
 * cover the ends of the trunks.
 */
const topics = {
  camera: [
    ground('#ffe1c6'),
    disc(400, 170, 190, '#ffd0a6'),
    photo(130, 150, -12, coral),
    photo(672, 176, 10, teal),
    box(350, 62, 100, 50, ink, 12),
    box(288, 78, 36, 24, coral, 6),
    box(266, 92, 268, 164, ink, 24),
    box(266, 136, 268, 84, blue),
    disc(400, 178, 66, cream),
    disc(400, 178, 52, ink),
    disc(400, 178, 30, blue),
    disc(388, 166, 9, '#fff'),
    box(482, 106, 32, 16, gold, 5),
  ],
  balloons: [
    ground('#bfe3f5'),
    cloud(120, 70),
    cloud(690, 130, 1.2),
    hills(270, '#8cc9b0'),
    hills(312, teal),
    balloon(400, 110, 1.25, coral),
    balloon(240, 150, 0.65, blue),
    balloon(560, 70, 0.55, gold),
  ],
  trail: [
    ground('#fdebc8'),
    disc(560, 90, 48, gold),
    shape('M40 260 250 50 400 200 480 130 660 260Z', '#7f93c4'),
    shape('M250 50 306 106 270 98 248 120 228 96 196 104Z', '#fff'),
    hills(246, '#6dbb9c'),
    shape('M300 320c170-40 30-60 130-82h24c-60 24 120 40 20 82Z', cream),
    fir(110, 290, 1.4),
    fir(190, 270, 0.9),
    fir(640, 280, 1.1),
    fir(724, 304, 1.6),
  ],
  street: [
    ground('#d5ecf7'),
    cloud(100, 60, 0.9),
    disc(700, 64, 36, gold),
    hills(240, '#a9d8c0'),
    house(150, 120, coral),
    house(280, 160, gold),
    house(410, 130, blue),
    house(540, 110, teal),
    fir(84, 280, 1.2),
    fir(716, 280, 1.3),
    ground('#56637a', 280),
    line('M40 302h70m70 0h70m70 0h70m70 0h70m70 0h70m70 0h70', cream, 4),
  ],
  'living-room': [
    ground('#34406b'),
    disc(400, 140, 210, '#3f4e82'),
    ground(ink, 280),
    box(250, 44, 300, 172, ink, 10),
    box(260, 54, 280, 152, coral, 4),
    disc(470, 104, 26, gold),
    shape('M260 206 350 110l60 66 40-36 90 66Z', '#7a3b62'),
    box(220, 228, 360, 42, '#d9a066', 8),
    line('M250 270v14m300-14v14', '#d9a066', 8),
    plant(670, 284, 1.2),
    line('M130 120v162m-26 0h52', cream, 6),
    shape('M104 60h52l20 64H84Z', gold),
  ],
  desk: [
    ground('#dfe6fb'),
    disc(400, 190, 200, '#cdd8f7'),
    ground('#d9a066', 264),
    box(286, 84, 228, 164, ink, 12),
    box(298, 96, 204, 140, '#fff', 4),
    box(312, 110, 80, 66, teal, 6),
    line('M408 118h78m-78 24h60m-60 24h70M316 198h168m-168 20h110', '#b8c4e6', 8),
    box(256, 246, 288, 18, '#7f93c4', 8),
    plant(150, 264, 1.2),
    mug(620, 264),
    box(690, 164, 56, 100, ink, 10),
    box(696, 172, 44, 84, coral, 5),
  ],
};

/** From the chest up; the place is the middle of the lower edge. */
const person = (
  x: number,
  y: number,
  scale: number,
  hair: keyof typeof hairs,
  shirt: string,
  isDeep = false,
) => {
  // The darker shade is for neck and ears, which sets them off from the face.
  const [skin, shade] = isDeep ? [deepSkin, '#8d5a3c'] : [paleSkin, '#e2a685'];
  const [behind, front] = hairs[hair];
  // From back to front: hair behind the head, shirt, neck, ears, face, the front of the hair, eyes
  // and mouth. Long hair would cover the ears, so they are left out. At y 326 in scale 2.6 the
  // hair begins at about 326 - 98 × 2.6 = 71, and the shirt runs past the picture's lower edge.
  return at(
    x,
    y,
    scale,
    behind,
    shape('M-42 0c0-22 11-33 30-37h24c19 4 30 15 30 37Z', shirt),
    shape('M-8-54H8v15a8 8 0 0 1-16 0Z', shade),
    hair === 'long' ? '' : disc(-17, -66, 4.5, shade) + disc(17, -66, 4.5, shade),
    shape('M-17-73a17 17 0 0 1 34 0v9a17 17 0 0 1-34 0Z', skin),
    shape(front, hair === 'grey' ? '#c9cfda' : ink),
    disc(-6.5, -65, 1.7, ink),
    disc(6.5, -65, 1.7, ink),
    line('M-5-56.5q5 4.5 10 0', ink, 1.8),
  );
};
/**
 * For each style, what lies behind the head and the path of what lies over the face. `person`
 * reads this only when called, so it may stand above; `scenes` calls it while the module loads and
 * has to stay below.
 */
const hairs = {
  short: ['', 'M-18-67c-5-19 4-31 20-31 15 0 22 12 16 31h-2c0-7-3-12-7-15-8 4-18 4-24 2-2 3-2 8-2 13Z'],
  grey: ['', 'M-18-67c-5-19 4-31 20-31 15 0 22 12 16 31h-2c0-7-3-12-7-15-8 4-18 4-24 2-2 3-2 8-2 13Z'],
  bun: [disc(4, -100, 9, ink), 'M-18-70c-2-17 6-26 18-26s20 9 18 26c-2-8-8-14-18-14s-16 6-18 14Z'],
  long: [
    shape('M-22-70c0-18 9-28 22-28s22 10 22 28c0 14 3 24 7 32-10 5-48 5-58 0 4-8 7-18 7-32Z', ink),
    'M-18-66c-4-20 5-30 18-30s22 10 18 30c-1-8-6-14-12-17-6 6-16 9-21 9-2 2-3 5-3 8Z',
  ],
} as const;

/** A phone from the front, upright in a hand that comes from the left; the place is its middle. */
const heldPhone = (x: number, y: number, skin: string, screen: string) =>
  at(
    x,
    y,
    1,
    shape('M-58 84c-6-34-2-62 30-72h30v62c-18 8-30 16-34 34Z', skin),
    box(-34, -70, 68, 138, ink, 13),
    box(-29, -65, 58, 128, screen, 9),
    box(-18, -44, 36, 36, '#fff', 8),
    line('M-14 12h28m-28 16h18', '#fff', 7),
    ...[2, 19, 36].map((finger) => box(25, finger, 18, 13, skin, 6.5)),
    `<g transform="rotate(24 -34 34)">${box(-42, 6, 17, 46, skin, 8.5)}</g>`,
  );
/**
 * Drawn after the held phone, so that its round end covers the wrist. In the first scene it ends
 * at (498, 260) with a radius of 22, and the hand's open edge runs from (488, 246) to (514, 270),
 * just within.
 */
const sleeve = (path: string, color: string) => line(path, color, 44);
/**
 * Has to follow a person who sits behind it: the shirt ends at 290 and the table, from 276 on,
 * hides its lower edge.
 */
const table = (color = '#d9a066') => ground(color, 276);

/**
 * The position in this list numbers the file, default-00 to default-05, so a new order gives the
 * names to other pictures. The video call nests `svg` elements because these clip what leaves
 * their frame, as the caller's shoulders do.
 */
const scenes = [
  [
    ground('#ffe1c6'),
    disc(400, 176, 200, '#ffd0a6'),
    plant(150, 320, 1.6, blue),
    person(350, 326, 2.6, 'long', teal, true),
    heldPhone(546, 162, deepSkin, coral),
    sleeve('M428 320q52 6 70-60', teal),
  ],
  [
    ground('#dfe6fb'),
    disc(400, 190, 200, '#cdd8f7'),
    person(400, 290, 2.6, 'short', coral),
    table(),
    box(304, 182, 192, 102, ink, 12),
    disc(400, 230, 11, '#7f93c4'),
    box(274, 278, 252, 14, '#7f93c4', 7),
    mug(620, 282),
    plant(160, 284, 1.3, gold),
  ],
  [
    ground('#d8f0e6'),
    disc(400, 180, 200, '#bfe5d5'),
    person(264, 326, 2.5, 'grey', blue),
    person(536, 326, 2.5, 'bun', gold, true),
    box(312, 184, 176, 124, ink, 12),
    box(320, 192, 160, 108, '#fff', 6),
    box(332, 204, 60, 52, teal, 6),
    line('M408 214h56m-56 20h40M336 276h128', '#b8dccf', 8),
    ...[212, 229, 246, 263].map(
      (y) => box(302, y, 20, 13, paleSkin, 6.5) + box(478, y, 20, 13, deepSkin, 6.5),
    ),
  ],
  [
    ground('#e6defa'),
    disc(400, 176, 200, '#d6caf5'),
    box(90, 196, 620, 200, '#8f7cc9', 44),
    person(370, 330, 2.5, 'bun', cream),
    line('M322 166v-12a48 52 0 0 1 96 0v12', coral, 11),
    box(308, 146, 24, 46, coral, 12),
    box(408, 146, 24, 46, coral, 12),
    heldPhone(562, 168, paleSkin, blue),
    sleeve('M446 324q50 6 68-58', cream),
  ],
  [
    ground('#cfe8f7'),
    disc(400, 176, 200, '#b9dcf1'),
    table(),
    shape('M356 276h88l18 16H338Z', '#7f93c4'),
    box(256, 44, 288, 236, ink, 16),
    box(266, 54, 268, 216, '#ffe1c6', 8),
    `<svg x="266" y="54" width="268" height="216">${person(134, 222, 1.9, 'short', teal)}</svg>`,
    `<svg x="462" y="64" width="62" height="76">${box(0, 0, 62, 76, '#d8f0e6', 8)}${person(31, 80, 0.68, 'long', coral, true)}</svg>`,
    mug(640, 282),
    plant(150, 284, 1.3),
  ],
  [
    ground('#fdebc8'),
    disc(400, 176, 200, '#fbdfa8'),
    person(290, 326, 2.6, 'short', blue),
    heldPhone(610, 150, paleSkin, teal),
    sleeve('M364 312q150 10 198-66', blue),
    person(450, 336, 2, 'long', coral),
  ],
];

/**
 * The paths are relative, so the script has to be started from the root of the repository.
 */
const files = [
  ...Object.entries(topics).map(([name, parts]) => ({
    path: `backend/content/trending/${name}.png`,
    parts,
  })),
  ...scenes.map((parts, index) => ({
    path: `src/content/images/yvk/content/trending/default-0${index}.png`,
    parts,
  })),
];

const browser = await chromium.launch({ executablePath: findChromium() });
/**
 * The same size as the `svg` below, and the size that `ground` and `hills` reckon with; a change
 * has to reach them all.
 */
const page = await browser.newPage({ viewport: { width: 800, height: 320 } });
for (const { path, parts } of files) {
  // Replaces the whole page, so nothing of the picture before remains. Without the style the
  // body's default margin would shift the drawing and cut it off at the right and below.
  await page.setContent(
    `<style>body{margin:0}svg{display:block}</style><svg width="800" height="320">${parts.join('')}</svg>`,
  );
  await page.screenshot({ path });
}
// A browser left open would keep the script from ending.
await browser.close();
