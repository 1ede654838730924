/*
 * Feeds short pieces of source to `findLookups` and compares all that it returns. One table holds
 * the ways of writing a text that can be read from the source, the other those that must be
 * reported. Both compare texts and problems together, so a text found beside an unexpected problem
 * fails too.
 */
import { findLookups } from './findLookups';

const found = (source: string) =>
  findLookups(`import { localize } from '../localization/localize';\n${source}`, 'Screen.tsx');

/**
 * Pasted into the source of a case below; the order `other`, `zero`, `one` is the one that is
 * accepted.
 */
const forms = `{ other: '{{count}} devices', zero: 'No devices', one: '{{count}} device' }`;

test.each([
  ['a literal at the call', `localize('LABEL')('Close')`, ['Close']],
  [
    'a kept lookup',
    `const label = localize('LABEL'); const Row = () => <Text>{label('Close')}</Text>`,
    ['Close'],
  ],
  ['a constant', `const close = 'Close'; const Row = () => localize('LABEL')(close)`, ['Close']],
  ['a text with a choice', `(isOn) => localize('LABEL')(isOn ? 'On' : \`Off\`)`, ['On', 'Off']],
  [
    'a table',
    `const texts = { a: 'A', b: 'B' } as const; (key) => localize('LABEL')(texts[key])`,
    ['A', 'B'],
  ],
  ['a row of a table', `const texts = { a: 'A', b: 'B' }; localize('LABEL')(texts.b)`, ['B']],
  ['an escaped character', `localize('LABEL')('No\\u200b')`, ['No\u200b']],
  [
    'a plural text',
    `localize('LABEL')(${forms}, { count: 2 })`,
    [{ other: '{{count}} devices', zero: 'No devices', one: '{{count}} device' }],
  ],
])('collects %s', (_, source, texts) => {
  // The order counts: a choice gives its first branch first, and a table its rows as written.
  expect(found(source)).toEqual({ found: texts.map((text) => ({ category: 'LABEL', text })), problems: [] });
});

// The invisible character is itself in the source here, whereas the doubled backslash in the table
// above passes on its escape.
test.each([
  ['a parameter', `(name: string) => localize('LABEL')(name)`],
  ['a text from another module', `import { title } from './texts'; localize('LABEL')(title)`],
  ['a joined text', `(name) => localize('LABEL')(\`Hello \${name}\`)`],
  ['a variable', `let text = 'A'; localize('LABEL')(text)`],
  ['a bare invisible character', `localize('LABEL')('No\u200b')`],
  ['plural forms in another order', `localize('LABEL')({ one: 'a', other: 'b', zero: 'c' }, { count: 1 })`],
  ['a category that is computed', `(category) => localize(category)('Close')`],
  ['a lookup that is handed on', `const label = localize('LABEL'); show(label)`],
  ['a lookup that is exported', `export const label = localize('LABEL')`],
  ['`localize` itself handed on', `show(localize)`],
])('refuses %s', (_, source) => {
  // Exactly one problem is expected, so a refused lookup may not be reported twice or leave part
  // of its texts behind.
  expect(found(source)).toEqual({ found: [], problems: [expect.stringMatching(/^Screen\.tsx:2: /)] });
});
