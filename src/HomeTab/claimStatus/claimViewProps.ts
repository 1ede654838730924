/*
 * Turns a claim as received into the texts and the action that the detail view displays. Missing
 * or unreadable values become undefined, and the row list relies on that to leave them out.
 */
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { parsePhoneNumber } from '@/config/features/parsers/phoneNumber';
import type { HomeClaim } from '@/config/routes/plan';
import { localDate } from '@/localization/localDate';
import { localize } from '@/localization/localize';
import { isClosed } from './homeClaim';

const title = localize('TITLE');

export const inProgressMessage = localize('LABEL')('Your request has been received and is being processed.');

export interface ClaimViewProps {
  statusTitle: string;
  statusMessage: string | null;
  claimId: string;
  claimUpdatedAt?: string;
  appointment?: string;
  serviceProviderAddress?: string;
  serviceProviderPhone?: string;
  callProviderAction?: () => void;
}

/**
 * The returned action only wraps call, so nothing is dialled until the row is pressed. An
 * appointment needs both parts: '2024-03-09' with '10 AM to 12 PM' reads '3/9/2024 10 AM to 12
 * PM', while either one alone gives undefined.
 */
export function makeViewProps(claim: HomeClaim, call: (uri: string, number: string) => void): ClaimViewProps {
  const isOver = isClosed(claim);
  const date = formatDate(claim.appointmentDate);
  const phone = parsePhoneNumber(claim.serviceProvider?.phoneNumber);
  return {
    statusTitle: isOver ? title('Your claim is closed') : title('Your claim is in progress'),
    statusMessage: isOver ? claim.statusMessage : inProgressMessage,
    claimId: claim.incidentId,
    claimUpdatedAt: formatDate(claim.lastUpdate),
    appointment: date && claim.appointmentTimeslot ? `${date} ${claim.appointmentTimeslot}` : undefined,
    serviceProviderAddress: claim.serviceProvider?.address,
    serviceProviderPhone: phone?.formatted,
    callProviderAction: phone && (() => call(phone.uri, phone.formatted)),
  };
}

/** In local time, in English as in 3/5/2024. A date without a time is that day everywhere. */
export function formatDate(text: string | null | undefined): string | undefined {
  // Null and undefined take the same path as unreadable text and end as an invalid date. parseISO
  // reads a bare date as local midnight; new Date would take it as UTC and show the day before in
  // zones west of it.
  const date = parseISO(text ?? '');
  if (!isValid(date)) return undefined;
  // getMonth counts from 0, so March is 2 and needs the + 1 to read 3/5/2024.
  return localDate(date, {}, `${date.getMonth() + 1}/${date.getDate()}/${date.getFullYear()}`);
}
