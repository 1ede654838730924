import { useSyncExternalStore } from 'react';
import { emitter } from '@/platform/native/emitter';

let open = 0;
const changes = emitter<void>();

function count(change: 1 | -1): void {
  open += change;
  changes.emit();
}

/** Does what asks for a rating, if it does ask. */
export async function whileAsking(ask: () => Promise<void>): Promise<void> {
  count(1);
  try {
    await ask();
  } finally {
    count(-1);
  }
}

/** Whether the user has, or may get, the question for a rating: other questions wait meanwhile. */
export const useIsRatingAsked = (): boolean => useSyncExternalStore(changes.listen, () => open > 0);
