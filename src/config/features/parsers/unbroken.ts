/** A blank and a hyphen at which no line breaks. */
const characters = { space: '\u00A0', hyphen: '\u2011' } as const;

export const unbroken = (text: string): string =>
  text.replaceAll(' ', characters.space).replaceAll('-', characters.hyphen);
