/*
 * Compares a translated catalogue with the English one, text by text, and describes each
 * difference that would break a screen. A value is first matched by shape: a plain text, a pair
 * for the two phone platforms, or plural forms. Every text inside it then goes through the same
 * checks of placeholders, line breaks, blanks and periods. The faults come back as lines that
 * begin with language, category and key; an empty list means that none was found.
 */
import type { Catalogue, PlatformTexts, PluralText } from '../../src/localization/catalogue.ts';
import { categories } from './catalogueFile.ts';

/** What is wrong with a translated catalogue, judged by the English one. Missing texts are no fault. */
export function checkTranslation(translation: Catalogue, english: Catalogue, tag: string): string[] {
  return categories.flatMap((category) =>
    Object.entries(translation[category] ?? {}).flatMap(([key, value]) => {
      const original = english[category]?.[key];
      const faults = original === undefined ? ['no such English text'] : faultsOf(value, original, tag);
      return faults.map((fault) => `${tag} ${category} ${key}: ${fault}`);
    }),
  );
}

function faultsOf(value: unknown, original: unknown, tag: string): string[] {
  if (typeof value === 'string' && typeof original === 'string') return textFaults(value, original, tag);
  // A translation may split one English text by platform; both versions are then judged by that
  // same text. The keys must stand in this order.
  if (typeof original === 'string' && Object.keys(value as object).join() === 'ios,android') {
    return Object.values(value as PlatformTexts).flatMap((text) => textFaults(text, original, tag));
  }
  const forms = Object.keys(original as PluralText);
  // The joined keys are compared, so the order of the forms counts as well as their names.
  if (typeof value !== typeof original || Object.keys(value as PluralText).join() !== forms.join()) {
    return ['not the forms of the English text'];
  }
  return forms.flatMap((form) => {
    const name = form as keyof PluralText;
    return textFaults((value as PluralText)[name], (original as PluralText)[name], tag);
  });
}

function textFaults(value: string, original: string, tag: string): string[] {
  // Values are compared with `!==`, so a part must return a primitive: two equal arrays would
  // always differ.
  const differs = (part: (text: string) => unknown) => part(value) !== part(original);
  return [
    differs(placeholders) && 'other placeholders',
    differs((text) => text.split('\n').length) && 'another number of line breaks',
    differs((text) => /^\s/.test(text)) && 'another start: a blank joins it to its neighbour',
    // Japanese joins some pieces without a blank.
    differs((text) => /\s$/.test(visible(text))) &&
      tag !== 'ja' &&
      'another end: a blank joins it to its neighbour',
    /##PERIOD##\.|\.##PERIOD##/.test(value) && 'a full stop beside a period mark',
  ].filter((fault) => fault !== false);
}

/** Filled with English words in every language, so a translation does without them. */
const englishGrammar = /accountIndefiniteArticle|existVerb|deviceNoun|demonstrativePronoun/;

/**
 * Sorted, so that word order is free: "{{name}} und {0}" and "{0} and {{name}}" both give
 * `{0},{{name}}`. One used twice is listed twice and must be so in both texts.
 */
const placeholders = (text: string) =>
  (text.match(/\{\{?\w+\}?\}/g) ?? [])
    .filter((placeholder) => !englishGrammar.test(placeholder))
    .sort()
    .join();
const visible = (text: string) => text.replaceAll('\u200b', '');
