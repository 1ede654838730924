/*
 * Serves random draws from a queue of prepared words, oldest first, and from the crypto source
 * once the queue is empty.
 */
import { untilRestart } from '../phone/reset';
import { standIn } from '../phone/standIn';
import type { SecureRandom } from '.';
import { randomNumbers } from './randomNumbers';

const prepared = untilRestart(() => ({ words: [] as number[] }));

export const RNSecureRandomNumber: SecureRandom = standIn(
  'RNSecureRandomNumber',
  randomNumbers(() => prepared.words.shift() ?? crypto.getRandomValues(new Uint32Array(1))[0] ?? 0),
);

/**
 * Fractions are stored as words, which the draw divides again: 0.5 is kept as 2 ** 31 and comes
 * out as 0.5.
 */
export const controls = {
  /** The next draws are these fractions: `phone.secureRandom.prepare(0, 0.5)` */
  prepare: (...fractions: number[]) => void prepared.words.push(...fractions.map((part) => part * 2 ** 32)),
};
