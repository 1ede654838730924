/*
 * Turns the view props of a claim into list rows. One table fixes their order, keys and titles,
 * and names the property each row reads.
 */
import { localize } from '@/localization/localize';
import type { ClaimViewProps } from './claimViewProps';

const label = localize('LABEL');

/**
 * The const assertion keeps keys and property names as literal types; without it the key would
 * widen and claim[property] wouldn't compile.
 */
const rows = [
  ['last-updated-at', label('Last update date'), 'claimUpdatedAt'],
  ['claim-id', label('Claim identification number'), 'claimId'],
  ['appointment', label('Appointment slot'), 'appointment'],
  ['provider-address', label('Service Provider'), 'serviceProviderAddress'],
  ['provider-phone', label('Service Provider Phone'), 'serviceProviderPhone'],
] as const;

export interface ClaimDetailItem {
  key: (typeof rows)[number][0];
  title: string;
  detail: string;
}

/** What is known of the claim, in the order of display. */
export const mapListItemText = (claim: ClaimViewProps): ClaimDetailItem[] =>
  rows.flatMap(([key, title, property]) => {
    // Undefined and empty values both yield an empty array, which flatMap flattens away, so no
    // title stands without a detail.
    const detail = claim[property];
    return detail ? [{ key, title, detail }] : [];
  });
