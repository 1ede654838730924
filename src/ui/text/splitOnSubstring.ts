/** Cuts a text around a phrase; nothing when the phrase doesn't occur exactly once. */
export function splitOnSubstring({ text, substring }: { text: string; substring: string }) {
  if (!text || !substring) return undefined;
  const [prefix, suffix, ...more] = text.split(substring);
  if (prefix === undefined || suffix === undefined || more.length > 0) return undefined;
  return { prefix, substring, suffix };
}
