/*
 * Checks texts, plural forms, placeholders and dates on phones with different languages. The
 * modules read the locales and choose their catalogues once, while they load, so onPhone sets up
 * mocks and loads fresh copies for the languages it is given. A plain import of localize would tie
 * the tests to one language.
 */
import type { Catalogue } from './catalogue';

/**
 * The keys are what keyText makes: "Done." becomes its JSON form, quotes included, with ##PERIOD##
 * for the full stop. A plural key depends on the order of its properties, so callers must write
 * other, zero, one.
 */
const spanish: Catalogue = {
  LABEL: {
    '"Done##PERIOD##"': 'Listo##PERIOD##',
    '"Hello, {{name}}"': 'Hola, {{name}}',
    '{"other":"{{count}} files","zero":"No files","one":"{{count}} file"}': {
      other: '{{count}} archivos',
      zero: 'Sin archivos',
      one: '{{count}} archivo',
    },
  },
  BUTTON: { '"Add"': 'Agregar', '"No\u200b"': 'Todavía no' },
};
/**
 * Holds nothing but "Add", so that any other text has to come from the next catalogue in the
 * chain.
 */
const spanishOfSpain: Catalogue = { BUTTON: { '"Add"': 'Añadir' } };
const french: Catalogue = {
  BUTTON: { '"Add"': 'Ajouter', '"Settings"': { ios: 'Réglages', android: 'Paramètres' } },
};

function onPhone(
  ...languageTags: string[]
): typeof import('./localize') & typeof import('./localDate') & typeof import('./deviceLocalization') {
  // Without this, require would return the modules already loaded for an earlier language.
  jest.resetModules();
  jest.doMock('./catalogues/es.json', () => spanish);
  jest.doMock('./catalogues/es-ES.json', () => spanishOfSpain);
  jest.doMock('./catalogues/fr.json', () => french);
  jest.doMock('@/platform/deviceLocale', () => ({
    getLocales: () =>
      languageTags.map((languageTag) => {
        // A bare "es" has no second part, so its country becomes an empty string.
        const [languageCode, countryCode = ''] = languageTag.split('-');
        return { languageCode, countryCode, languageTag };
      }),
    getTimeZone: () => 'Asia/Kolkata',
    getCountry: () => 'IN',
  }));
  // Must follow the mocks: doMock isn't hoisted and affects only what is required after it.
  return { ...require('./localize'), ...require('./localDate'), ...require('./deviceLocalization') };
}

// For es-ES the chain is es-ES, then es: "Add" is found in the first, "Done." in the second and
// "Cancel" in neither, so it stays English. For nl-NL the chain is empty.
test.each([
  ['es-ES', 'Añadir', 'Listo.', 'Cancel'],
  ['es-MX', 'Agregar', 'Listo.', 'Cancel'],
  ['es', 'Agregar', 'Listo.', 'Cancel'],
  ['fr-BE', 'Ajouter', 'Done.', 'Cancel'],
  ['en-GB', 'Add', 'Done.', 'Cancel'],
  ['nl-NL', 'Add', 'Done.', 'Cancel'],
])('a phone in %s reads each text from its nearest catalogue', (tag, add, done, cancel) => {
  const { localize } = onPhone(tag);
  expect([localize('BUTTON')('Add'), localize('LABEL')('Done.'), localize('BUTTON')('Cancel')]).toEqual([
    add,
    done,
    cancel,
  ]);
});

test('only the first preferred language counts', () => {
  expect(onPhone('nl-NL', 'es-ES').localize('BUTTON')('Add')).toBe('Add');
});

test('placeholders take what they are given, character for character', () => {
  const label = onPhone('es-MX').localize('LABEL');
  // As a plain replacement string, "$&" would insert the matched placeholder. The value's own
  // {{name}} must survive too, so filled text isn't searched again.
  expect(label('Hello, {{name}}', { name: "$& <b>{{name}}</b> O'Neil" })).toBe(
    "Hola, $& <b>{{name}}</b> O'Neil",
  );
  expect(label('{0} uses {{percent}}%', { percent: 12.5 })).toBe('{0} uses 12.5%');
});

test.each([
  ['en-US', ['No files', '1 file', '5 files']],
  ['es-US', ['Sin archivos', '1 archivo', '5 archivos']],
])('the number chooses the form in %s', (tag, forms) => {
  const label = onPhone(tag).localize('LABEL');
  const files = { other: '{{count}} files', zero: 'No files', one: '{{count}} file' };
  expect([0, 1, 5].map((count) => label(files, { count }))).toEqual(forms);
});

test('an invisible character makes another text, and the category another entry', () => {
  const { localize } = onPhone('es-MX');
  expect([localize('BUTTON')('No'), localize('BUTTON')('No\u200b'), localize('LABEL')('Add')]).toEqual([
    'No',
    'Todavía no',
    'Add',
  ]);
  expect(localize('LABEL')('')).toBe('');
  expect(localize('TITLE')('\nDevice "information"')).toBe('\nDevice "information"');
});

test.each([
  ['ios', 'Réglages'],
  ['android', 'Paramètres'],
])('a translation may name what a phone with %s calls its own way', (system, settings) => {
  // Comes before onPhone on purpose: resetModules drops loaded modules but keeps mock factories.
  jest.doMock('@/platform/operatingSystem', () => ({ operatingSystem: system }));
  expect(onPhone('fr-CA').localize('BUTTON')('Settings')).toBe(settings);
});

test.each([
  ['en-GB', '12/1/2026'],
  ['nl-NL', '12/1/2026'],
  ['es-US', '1/12/2026'],
  ['de', '1.12.2026'],
  ['ja', '2026/12/1'],
])('the 1st of December in %s', (tag, day) => {
  // Month 11 is December. Where the formatting tag is en-US, Dutch included, the third argument is
  // returned as it is.
  expect(onPhone(tag).localDate(new Date(2026, 11, 1), {}, '12/1/2026')).toBe(day);
});

test('a phone that tells no language counts as American English', () => {
  expect(onPhone().localization).toEqual({
    languageCode: 'en',
    languageCodes: [],
    countryCode: 'US',
    countryCodes: [],
    languageTag: 'en-us',
    languageTags: [],
    timeZone: 'Asia/Kolkata',
    region: 'IN',
  });
  // The empty country counts as missing for countryCode, which becomes US, but stays in the list
  // of codes.
  expect(onPhone('es', 'en-GB').localization).toMatchObject({
    languageTag: 'es',
    countryCode: 'US',
    countryCodes: ['', 'GB'],
    languageTags: ['es', 'en-GB'],
  });
});
