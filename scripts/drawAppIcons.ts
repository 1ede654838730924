// Draws the pictures of the native apps into assets/: `npm run icons`, after a change of the drawing or of a colour.
// An icon a tenant in its colour; the other two are white and lie on the colour that app.config.ts names.
import { mkdirSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { tenantIdentities } from '../src/platform/whitelabel/tenantIdentities.ts';
import { brandColor } from '../src/ui/theme/tenantColors.ts';
import { findChromium } from './chromium.ts';

const size = 1024;

const shield =
  'M626 478c48 32 88 46 134 46v96c0 88-54 142-134 176-80-34-134-88-134-176v-96c46 0 86-14 134-46Z';
const tick = 'm566 630 44 44 80-88';

/** A phone and the shield that covers it. What isn't white lets the ground through. */
const mark = `
  <mask id="phone">
    <rect width="${size}" height="${size}" fill="#fff"/>
    <rect x="304" y="262" width="236" height="500" rx="34" fill="#444"/>
    <rect x="382" y="290" width="80" height="24" rx="12" fill="#fff"/>
    <path d="${shield}" fill="#000" stroke="#000" stroke-width="56" stroke-linejoin="round"/>
  </mask>
  <mask id="shield">
    <rect width="${size}" height="${size}" fill="#fff"/>
    <path d="${tick}" fill="none" stroke="#000" stroke-width="38" stroke-linecap="round" stroke-linejoin="round"/>
  </mask>
  <rect x="264" y="222" width="316" height="580" rx="70" fill="#fff" mask="url(#phone)"/>
  <path d="${shield}" fill="#fff" stroke="#fff" stroke-width="12" stroke-linejoin="round" mask="url(#shield)"/>`;

const icon = (background: string) =>
  `<rect width="${size}" height="${size}" fill="${background}"/><g transform="translate(-77 -77) scale(1.15)">${mark}</g>`;

const pictures = {
  ...Object.fromEntries(
    Object.keys(tenantIdentities).map((tenant) => [`icons/${tenant}.png`, icon(brandColor(tenant))]),
  ),
  // Android cuts this one to a circle of two thirds of its width.
  'icon-foreground.png': `<g transform="translate(128 128) scale(0.75)">${mark}</g>`,
  'splash.png': `<g transform="translate(-256 -256) scale(1.5)">${mark}</g>`,
};

mkdirSync('assets/icons', { recursive: true });
const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage({ viewport: { width: size, height: size } });
for (const [file, drawing] of Object.entries(pictures)) {
  await page.setContent(
    `<style>body{margin:0}svg{display:block}</style><svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}">${drawing}</svg>`,
  );
  await page.screenshot({ path: `assets/${file}`, omitBackground: true });
}
await browser.close();
