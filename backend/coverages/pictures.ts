/*
 * Serves the coverage pictures from one folder and makes the full addresses by which answers point
 * to them.
 */
import type { Context } from '../core/context.ts';
import { pictureIn } from '../core/pictureIn.ts';

const folder = 'backend/coverages/pictures';

export const coveragePictures = ({ path }: Context): Response | null => pictureIn(folder, path);

export const pictureAddress = (name: string, { base }: Context): string =>
  new URL(`coverages/${name}.png`, base).href;
