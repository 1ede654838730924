export type Category = 'LABEL' | 'TITLE' | 'BUTTON';

/** One text that depends on a number: the form is chosen by the parameter `count`. */
export type PluralText = { other: string; zero: string; one: string };

/** A translation that names what each system calls by a name of its own. */
export type PlatformTexts = { ios: string; android: string };

/** The texts of one language, each under the key of its English wording. */
export type Catalogue = {
  [Name in Category]?: { [keyText: string]: string | PluralText | PlatformTexts };
};

const periodMark = '##PERIOD##';

/** The key of a text in every catalogue: its JSON form, without full stops. */
export function keyText(text: string | PluralText): string {
  return withPeriodMarks(JSON.stringify(text));
}

export function withPeriodMarks(text: string): string {
  return text.replaceAll('.', periodMark);
}

export function withPeriods(text: string): string {
  return text.replaceAll(periodMark, '.');
}
