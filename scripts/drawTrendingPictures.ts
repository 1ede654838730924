// Draws the pictures of trending content: `node scripts/drawTrendingPictures.ts`, after a change of a drawing.
// Six ship with the app, and six lie on the local asset server.
import { chromium } from '@playwright/test';
import { findChromium } from './chromium.ts';

const ink = '#1f2a44';
const cream = '#fff6e5';
const gold = '#ffc857';
const coral = '#f2735f';
const teal = '#2a9d8f';
const blue = '#3d6fd1';

const box = (x: number, y: number, width: number, height: number, fill: string, radius = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;
const disc = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;
const shape = (path: string, fill: string) => `<path d="${path}" fill="${fill}"/>`;
const line = (path: string, color: string, width: number) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
const at = (x: number, y: number, scale: number, ...parts: string[]) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${parts.join('')}</g>`;
const ground = (fill: string, top = 0) => box(0, top, 800, 320 - top, fill);

const cloud = (x: number, y: number, scale = 1) =>
  at(x, y, scale, box(-60, 0, 120, 30, '#fff', 15), disc(-14, 2, 26, '#fff'), disc(22, 6, 19, '#fff'));
const hills = (y: number, fill: string) => shape(`M0 ${y}q130-70 280-10t280-20 240 10V320H0Z`, fill);
const fir = (x: number, y: number, scale: number, fill = '#1d6b60') =>
  at(x, y, scale, box(-4, -12, 8, 14, ink), shape('M0-100 24-54H13L34-10h-68l21-44h-11Z', fill));
const plant = (x: number, y: number, scale = 1, pot = coral) =>
  at(
    x,
    y,
    scale,
    shape('M0-40C-30-70-20-110 0-130 20-110 30-70 0-40', teal),
    shape('M0-40C-40-44-58-70-58-98-26-92-4-72 0-40 4-72 26-92 58-98 58-70 40-44 0-40', '#1d6b60'),
    shape('M-30-46h60L22 0h-44Z', pot),
  );
const mug = (x: number, y: number) =>
  at(
    x,
    y,
    1,
    line('M20-38c24 0 24 26 0 26', gold, 7),
    box(-22, -48, 44, 48, gold, 8),
    line('M-6-60q-8-10 0-20M8-60q-8-10 0-20', '#fff', 4),
  );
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
const photo = (x: number, y: number, turn: number, sky: string) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">${box(-66, -76, 132, 152, '#fff', 6)}${box(-54, -64, 108, 104, sky)}${disc(24, -34, 13, cream)}${shape('M-54 40-18-18 8 18 24 0 54 40Z', ink)}</g>`;
const stars = Array.from({ length: 34 }, (_, n) =>
  disc((n * 197) % 800, (n * n * 31) % 170, 1.5 + (n % 2), cream),
).join('');

const onTheServer = {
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

const builtIn = [
  [
    ground('#ffd9b8'),
    disc(400, 196, 92, coral),
    cloud(170, 70),
    cloud(640, 96, 0.8),
    ground(blue, 200),
    line('M330 222h140m-110 24h80m-56 24h32', '#ffd9b8', 7),
    at(590, 232, 1, shape('M-52 0h104L32 22h-64Z', ink), shape('M4-8v-112L58-8ZM-6-8v-84L-48-8Z', cream)),
  ],
  [
    ground('#d8f0e6'),
    disc(400, 180, 190, '#bfe5d5'),
    line('M300 190c0-170 200-170 200 0', ink, 20),
    box(272, 160, 60, 104, coral, 26),
    box(468, 160, 60, 104, coral, 26),
    line(
      'M90 150v30m32-60v90m32-120v150m32-110v70m32-45v20M582 155v20m32-55v90m32-110v130m32-100v70m32-50v30',
      teal,
      12,
    ),
  ],
  [
    ground('#26315a'),
    stars,
    disc(630, 76, 38, cream),
    disc(648, 64, 34, '#26315a'),
    hills(236, '#34506e'),
    hills(296, '#1c4a4c'),
    shape('M300 280 400 140 500 280Z', gold),
    shape('M368 280 400 190 432 280Z', coral),
    fir(150, 290, 1.6, teal),
    fir(230, 280, 1, teal),
    fir(640, 290, 1.3, teal),
  ],
  [
    ground('#fdebc8'),
    box(250, 30, 300, 210, '#fff', 12),
    box(262, 42, 276, 186, '#bfe3f5', 4),
    disc(480, 92, 28, gold),
    line('M400 42v186', '#fff', 10),
    ground('#d9a066', 264),
    plant(150, 264, 1.4, blue),
    plant(340, 264, 0.9),
    mug(480, 264),
    plant(650, 264, 1.2, ink),
  ],
  [
    ground('#e6defa'),
    disc(400, 170, 190, '#d6caf5'),
    photo(190, 170, -10, gold),
    photo(610, 160, 9, blue),
    box(332, 32, 136, 256, ink, 24),
    box(342, 42, 116, 236, coral, 16),
    disc(420, 110, 20, cream),
    shape('M342 230 384 150l30 46 16-20 28 44v42q0 16-16 16h-84q-16 0-16-16Z', teal),
    box(380, 50, 40, 9, ink, 5),
  ],
  [
    ground('#cfe8f7'),
    cloud(130, 80),
    cloud(680, 60, 0.9),
    hills(286, '#8cc9b0'),
    line('M296 250 350 160h120l34 90M350 160l44 90h-98m98 0 76-90-10-32h30M350 160l-8-22', coral, 9),
    line('M324 136h38', ink, 10),
    ...[296, 504].map((x) => line(`M${x} 194a56 56 0 1 0 .1 0`, ink, 9)),
    fir(110, 300, 1.3),
    fir(700, 290, 1.1),
  ],
];

const files = [
  ...Object.entries(onTheServer).map(([name, parts]) => ({
    path: `backend/content/trending/${name}.png`,
    parts,
  })),
  ...builtIn.map((parts, index) => ({
    path: `src/content/images/yvk/content/trending/default-0${index}.png`,
    parts,
  })),
];

const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage({ viewport: { width: 800, height: 320 } });
for (const { path, parts } of files) {
  await page.setContent(
    `<style>body{margin:0}svg{display:block}</style><svg width="800" height="320">${parts.join('')}</svg>`,
  );
  await page.screenshot({ path });
}
await browser.close();
