import type { Catalogue } from '../../src/localization/catalogue';
import { readCatalogue, writtenCatalogue } from './catalogueFile';
import { checkTranslation } from './checkTranslation';

test.each(['es', 'es-ES', 'pt', 'fr', 'it', 'de', 'ja', 'zh'])(
  'the catalogue "%s" fits the English one',
  (tag) => {
    expect(checkTranslation(readCatalogue(tag), readCatalogue('en'), tag)).toEqual([]);
  },
);

test('a catalogue is sorted without regard to case, and shows its invisible characters', () => {
  const texts = ['audio', 'No\u200b', 'Yes', 'Audio', 'YES', 'No'];
  const written = writtenCatalogue({ BUTTON: Object.fromEntries(texts.map((text) => [`"${text}"`, text])) });
  expect(Object.values((JSON.parse(written) as Catalogue).BUTTON ?? {})).toEqual([
    'Audio',
    'audio',
    'No',
    'No\u200b',
    'YES',
    'Yes',
  ]);
  expect(written).toContain('No\\u200b');
});

test.each([
  ['Hallo', 'Hello {{name}}', 'de', 'other placeholders'],
  ['Fertig', 'Done ', 'de', 'another end'],
  ['終了', 'Done ', 'ja', undefined],
  ['{{name}} und {0}', '{0} and {{name}}', 'de', undefined],
  ['Fertig##PERIOD##.', 'Done##PERIOD##', 'de', 'a full stop beside'],
])('judges "%s" for "%s"', (value, original, tag, fault) => {
  const problems = checkTranslation({ LABEL: { key: value } }, { LABEL: { key: original } }, tag);
  expect(problems).toEqual(fault ? [expect.stringContaining(fault)] : []);
});
