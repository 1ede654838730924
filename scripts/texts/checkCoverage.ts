import { type Catalogue, type Category, keyText } from '../../src/localization/catalogue.ts';
import { categories } from './catalogueFile.ts';
import { untranslated } from './untranslated.ts';

const leftOut = (tag: string, category: Category) =>
  untranslated.flatMap((group) => (group.tags.includes(tag) ? (group[category] ?? []) : [])).map(keyText);

const lackingKeys = (translation: Catalogue, english: Catalogue, category: Category) =>
  Object.keys(english[category] ?? {}).filter((key) => translation[category]?.[key] === undefined);

/** The keys of the texts that still need a translation. */
export function keysToTranslate(translation: Catalogue, english: Catalogue, tag: string, category: Category) {
  const listed = leftOut(tag, category);
  return lackingKeys(translation, english, category).filter((key) => !listed.includes(key));
}

/** The texts that would show in English without anybody having decided so, and decisions that no longer hold. */
export function checkCoverage(translation: Catalogue, english: Catalogue, tag: string): string[] {
  return categories.flatMap((category) => {
    const lacking = lackingKeys(translation, english, category);
    return [
      ...keysToTranslate(translation, english, tag, category).map((key) => `${key}: not translated`),
      ...leftOut(tag, category)
        .filter((key) => !lacking.includes(key))
        .map((key) => `${key}: is listed as untranslated`),
    ].map((fault) => `${tag} ${category} ${fault}`);
  });
}
