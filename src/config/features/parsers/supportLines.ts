import type { FeatureSet } from '../featureTypes';
import { configOf, isUsable } from './nodes';
import type { ParsedPhoneNumber, parsePhoneNumber } from './phoneNumber';
import { unbroken } from './unbroken';

// The phone-number library weighs as much as the whole dashboard, which waits for the features. So it is loaded only
// for a feature set with a line that isn't a plain North American one.
let parseAnyNumber: typeof parsePhoneNumber | undefined;

function parsePlainNumber(text: string): ParsedPhoneNumber | undefined {
  const [, area, exchange, line] =
    /^(?:\+?1[ .-]?)?\(?([2-9]\d\d)\)?[ .-]?([2-9]\d\d)[ .-]?(\d{4})$/.exec(text) ?? [];
  if (!area) return undefined;
  return { uri: `tel:+1${area}${exchange}${line}`, formatted: unbroken(`(${area}) ${exchange}-${line}`) };
}

/** What `parsePhoneNumber` gives, once `canParseLines` holds for the line's feature set. */
export const parseLine = (text: string | null | undefined): ParsedPhoneNumber | undefined =>
  isUsable(text) ? (parsePlainNumber(text) ?? parseAnyNumber?.(text)) : undefined;

export const canParseLines = ({ carrierSupportV1, liveHelpV1, policySupportV1 }: FeatureSet): boolean =>
  parseAnyNumber !== undefined ||
  [carrierSupportV1, liveHelpV1, policySupportV1]
    .map((node) => configOf(node)?.phoneNumber)
    .every((text) => !isUsable(text) || parsePlainNumber(text));

export async function loadNumberParser(): Promise<void> {
  parseAnyNumber = (await import('./phoneNumber')).parsePhoneNumber;
}
