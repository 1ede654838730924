/*
 * Lists announcements, each with an optional picture and an optional button. The list hands the
 * same navigation and dismissal to each item. A tap on an item's button is tracked, dismisses, and
 * after a short delay runs the announcement's own action with the navigation.
 */
import { FlatList, Image, StyleSheet, View } from 'react-native';
import { useAnalytics } from '@/services/analytics/analytics';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { QBButton } from '@/ui/buttons/QBButton';
import { FlatListDivider } from '@/ui/text/FlatListDivider';
import { Body1, Title2 } from '@/ui/text/typography';
import { FeatureAnnouncementActionTappedEvent } from './announcementEvents';
import type { FeatureAnnouncement } from './featureAnnouncements';

interface ListActions {
  navigation: AppNavigation;
  onDismiss: () => void;
}

/**
 * Navigation and dismissal travel on as the rest object. The ids serve as list keys, so no two
 * announcements may share one.
 */
export const AnnouncementFlatList = ({
  announcements,
  ...actions
}: ListActions & { announcements: readonly FeatureAnnouncement[] }) => (
  <FlatList
    data={announcements}
    keyExtractor={({ id }) => id}
    renderItem={({ item }) => <AnnouncementListItem item={item} {...actions} />}
    ItemSeparatorComponent={Between}
    style={styles.list}
  />
);

const Between = () => (
  <View style={styles.between}>
    <FlatListDivider margin={0} />
  </View>
);

/** By then the modal has faded out. */
const actionDelay = 250;

function AnnouncementListItem({ item, navigation, onDismiss }: ListActions & { item: FeatureAnnouncement }) {
  const analytics = useAnalytics();
  const { id, image, title, body, buttonInfo } = item;
  // Tracks the tap before the dismissal, which reports events of its own. The timer isn't tied to
  // this item's life: the action still runs once the dismissal has taken the item off the screen.
  const act = () => {
    analytics.trackEvent(FeatureAnnouncementActionTappedEvent(item));
    onDismiss();
    setTimeout(() => buttonInfo?.onPress(navigation), actionDelay);
  };
  return (
    <View style={styles.item}>
      {image !== undefined && (
        <Image source={image} resizeMode="contain" aria-hidden style={styles.picture} />
      )}
      <Title2 accessibilityRole="header">{title}</Title2>
      <Body1>{body}</Body1>
      {buttonInfo && (
        <QBButton
          title={buttonInfo.title}
          testID={`announcement-action-btn-${id}`}
          style={styles.action}
          onPress={act}
        />
      )}
    </View>
  );
}

/**
 * From the end of one item's content to the start of the next there are 24 + 48 + 8 = 80 points,
 * with the divider in the middle 48.
 */
const styles = StyleSheet.create({
  list: { minHeight: 300 },
  between: { height: 48, justifyContent: 'center' },
  item: { paddingTop: 8, paddingBottom: 24, gap: 16 },
  picture: { alignSelf: 'center', marginTop: 4, maxWidth: '100%', maxHeight: 300, borderRadius: 5 },
  action: { alignSelf: 'center', width: 268, maxWidth: '100%' },
});
