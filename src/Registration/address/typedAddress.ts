import type { CustomerAddress } from '@/config/customer';
import { localize } from '@/localization/localize';

export type AddressPart = keyof CustomerAddress;

/** Without the spaces around its parts, and ready to be saved. */
type SavedAddress = Record<Exclude<AddressPart, 'address2'>, string> & Pick<CustomerAddress, 'address2'>;

/** What both views of the address step get. */
export interface AddressViewProps {
  address: CustomerAddress;
  /** What went wrong with the last attempt to save. */
  error?: string;
  customerToken: string;
  onSaveAddress: (address: SavedAddress) => Promise<void>;
}

const label = localize('LABEL');

export const addressLabels: Record<AddressPart, string> = {
  address1: label('Address Line 1'),
  address2: label('Address Line 2'),
  city: label('City'),
  state: label('State'),
  zip: label('Zip Code/Postal Code'),
};

export const isRequired = (part: AddressPart): string =>
  label('{{label}} is required', { label: addressLabels[part] });

export const isBlank = (text: string | null): boolean => !text?.trim();

const requiredParts = ['address1', 'city', 'state', 'zip'] as const;

/** What the address can't be saved without, and lacks. */
export const missingParts = (address: CustomerAddress): AddressPart[] =>
  requiredParts.filter((part) => isBlank(address[part]));

export const isZipCode = (text: string | null): boolean => /^\d{5}(-\d{4})?$/.test(text?.trim() ?? '');

export const trimmedAddress = (address: CustomerAddress): SavedAddress => ({
  address1: address.address1?.trim() ?? '',
  address2: address.address2?.trim() ?? null,
  city: address.city?.trim() ?? '',
  state: address.state?.trim() ?? '',
  zip: address.zip?.trim() ?? '',
});
