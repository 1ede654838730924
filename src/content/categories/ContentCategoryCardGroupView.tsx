/*
 * Lays out the category cards for a device's content, driven by two load states that know nothing
 * of each other. Each state's type picks what its half shows: cards, an error with its own retry,
 * or a spinner. Once the lists have loaded, the flags from the caller decide which cards appear,
 * and getCardExpansionInfo decides whether manuals and videos sit side by side or one below the
 * other. Presses go straight to the caller's handlers; nothing is kept here.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { localize } from '@/localization/localize';
import { ScreenSpinner } from '@/ui/loading/LoadingSpinner';
import { ErrorView } from '@/ui/screen/ErrorView';
import { useTheme } from '@/ui/theme/ThemeProvider';
import type { ContentItemsLoadState } from '../loading/useContentItems';
import type { TutorialContentItemLoadState } from '../loading/useTutorialContentItem';
import { ContentCategoryCardView as Card } from './ContentCategoryCardView';
import { getCardExpansionInfo } from './getCardExpansionInfo';

/**
 * Both messages are translated once, when this module is first imported, and not at each render.
 */
const contentErrorMessage = localize('LABEL')(
  'An issue with loading User Manuals, Videos, and Lifestyle Content has occurred. Check your network settings and try again.',
);
const selfHelpErrorMessage = localize('LABEL')(
  'An issue with loading How-To Guides and Troubleshooting content has occurred. Check your network settings and try again.',
);

export interface ContentCategories {
  onManualContentCategoryPress: () => void;
  onVideoContentCategoryPress: () => void;
  onLifestyleContentCategoryPress: () => void;
  onHowToContentCategoryPress: () => void;
  onTroubleshootingContentCategoryPress: () => void;
  contentItemsLoadState: ContentItemsLoadState;
  tutorialContentItemLoadState: TutorialContentItemLoadState;
  refreshContentItems: () => void;
  refreshTutorialContentItem: () => void;
}

/**
 * The caller works out these flags; the group doesn't check them against the load state. They
 * count only once the lists are in the Success state, and a false flag leaves its card out without
 * a message.
 */
interface GroupProps extends ContentCategories {
  hasUserManualContentItems: boolean;
  hasVideoContentItems: boolean;
  hasLifestyleContentItems: boolean;
  hasHowToContentItems: boolean;
  hasTroubleshootingContentItems: boolean;
  /**
   * Opens the tutorial card. It stands apart from the handlers in ContentCategories, so a caller
   * that spreads those must still add this one.
   */
  selfHelpOnPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The lists and the tutorial load apart, and each says for itself how that went. */
export function ContentCategoryCardGroupView(props: GroupProps) {
  // A type other than Success, Failure or InProgress draws nothing for its half, and no error
  // either.
  const content = props.contentItemsLoadState.type;
  const tutorial = props.tutorialContentItemLoadState.type;
  return (
    <View style={props.style}>
      {content === 'Success' && <ListCards {...props} />}
      {content === 'Failure' && <Failure message={contentErrorMessage} retry={props.refreshContentItems} />}
      {content === 'InProgress' && <Spinner />}
      {tutorial === 'Success' && <Card category="TUTORIAL" isExpanded onPress={props.selfHelpOnPress} />}
      {tutorial === 'Failure' && (
        <Failure message={selfHelpErrorMessage} retry={props.refreshTutorialContentItem} />
      )}
      {tutorial === 'InProgress' && <Spinner />}
    </View>
  );
}

function ListCards(props: GroupProps) {
  // With manuals, videos and lifestyle content all there, both flags are false and the two cards
  // share a row. Take lifestyle content away and both turn true, so the cards stack at full width,
  // each with its description. A single one of the two is expanded as well. With neither, both
  // flags are false again and the row is just empty.
  const { isUserManualCardExpanded, isVideoCardExpanded } = getCardExpansionInfo(props);
  return (
    <>
      <View style={!isUserManualCardExpanded && !isVideoCardExpanded && styles.line}>
        {props.hasUserManualContentItems && (
          <Card
            category="MANUALS"
            isExpanded={isUserManualCardExpanded}
            onPress={props.onManualContentCategoryPress}
          />
        )}
        {props.hasVideoContentItems && (
          <Card
            category="VIDEOS"
            isExpanded={isVideoCardExpanded}
            onPress={props.onVideoContentCategoryPress}
          />
        )}
      </View>
      {props.hasHowToContentItems && (
        <Card category="HOWTO" isExpanded onPress={props.onHowToContentCategoryPress} />
      )}
      {props.hasTroubleshootingContentItems && (
        <Card category="TROUBLESHOOTING" isExpanded onPress={props.onTroubleshootingContentCategoryPress} />
      )}
      {props.hasLifestyleContentItems && (
        <Card category="LIFESTYLE" isExpanded onPress={props.onLifestyleContentCategoryPress} />
      )}
    </>
  );
}

const Failure = ({ message, retry }: { message: string; retry: () => void }) => (
  <View style={styles.failure}>
    <ErrorView message={message} retryAction={retry} />
  </View>
);

function Spinner() {
  // The dark theme lends the spinner its text colour, while the light one gets a fixed black.
  const { colors, isDarkThemeEnable } = useTheme();
  return <ScreenSpinner color={isDarkThemeEnable ? colors.defaultTextColor : 'black'} />;
}

const styles = StyleSheet.create({ line: { flexDirection: 'row' }, failure: { marginTop: 16 } });
