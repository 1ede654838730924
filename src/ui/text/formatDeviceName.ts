export const NBSP = '\u00A0';

/** Keeps a last word of one or two characters on the line of the word before it. */
export const formatDeviceName = (name: string): string => name.replace(/ (?=[^ ]{0,2}$)/, NBSP);
