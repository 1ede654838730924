// Writes the English catalogue from the texts that the app looks up. `--check` writes nothing and fails when the
// catalogue is stale. Either way a lookup whose text can't be read from the source is an error.
import { globSync, readFileSync, writeFileSync } from 'node:fs';
import { type Catalogue, keyText, type PluralText, withPeriodMarks } from '../src/localization/catalogue.ts';
import { catalogueFile, writtenCatalogue } from './texts/catalogueFile.ts';
import { findLookups } from './texts/findLookups.ts';

const catalogue: Required<Catalogue> = { LABEL: {}, TITLE: {}, BUTTON: {} };
const problems: string[] = [];

for (const file of globSync('src/**/*.{ts,tsx}').sort()) {
  if (/\.test\.tsx?$|\.d\.ts$/.test(file)) continue;
  const source = readFileSync(file, 'utf8');
  if (!source.includes('localize')) continue;
  const lookups = findLookups(source, file);
  problems.push(...lookups.problems);
  for (const { category, text } of lookups.found) catalogue[category][keyText(text)] = englishValue(text);
}

function englishValue(text: string | PluralText): string | PluralText {
  return JSON.parse(withPeriodMarks(JSON.stringify(text)));
}

const written = writtenCatalogue(catalogue);
const file = catalogueFile('en');
const isCheck = process.argv.includes('--check');
if (!isCheck) writeFileSync(file, written);
else if (readFileSync(file, 'utf8') !== written) {
  problems.push(`${file} is stale. Write it anew: npm run texts`);
}

if (problems.length > 0) {
  console.error(problems.join('\n'));
  process.exitCode = 1;
}
