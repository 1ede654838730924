/*
 * Checks the translated catalogues against the English one, and then the checkers themselves. The
 * first group reads each language's real file and expects empty lists of faults, so a failure
 * prints the texts to mend. The later tests pass small or altered catalogues to the same functions
 * and expect a particular fault, which shows that an empty list means something.
 */
import { type Catalogue, keyText } from '../../src/localization/catalogue';
import { localeChain } from '../../src/localization/localeChain';
import { readCatalogue, writtenCatalogue } from './catalogueFile';
import { checkCoverage } from './checkCoverage';
import { checkLinks } from './checkLinks';
import { checkTranslation } from './checkTranslation';

const english = readCatalogue('en');

describe.each(['es', 'es-ES', 'pt', 'fr', 'it', 'de', 'ja', 'zh'])('the catalogue "%s"', (tag) => {
  test('fits the English one', () => {
    expect(checkTranslation(readCatalogue(tag), english, tag)).toEqual([]);
  });

  test('has each link once in its sentence', () => {
    // Links are judged by what a user sees, so the catalogues of the whole locale chain are
    // passed, not just the one of this tag.
    expect(checkLinks(localeChain(tag).map(readCatalogue), english)).toEqual([]);
  });

  test('lacks only the texts that stay English', () => {
    expect(checkCoverage(readCatalogue(tag), english, tag)).toEqual([]);
  });
});

const consent = keyText('Consent to Conduct Business Electronically');
const review = keyText('review your protection documents');
const cancel = keyText('To cancel your plan, you will need to {{underlinedCancelSubstring}}.');

// In the first case only the phrase is German: its sentence falls back to English, where
// "Einwilligung" occurs 0 times. In the second the placeholder is filled with "lesen", which gives
// "Bitte lesen: lesen" and so 2.
test.each([
  ['whose sentence is still English', { [consent]: 'Einwilligung' }, '"Einwilligung" 0 times'],
  [
    'that its sentence repeats',
    { [review]: 'lesen', [cancel]: 'Bitte lesen: {{underlinedCancelSubstring}}' },
    '"lesen" 2 times',
  ],
])('notices a link %s', (_, LABEL, fault) => {
  expect(checkLinks([{ LABEL }], english)).toEqual([expect.stringContaining(fault)]);
});

test('notices a text that is not translated, and one that should stay English', () => {
  // The file is parsed anew, so the changes below don't reach the other tests.
  const german = readCatalogue('de');
  delete german.BUTTON?.['"Cancel"'];
  german.LABEL = { ...german.LABEL, '"Activate to dismiss"': 'Zum Schließen aktivieren' };
  expect(checkCoverage(german, english, 'de')).toEqual([
    'de LABEL "Activate to dismiss": is listed as untranslated',
    'de BUTTON "Cancel": not translated',
  ]);
});

test('a catalogue is sorted without regard to case, and shows its invisible characters', () => {
  // "Audio" and "audio" are equal without case, so the capital, with the lower character code,
  // goes first.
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
  // `JSON.parse` has turned the escape back into the character above, so only the raw text can
  // show that it was written as an escape.
  expect(written).toContain('No\\u200b');
});

// Where the last column is undefined, no fault may be found: `{{deviceNoun}}` may be dropped,
// Japanese may lose the blank at the end, and placeholders may change places.
test.each([
  ['Hallo', 'Hello {{name}}', 'de', 'other placeholders'],
  ['Geräte: {{count}}', '{{count}} {{deviceNoun}}', 'de', undefined],
  ['Fertig', 'Done ', 'de', 'another end'],
  ['終了', 'Done ', 'ja', undefined],
  ['{{name}} und {0}', '{0} and {{name}}', 'de', undefined],
  ['Fertig##PERIOD##.', 'Done##PERIOD##', 'de', 'a full stop beside'],
])('judges "%s" for "%s"', (value, original, tag, fault) => {
  const problems = checkTranslation({ LABEL: { key: value } }, { LABEL: { key: original } }, tag);
  expect(problems).toEqual(fault ? [expect.stringContaining(fault)] : []);
});
