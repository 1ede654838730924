/*
 * Turns a source of 32-bit words into fractions and whole numbers, one word to a draw.
 */
import type { SecureRandom } from '.';

/** @param randomWord 32 random bits */
export const randomNumbers = (randomWord: () => number) =>
  ({
    generateRandomValue: async () => randomWord() / 2 ** 32,
    // The added 1 lets high itself come up: from 1 to 6, a word of 2 ** 31 gives 1 + floor(0.5 *
    // 6) = 4.
    generateRandomValueInRange: async (low: number, high: number) =>
      low + Math.floor((randomWord() / 2 ** 32) * (high - low + 1)),
  }) satisfies SecureRandom;
