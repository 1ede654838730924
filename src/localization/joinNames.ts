import { localize } from './localize';

const label = localize('LABEL');

/** "A", "A, and B", "A, B, and C", as the language joins them: phones have no `Intl.ListFormat`. */
export const joinNames = (names: readonly string[]): string =>
  names.reduce((list, name, index) =>
    index < names.length - 1
      ? label('{{list}}, {{name}}', { list, name })
      : label('{{list}}, and {{name}}', { list, name }),
  );
