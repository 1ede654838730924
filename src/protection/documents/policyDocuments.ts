import { format } from 'date-fns/format';
import { DOCUMENT_VIEWER_URL } from '@/config/environment';
import type { PolicyDocument } from '@/config/routes/plan';
import { localDate } from '@/localization/localDate';

/** The local day of "3/7/2024". */
function dayOf({ date }: PolicyDocument): Date | undefined {
  const [, month, day, year] = date?.trim().match(/^(\d{1,2})\/(\d{1,2})\/(\d{4})$/) ?? [];
  return year ? new Date(Number(year), Number(month) - 1, Number(day)) : undefined;
}

const timeOf = (document: PolicyDocument) => dayOf(document)?.getTime() ?? Number.MIN_SAFE_INTEGER;

export const newestFirst = (documents: readonly PolicyDocument[]): PolicyDocument[] =>
  [...documents].sort((a, b) => timeOf(b) - timeOf(a));

/** A date of another form shows as it was sent. */
export function dateLineOf(document: PolicyDocument): string | null {
  const day = dayOf(document);
  if (!day) return document.date;
  return localDate(day, { year: 'numeric', month: 'short', day: 'numeric' }, format(day, 'MMM. d, yyyy'));
}

/** Only what would end or change the value is escaped: a plain address stays as it is written. */
export const viewerAddressOf = (documentUrl: string): string =>
  DOCUMENT_VIEWER_URL + documentUrl.replace(/[%&#+ ]/g, encodeURIComponent);
