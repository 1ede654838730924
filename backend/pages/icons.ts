/*
 * Builds an SVG icon from a fixed set of drawings, with the lines in the colour of the given
 * brand.
 */
import { brandColorOf } from '../core/brandColor.ts';
import { lookUp } from '../core/lookUp.ts';

/**
 * Drawn for a field of 48 by 48. Colour, thickness and line ends come from the surrounding `svg`
 * element, so a drawing holds shapes only.
 */
const drawings: Record<string, string> = {
  support: '<path d="M14 30v-6a10 10 0 0 1 20 0v6M14 28h-2v6h4v-6zm20 0h2v6h-4v-6zm0 6a6 6 0 0 1-6 4h-3"/>',
  repair: '<rect x="15" y="10" width="18" height="28" rx="3"/><path d="m24 14-4 8 7 2-5 9"/>',
  privacy: '<path d="M24 10 13 14v9c0 8 5 12 11 15 6-3 11-7 11-15v-9zM19 24l4 4 7-8"/>',
  photos:
    '<rect x="10" y="14" width="28" height="21" rx="3"/><path d="m13 32 8-9 6 6 4-4 5 5"/><circle cx="30" cy="20" r="2"/>',
};

/**
 * The name comes without its `.svg`, and an unknown one gives null. A missing brand is looked up
 * as an empty string.
 */
export function icon(name: string, brand: string | null): Response | null {
  const drawing = lookUp(drawings, name);
  if (!drawing) return null;
  // As thick as the app's own icons beside it.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48" width="96" height="96" fill="none" stroke="${brandColorOf(brand ?? '')}" stroke-width="2.2" stroke-linecap="round" stroke-linejoin="round">${drawing}</svg>`;
  return new Response(svg, { headers: { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=3600' } });
}
