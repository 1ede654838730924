/*
 * Lists the coverage documents of the route, newest first, with a note on older versions below.
 * Each tap is tracked and also prepares the request for a rating, which follows when the reader
 * comes back.
 */
import { ScrollView, StyleSheet } from 'react-native';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { useAnalytics } from '@/services/analytics/analytics';
import { Body1 } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { CoverageDocumentTapped } from '../plan/planEvents';
import { CoverageDocumentListItem } from './CoverageDocumentListItem';
import { newestFirst } from './policyDocuments';
import { useDocumentRating } from './useDocumentRating';

export function CoverageDocumentsScreen({ route }: ScreenProps<'CoverageDocumentsScreen'>) {
  const analytics = useAnalytics();
  // One for the whole list: the rows share its timer, so opening a second document replaces the
  // first one's wait.
  const rating = useDocumentRating();
  return (
    <List contentContainerStyle={styles.content}>
      {newestFirst(route.params.coverageDocs).map((policyDocument, position) => (
        <CoverageDocumentListItem
          // biome-ignore lint/suspicious/noArrayIndexKey: versions of a document share their name
          key={position}
          policyDocument={policyDocument}
          onPress={() => {
            // The position counts from 0 in the sorted list, not in the order of the route.
            // Documents without a readable date come last: with dates "3/7/2024", null and
            // "1/2/2025", the third is reported as 0.
            analytics.trackEvent(CoverageDocumentTapped(position));
            rating.onOpen();
          }}
          onClosed={rating.onClosed}
        />
      ))}
      <Footer>
        {localize('LABEL')(
          'For any prior versions of your coverage documents, please call the program administrator as listed on your terms and conditions.',
        )}
      </Footer>
    </List>
  );
}

const List = styled(ScrollView, { flex: 1, backgroundColor: theme.colors.backgroundColor });
/**
 * The left margin of 56 meets the rows' text, which starts after the icon's 16 + 24 + 16.
 */
const Footer = styled(Body1, {
  marginLeft: 56,
  marginRight: 16,
  marginTop: 16,
  marginBottom: 8,
  color: theme.colors.lightGray,
});

const styles = StyleSheet.create({ content: { paddingTop: 32 } });
