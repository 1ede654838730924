// For translators.
//   npm run -s translate missing es > scratch/es.json    the texts that the Spanish catalogue still needs
//   npm run -s translate add es scratch/es.json          writes the filled-in translations into it, without those of
//                                                        English texts that are gone
// Where the two systems name a thing differently, a translation is { "ios": "…", "android": "…" }.
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import {
  type Category,
  keyText,
  type PlatformTexts,
  type PluralText,
  withPeriodMarks,
  withPeriods,
} from '../src/localization/catalogue.ts';
import { localeChain } from '../src/localization/localeChain.ts';
import { catalogueFile, categories, readCatalogue, writtenCatalogue } from './texts/catalogueFile.ts';
import { keysToTranslate } from './texts/checkCoverage.ts';
import { checkLinks } from './texts/checkLinks.ts';
import { checkTranslation } from './texts/checkTranslation.ts';

type Row = {
  category: Category;
  english: string | PluralText;
  translation: string | PluralText | PlatformTexts;
};

/**
 * An absent argument becomes an empty string, so the file path is a string in any case. No file
 * exists under an empty path, which sends `add` without a file to the usage text.
 */
const [command, tag = '', file = ''] = process.argv.slice(2);
const hasCatalogue = existsSync(catalogueFile(tag));
const english = readCatalogue('en');

/**
 * Each row starts with an empty translation, which `add` takes as not yet filled in.
 */
function missing(): Row[] {
  const translated = readCatalogue(tag);
  return categories.flatMap((category) =>
    keysToTranslate(translated, english, tag, category).map((key) => ({
      category,
      english: JSON.parse(withPeriods(key)),
      translation: '',
    })),
  );
}

/**
 * Works on a copy in memory and writes it only when both checks find nothing, so a run with
 * problems leaves the file on disk as it was. An empty result means that the file was written.
 */
function add(rows: Row[]): string[] {
  const catalogue = readCatalogue(tag);
  for (const category of categories) {
    for (const key in catalogue[category]) {
      // JavaScript allows the current key to be deleted inside for...in.
      if (english[category]?.[key] === undefined) delete catalogue[category][key];
    }
  }
  // Inside this loop `english` is the row's text and hides the catalogue of the same name; the
  // checks after it use the catalogue again.
  for (const { category, english, translation } of rows) {
    // Lets a half-filled file be added: untouched rows are passed over.
    if (!translation && english) continue;
    catalogue[category] ??= {};
    // Going through JSON text lets one string function reach the sentences in a plain, a plural or
    // a per-platform translation alike.
    catalogue[category][keyText(english)] = JSON.parse(withPeriodMarks(JSON.stringify(translation)));
  }
  // The file still holds the old texts, so the edited catalogue takes the first place in the chain
  // and the links are checked against what would be written.
  const chain = [catalogue, ...localeChain(tag).slice(1).map(readCatalogue)];
  const problems = [...checkTranslation(catalogue, english, tag), ...checkLinks(chain, english)];
  if (problems.length === 0) writeFileSync(catalogueFile(tag), writtenCatalogue(catalogue));
  return problems;
}

// Only the JSON goes to stdout, which the translator redirects into a file; problems and usage go
// to stderr.
if (command === 'missing' && hasCatalogue) process.stdout.write(`${JSON.stringify(missing(), null, 2)}\n`);
else if (command === 'add' && hasCatalogue && existsSync(file)) {
  const problems = add(JSON.parse(readFileSync(file, 'utf8')));
  console.error(problems.join('\n'));
  process.exitCode = problems.length > 0 ? 1 : 0;
} else {
  console.error('Usage: npm run -s translate missing <language> | add <language> <file>');
  console.error('The languages are the files in src/localization/catalogues.');
  process.exitCode = 1;
}
