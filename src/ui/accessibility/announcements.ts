import { accessibility } from '@/platform/accessibility';
import { ignore } from '@/services/helpers/ignore';

/** Has the screen reader say a text. Nobody waits for it, so one that fails is dropped. */
export function announceForAccessibility(message: string): void {
  void accessibility.announceForAccessibility(message).catch(ignore);
}

/** Has the screen reader say the hint that belongs to what it is about to read. */
export async function announceHintForAccessibility(): Promise<void> {
  await accessibility.announceHintForAccessibility('').catch(ignore);
}
