import { type Catalogue, keyText, withPeriods } from '../../src/localization/catalogue.ts';

/**
 * The labels in which a screen looks for a phrase to make it a link, each by how it begins. The phrase is a label of
 * its own; it is written out in the sentence, or fills the placeholder below.
 */
const links = [
  {
    start: 'I have read the Consent to Conduct Business Electronically',
    phrase: 'Consent to Conduct Business Electronically',
  },
  { start: 'To cancel your plan, you will need to {{', phrase: 'review your protection documents' },
  { start: 'This will not cancel your plan. For details', phrase: 'review your protection documents' },
];
const placeholder = '{{underlinedCancelSubstring}}';

/** The links that a user wouldn't find in their sentence, whose texts come from these catalogues, else in English. */
export function checkLinks(chain: Catalogue[], english: Catalogue): string[] {
  const shown = (key: string) =>
    withPeriods(String([...chain, english].find(({ LABEL }) => LABEL?.[key] !== undefined)?.LABEL?.[key]));

  return links.flatMap(({ start, phrase }) => {
    const keys = Object.keys(english.LABEL ?? {});
    const key = keys.find((text) => text.startsWith(keyText(start).slice(0, -1)));
    if (!key || !keys.includes(keyText(phrase))) return [`LABEL "${start}…": no such English text or link`];
    const link = shown(keyText(phrase));
    const count = shown(key).replace(placeholder, link).split(link).length - 1;
    return count === 1 ? [] : [`LABEL "${start}…": holds its link "${link}" ${count} times`];
  });
}
