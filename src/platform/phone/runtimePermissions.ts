import type { Permissions } from '../permissions';

export type RuntimePermissions = Omit<Permissions, 'openSettings'>;

const unavailable = async () => 'unavailable' as const;

/** An iPhone tells nothing without the host's permissions module. */
export const runtimePermissions: RuntimePermissions = {
  check: unavailable,
  request: unavailable,
  checkNotifications: unavailable,
  requestNotifications: unavailable,
};
