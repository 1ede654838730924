const asciiOf = (text: string) => text.replace(/[^A-Za-z0-9 ]/g, '');

/**
 * Whether the typed text names the thing: marks and accented letters may be left out. A name without any letter or
 * digit that would remain, but with letters of another script, must be typed as it is.
 */
export function isNameConfirmed(typed: string, name: string): boolean {
  const isOfOtherScript = !asciiOf(name).trim() && /[\p{L}\p{N}]/u.test(name);
  if (isOfOtherScript) return typed.normalize().trim() === name.normalize().trim();
  return asciiOf(typed) === asciiOf(name);
}
