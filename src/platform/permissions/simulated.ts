import { links } from '../links';
import { standIn } from '../phone/standIn';
import type { Permissions } from '.';
import { prepareAnswer, requestPermission, requestPermissions, setStatus, statusOf } from './simulatedGrants';

export const permissions: Permissions = standIn('permissions', {
  check: statusOf,
  request: requestPermission,
  requestMultiple: requestPermissions,
  checkNotifications: () => statusOf('notifications'),
  requestNotifications: () => requestPermission('notifications'),
  openSettings: () => links.openSettings(),
});

export const controls = {
  status: statusOf,
  /** As the user does in the phone's settings. */
  set: setStatus,
  /** Answers the next question in the user's place: `phone.permissions.prepareAnswer('notifications', 'refuse')` */
  prepareAnswer,
};
