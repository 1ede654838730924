/*
 * Writes the colours to the root element's data attributes.
 */
import type { AppColors } from './index';

export function showAppColors(colors: AppColors): void {
  Object.assign(globalThis.document?.documentElement.dataset ?? {}, colors);
}
