/*
 * Words the alerts that can come up before a backup starts. An obstacle ends the attempt, so its
 * alert has a single button; the storage warning leaves the choice to the user, who may go on
 * regardless.
 */
import { localize } from '@/localization/localize';
import { showBlockingAlert } from '@/ui/alerts/showBlockingAlert';

const title = localize('TITLE');
const label = localize('LABEL');
const button = localize('BUTTON');

/**
 * "Back" has no handler, so the caller hears only of a "Continue".
 */
export const alertInsufficiantStorageAlert = (onContinue: () => void): void =>
  showBlockingAlert(
    title('Storage Warning'),
    label('Selected categories exceed available cloud storage space.'),
    { text: button('Back') },
    { text: button('Continue'), onPress: () => onContinue() },
  );

/**
 * Each entry is a heading and a message, in the order `showObstacle` unpacks them. The keys make
 * up `Obstacle`.
 */
const obstacles = {
  network: [title('No Network Connection'), label('No network available. Connection appears to be offline.')],
  wifi: [
    title('No Wi-Fi Connection'),
    label(
      'Unable to back up without Wi-Fi connection. To back up using mobile data please update Backup Settings.',
    ),
  ],
  charging: [
    title('No Charging Connection'),
    label(
      'Unable to back up while phone is not charging. To back up while not charging please update Backup Settings.',
    ),
  ],
  unexpected: [title('Error'), label('Unexpected error. Try again later.')],
} as const;

export type Obstacle = keyof typeof obstacles;

/** Says why no backup starts. */
export function showObstacle(obstacle: Obstacle, onDismissed?: () => void): void {
  const [heading, message] = obstacles[obstacle];
  showBlockingAlert(heading, message, {
    text: button('Ok'),
    style: 'cancel',
    onPress: () => onDismissed?.(),
  });
}
