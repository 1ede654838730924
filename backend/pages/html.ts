/** Text that is markup already. */
export class Html {
  text: string;
  constructor(text: string) {
    this.text = text;
  }
}

/**
 * False, null and undefined are allowed so that a template can say `condition && html`; a bare
 * true is not.
 */
type Value = Html | string | number | false | null | undefined | Value[];

const entities: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

function textOf(value: Value): string {
  if (value instanceof Html) return value.text;
  if (Array.isArray(value)) return value.map(textOf).join('');
  // Zero passes this test and is written as "0". A template has one part more than values, so its
  // last part is joined with undefined, which adds nothing.
  return value === false || value == null
    ? ''
    : String(value).replace(/[&<>"']/g, (sign) => entities[sign] ?? '');
}

/** Markup whose inserted values are escaped, other markup excepted. */
export const html = (parts: TemplateStringsArray, ...values: Value[]) =>
  new Html(parts.map((part, index) => part + textOf(values[index])).join(''));
