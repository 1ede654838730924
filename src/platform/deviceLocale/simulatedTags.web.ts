import { identity } from '../phone/identity.web';

/** A browser lists "en" once more behind "en-US"; a phone doesn't. */
const isNew = (tag: string, index: number, all: readonly string[]) =>
  !all.slice(0, index).some((earlier) => earlier.startsWith(`${tag}-`));

export const tags = identity.locale ? [identity.locale] : window.navigator.languages.filter(isNew);
