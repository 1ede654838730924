/*
 * Draws what stands in place of the result list: the invitation before a search, the spinner
 * during one, and the messages for no results and for failure. The views hold no state, and which
 * of them appears is up to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { Announced } from '@/ui/accessibility/Announced';
import { TextButton } from '@/ui/buttons/TextButton';
import { RotationSegment } from '@/ui/loading/RotationSegment';
import { Body, Title3 } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';

const label = localize('LABEL');
/**
 * Localized once, when the module loads, so later renders reuse the same strings.
 */
const texts = {
  invitation: label('Learn more about your device.'),
  explanation: label('Search helpful articles, videos and more.'),
  loading: label('Loading'),
  nothing: label('No results found.'),
  trouble: label("We're having trouble displaying search results at this time. Please try again later."),
};

export const EmptySearchState = () => (
  <View style={styles.middle}>
    <Title3 style={styles.centered}>{texts.invitation}</Title3>
    <Body style={styles.centered}>{texts.explanation}</Body>
  </View>
);

/**
 * The spinner has no text, so the view around it is one accessible element with a progress role
 * and a label.
 */
export const SearchSpinner = () => (
  <View style={styles.middle}>
    <View accessible role="progressbar" aria-label={texts.loading} style={styles.spinner}>
      <RotationSegment
        scanning
        absoluteOffset={27.5}
        circleRadius={30}
        segmentWidth={2.5}
        rate={1000}
        color={useTheme().colors.primary}
      />
    </View>
  </View>
);

export const NoResultsFound = () => (
  <Announced as={Body} accessibilityRole="alert" style={styles.message}>
    {texts.nothing}
  </Announced>
);

/**
 * Without a retry handler there is no button, as when no client exists to ask again.
 */
export const CannotPullSearchResultsError = ({ onRetry }: { onRetry?: () => void }) => (
  <>
    <Announced as={Body} accessibilityRole="alert" style={styles.message}>
      {texts.trouble}
    </Announced>
    {onRetry && <TextButton text={localize('BUTTON')('Try Again')} onPress={onRetry} />}
  </>
);

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 24 },
  centered: { textAlign: 'center' },
  spinner: { width: 255, height: 255 },
  message: { margin: 18 },
});
