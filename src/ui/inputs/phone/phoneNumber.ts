/*
 * Validates phone numbers and picks a sample number, both by tenant. Digits are counted after
 * everything else is stripped; one tenant key adds a check of the typed characters and exact
 * lengths.
 */
import type { WhiteLabelConfiguration } from '@/config/tenantTypes';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';

type PhoneNumberTenant = Pick<
  WhiteLabelConfiguration,
  'whiteLabelKey' | 'minLineNumberLength' | 'maxLineNumberLength'
>;

const isCelvani = ({ whiteLabelKey }: PhoneNumberTenant) => whiteLabelKey === 'cel_vani';

const cleanedLineNumber = (text: string): string => text.replace(/\D/g, '');

/** A text without any digit stays as it was typed. */
export const digitsOrText = (text: string): string => cleanedLineNumber(text) || text;

/**
 * The plus may stand anywhere here; only a leading one changes the expected length.
 */
const checkSpecialCharacters = (text: string): boolean => /^[\d\s/+-]+$/.test(text);

export function validatePhoneNumber(text: string, tenant: PhoneNumberTenant = whiteLabelConfiguration) {
  const { length } = cleanedLineNumber(text);
  const { minLineNumberLength: national, maxLineNumberLength: international } = tenant;
  if (!isCelvani(tenant)) return length >= national && length <= international;
  // For this tenant the two limits are the only lengths allowed, not the ends of a range: with 9
  // and 11, ten digits fail either way.
  return checkSpecialCharacters(text) && length === (text.startsWith('+') ? international : national);
}

export function getPlaceholder(
  countryCode?: string,
  tenant: PhoneNumberTenant = whiteLabelConfiguration,
): string {
  const label = localize('LABEL');
  if (isCelvani(tenant)) return label('+34 612 345 678');
  return countryCode === 'AU' ? label('0491 570 156') : label('(201) 555 - 0123');
}
