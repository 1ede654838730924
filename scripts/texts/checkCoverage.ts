import { type Catalogue, type Category, keyText } from '../../src/localization/catalogue.ts';
import { categories } from './catalogueFile.ts';
import { untranslated } from './untranslated.ts';

/** The texts that would show in English without anybody having decided so, and decisions that no longer hold. */
export function checkCoverage(translation: Catalogue, english: Catalogue, tag: string): string[] {
  const leftOut = (category: Category) =>
    untranslated.flatMap((group) => (group.tags.includes(tag) ? (group[category] ?? []) : [])).map(keyText);

  return categories.flatMap((category) => {
    const listed = leftOut(category);
    const lacking = Object.keys(english[category] ?? {}).filter(
      (key) => translation[category]?.[key] === undefined,
    );
    return [
      ...lacking.filter((key) => !listed.includes(key)).map((key) => `${key}: not translated`),
      ...listed.filter((key) => !lacking.includes(key)).map((key) => `${key}: is listed as untranslated`),
    ].map((fault) => `${tag} ${category} ${fault}`);
  });
}
