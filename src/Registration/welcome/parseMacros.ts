interface Macro {
  macro: string;
  text: string;
}

/** Replaces every macro in turn, also in what an earlier one has put in. */
export const parseMacros = (text: string, macros: readonly Macro[]): string =>
  macros.reduce((result, { macro, text: replacement }) => result.replaceAll(macro, () => replacement), text);
