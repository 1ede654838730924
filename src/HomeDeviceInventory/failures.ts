import type { ErrorState } from './records';

/** Name and message only: whatever else a failure holds may hold the request, and so the token. */
function serializeFailure(failure: unknown): string {
  const { name, message } = failure instanceof Error ? failure : new Error(String(failure));
  return JSON.stringify({ name, message });
}

export const errorStateOf = (failure: unknown): ErrorState => ({
  error: true,
  message: serializeFailure(failure),
});

const duplicateTexts = ['Duplicate nick name', 'Duplicate Item Name', 'Duplicate nickname'];

/** The server refused a nickname because another device has it. */
export const isDuplicateNickname = ({ error, message }: ErrorState): boolean =>
  error && duplicateTexts.some((text) => message?.includes(text));
