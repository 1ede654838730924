/**
 * Reads JSON text into a typed value without trusting its shape. `parseJson` parses the text and
 * asks a guard about the result; the small guards below combine into larger ones, as in
 * `hasFields({ times: isListOf(isNumber) })`. Guards only test: the value comes back as it was
 * parsed, with any fields they don't name.
 */
export type Guard<Value> = (value: unknown) => value is Value;

/** What a JSON text holds; the fallback when there is no text, or it is damaged, or of another shape. */
export function parseJson<Value, Fallback = Value>(
  text: string | null | undefined,
  guard: Guard<Value>,
  fallback: Fallback,
): Value | Fallback {
  if (!text) return fallback;
  try {
    const value: unknown = JSON.parse(text);
    return guard(value) ? value : fallback;
  } catch {
    return fallback;
  }
}

export const isString = (value: unknown): value is string => typeof value === 'string';
export const isNumber = (value: unknown): value is number => typeof value === 'number';
export const isBoolean = (value: unknown): value is boolean => typeof value === 'boolean';

/**
 * `typeof` gives 'object' for null and arrays as well, so both are ruled out here.
 */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const isListOf =
  <Item>(isItem: Guard<Item>) =>
  (value: unknown): value is Item[] =>
    Array.isArray(value) && value.every(isItem);

export const isRecordOf =
  <Item>(isItem: Guard<Item>) =>
  (value: unknown): value is Record<string, Item> =>
    isRecord(value) && Object.values(value).every(isItem);

/** A record with at least these fields. */
export const hasFields =
  <Fields>(guards: { [Name in keyof Fields]: Guard<Fields[Name]> }) =>
  (value: unknown): value is Fields =>
    isRecord(value) && Object.entries<Guard<unknown>>(guards).every(([name, guard]) => guard(value[name]));
