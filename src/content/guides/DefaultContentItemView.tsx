/*
 * Puts together the guide list, its filter sheet and the overlays around them, and holds no state
 * of its own. The host passes in both the full content and the filtered contentItems: the sheet
 * builds its choices from the first, and the list shows the second. Presses, ticks and dismissals
 * go back to the host through callbacks, and its next props open or close each overlay.
 */
import { StyleSheet, View } from 'react-native';
import type { ContentItem } from '@/config/contentItem';
import { localize } from '@/localization/localize';
import { Title } from '@/ui/text/typography';
import { ContentRedirectSnackbar } from '../overlays/ContentRedirectSnackbar';
import { type DisclosureFlag, FirstTimeDisclosure } from '../overlays/LifestyleDisclosureModal';
import { ShareFeedback } from '../overlays/ShareFeedback';
import { ContentFilter, type GuideFilter } from './ContentFilter';
import type { GuideItem } from './FeedbackBubble';
import { FilterButton } from './FilterButton';
import { Caption } from './GuideOptionCard';
import { type GuideActions, GuideOptions } from './GuideOptions';

interface DefaultContentItemViewProps extends GuideActions, DisclosureFlag {
  deviceName?: string;
  /**
   * Has to be the localized section name, since it is shown as the heading and also compared with
   * lifestyleSection.
   */
  title?: string;
  /** The whole list, from which the filter takes its choices. */
  content: readonly ContentItem[];
  /** What is shown. Keep its identity while it is unchanged. */
  contentItems: readonly GuideItem[];
  /**
   * One object serves both the button, which shows the number of ticks, and the sheet, which
   * changes them.
   */
  filter: GuideFilter;
  isFilterButtonVisible: boolean;
  onFilterPress: () => void;
  /** Of the filter sheet. */
  isVisible: boolean;
  hideContentFilter: () => void;
  /**
   * The guide being opened, or null when there is none. It alone decides whether the redirect
   * snackbar shows, so the host must clear it to take the snackbar away.
   */
  loadingLinkedContentItem: ContentItem | null;
  onContentRedirectSnackbarDismiss: () => void;
  isFeedbackVisible: boolean;
  setFeedbackVisibility: (isVisible: boolean) => void;
  onShareFeedbackPress: () => void;
  onShareFeedbackTimeout: () => void;
}

/**
 * Localized in the same way as the title it is compared with; a raw key would not match in a
 * translated app.
 */
const lifestyleSection = localize('LABEL')('Tips & Tricks');

/** The outside guides of one kind for a device of the inventory. */
export function DefaultContentItemView(props: DefaultContentItemViewProps) {
  // A missing title becomes an empty string, which hides the heading and can't match the lifestyle
  // section.
  const { title = '', loadingLinkedContentItem: loading } = props;
  // The overlays stay mounted and are switched by their visible flags, whereas the disclosure is
  // mounted for the lifestyle section alone and gets all the props, its flag among them.
  return (
    <View style={styles.screen}>
      <GuideOptions
        content={props.contentItems}
        section={title}
        onContentItemPress={props.onContentItemPress}
        onPressSentiment={props.onPressSentiment}
        heading={
          <View style={styles.heading}>
            <Caption>{props.deviceName}</Caption>
            {!!title && <Title accessibilityRole="header">{title}</Title>}
            {props.isFilterButtonVisible && (
              <FilterButton ticked={props.filter.ticked.length} onPress={props.onFilterPress} />
            )}
          </View>
        }
      />
      <ContentFilter
        filter={props.filter}
        isVisible={props.isVisible}
        onDismiss={props.hideContentFilter}
        content={props.content}
      />
      <ContentRedirectSnackbar
        visible={!!loading}
        displayURL={loading?.cosmeticUrl ?? ''}
        onDismiss={props.onContentRedirectSnackbarDismiss}
      />
      <ShareFeedback
        timer={10_000}
        visible={props.isFeedbackVisible}
        setVisibility={props.setFeedbackVisibility}
        onShare={props.onShareFeedbackPress}
        onTimeout={props.onShareFeedbackTimeout}
      />
      {title === lifestyleSection && <FirstTimeDisclosure {...props} />}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 }, heading: { gap: 4, marginBottom: 12 } });
