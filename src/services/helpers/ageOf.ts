/**
 * How long ago a stored moment was, in milliseconds. One in the future was written by a wrong clock: it counts as long
 * ago, or it would hold things up for months. So does one that can't be read.
 */
export function ageOf(moment: number): number {
  const age = Date.now() - moment;
  return age >= 0 ? age : Number.POSITIVE_INFINITY;
}
