import { operatingSystem } from '@/platform/operatingSystem';
import { type Category, keyText, type PluralText, withPeriods } from './catalogue';
import { deviceCatalogues } from './deviceCatalogues';

interface Lookup {
  (text: string, parameters?: object): string;
  (text: PluralText, parameters: { count: number }): string;
}

/**
 * `localize('TITLE')('Welcome, {{name}}', { name })`: the text in the device's language. The text is a literal
 * or a constant of the same module, so that the catalogues can be collected from the source.
 */
export function localize(category: Category): Lookup {
  return (text: string | PluralText, parameters: object = {}) => {
    return withPeriods(fillPlaceholders(chooseForm(translate(category, text), parameters), parameters));
  };
}

/** English needs no catalogue: a text that no other one holds is its own translation. */
function translate(category: Category, text: string | PluralText): string | PluralText {
  if (deviceCatalogues.length === 0) return text;
  const key = keyText(text);
  for (const catalogue of deviceCatalogues) {
    const entry = catalogue[category]?.[key];
    if (entry === undefined) continue;
    return typeof entry === 'object' && 'ios' in entry ? entry[operatingSystem] : entry;
  }
  return text;
}

function chooseForm(text: string | PluralText, parameters: { count?: number }): string {
  if (typeof text === 'string') return text;
  if (parameters.count === 1) return text.one;
  return (parameters.count === 0 ? text.zero : undefined) ?? text.other;
}

function fillPlaceholders(text: string, parameters: object): string {
  const values = parameters as Record<string, unknown>;
  return text.replace(/\{\{(\w+)\}\}/g, (placeholder, name: string) => String(values[name] ?? placeholder));
}
