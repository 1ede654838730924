/*
 * Turns the promises of the permissions module into callbacks.
 */
import { permissions, RESULTS } from '../permissions';
import type { NoticePermission } from '.';

/**
 * A refusal that maps to `notDetermined` is kept apart from results without an entry, which become
 * `denied`.
 */
const statuses: Partial<Record<string, string>> = {
  [RESULTS.GRANTED]: 'authorized',
  [RESULTS.DENIED]: 'notDetermined',
};

export const noticePermission: NoticePermission = {
  checkNotificationPermission(callback) {
    permissions.checkNotifications().then(
      (result) => callback(null, statuses[result] ?? 'denied'),
      (error) => callback(error),
    );
  },
  // A request that fails counts as not granted, so the callback gets no error.
  requestNotificationPermission(callback) {
    permissions.requestNotifications().then(
      (result) => callback(result === RESULTS.GRANTED),
      () => callback(false),
    );
  },
  openSettings: () => void permissions.openSettings().catch(() => undefined),
};
