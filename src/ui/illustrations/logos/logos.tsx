/*
 * Holds an empty table: no illustration name has a drawing here.
 */
import type { Drawings } from '../drawings';

export const logos: Drawings = {};
