/*
 * Shows the announcements in one dialog over the dashboard. It opens when the delay has passed and
 * the caller's flag is set, whichever comes last. The close button and the action buttons in the
 * list share one dismissal, which hands the caller the very list that was shown.
 */
import { StyleSheet } from 'react-native';
import { useHasElapsed } from '@/services/helpers/useTimeout';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { ModalOverlay } from '@/ui/modal/ModalOverlay';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { AnnouncementFlatList } from './AnnouncementFlatList';
import type { FeatureAnnouncement } from './featureAnnouncements';

/**
 * What the caller keeps for the modal. The flag alone isn't enough to open it, as the delay must
 * have passed too.
 */
export interface Announcing {
  visible: boolean;
  announcements: readonly FeatureAnnouncement[];
  onDismiss: (announcements: readonly FeatureAnnouncement[]) => void;
}

/** The dashboard is seen first. */
const openingDelay = 250;

/** Only its own buttons close it, and they close all that it holds. */
export function FeatureAnnouncementModal({
  visible,
  announcements,
  onDismiss,
  navigation,
}: Announcing & { navigation: AppNavigation }) {
  const { lightBackground } = useTheme().colors;
  const isOpened = useHasElapsed(openingDelay);

  // Stands below the hooks, because React needs the same hooks at each render. Past it there is a
  // first announcement to name the dialog by.
  if (announcements.length === 0) return null;
  const dismiss = () => onDismiss(announcements);
  return (
    <ModalOverlay
      visible={isOpened && visible}
      role="dialog"
      accessibilityLabel={announcements[0]?.title}
      style={[styles.panel, { backgroundColor: lightBackground }]}
    >
      <CloseButton style={styles.close} onPress={dismiss} />
      <AnnouncementFlatList announcements={announcements} navigation={navigation} onDismiss={dismiss} />
    </ModalOverlay>
  );
}

const styles = StyleSheet.create({
  panel: { width: '93%', maxHeight: '70%', borderRadius: 12, padding: 16 },
  close: { alignSelf: 'flex-start' },
});
