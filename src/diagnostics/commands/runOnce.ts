import type { OpenedNotice } from '../notices/openedNotice';

const runs = new Map<string, Promise<unknown>>();

/**
 * A message can reach the app on several ways: as it arrives, by the background task, and by a tap on its notice.
 * Whichever comes later waits for the same run. Messages without an id can't be told apart, and all run.
 */
export function runOnce(
  { messageId, data }: OpenedNotice,
  commandType: string,
  run: () => Promise<unknown>,
): Promise<unknown> {
  const id = data?.message_id || messageId;
  if (!id) return run();
  const key = `${commandType} ${id}`;
  const result = runs.get(key) ?? run();
  runs.set(key, result);
  // A lock that has failed may be sent again.
  result.catch(() => runs.delete(key));
  return result;
}
