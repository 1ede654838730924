import { lookUp } from './lookUp.ts';

const appleNames: Record<string, string> = { 'iPhone18,3': 'iPhone 17' };

/** Apple's phones send an identifier, where others send the name that people know them by. */
export const familiarName = (model: string): string =>
  lookUp(appleNames, model) ?? /^(iPhone|iPad)(?=\d+,\d+$)/.exec(model)?.[0] ?? model;
