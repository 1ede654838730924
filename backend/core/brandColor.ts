import { brandings } from '../seed.ts';
import { lookUp } from './lookUp.ts';

/** What a partner firm's pictures and pages are drawn in. */
export const brandColorOf = (brandingKey: string): string =>
  lookUp(brandings, brandingKey)?.color ?? '#0070b9';
