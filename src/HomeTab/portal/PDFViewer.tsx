/*
 * Fetches the contract's file content and hands it to the PDF view, or shows a message with a
 * button to try again. The checks go in order: still loading, a failed query, no content, and
 * content that isn't a PDF or that the view couldn't draw. All failures share one retry, which
 * fetches the document anew.
 */
import { useQuery } from '@apollo/client/react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { PdfView } from '@/platform/PdfView';
import { ignore } from '@/services/helpers/ignore';
import { Announced } from '@/ui/accessibility/Announced';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { ScreenSpinner } from '@/ui/loading/LoadingSpinner';
import { beginsAsPdf } from '@/ui/pdf/beginsAsPdf';
import { Body } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { GET_CONTRACT_PDF } from './contractPdf.graphql';

const label = localize('LABEL');

/** The user's contract. */
export function PDFViewer() {
  // Turns false when the PDF view reports an error, which can happen even to content that passed
  // the check of its beginning.
  const [canShow, setCanShow] = useState(true);
  // The cache is stored in the clear, and can't hold much.
  const { data, error, loading, refetch } = useQuery(GET_CONTRACT_PDF, { fetchPolicy: 'no-cache' });
  const content = data?.contractPdf?.fileContent;
  const retry = () => {
    // Without this reset, a good document from the new fetch would stay hidden behind the old
    // failure.
    setCanShow(true);
    // The promise's rejection is dropped because the query's own `error` is what the screen shows.
    refetch().catch(ignore);
  };

  if (loading) return <ScreenSpinner style={styles.whole} />;
  if (error) return <Failure message={error.message} onRetry={retry} />;
  // An empty string counts as no contract, just as null does.
  if (!content) return <Failure message={label('There is no contract to show.')} onRetry={retry} />;
  if (!canShow || !beginsAsPdf(content)) {
    return <Failure message={label("The document can't be shown.")} onRetry={retry} />;
  }
  return (
    <PdfView content={content} testID="contract" style={styles.whole} onError={() => setCanShow(false)} />
  );
}

const Failure = ({ message, onRetry }: { message: string; onRetry: () => void }) => (
  <View style={styles.failure}>
    <Announced as={Message} accessibilityRole="alert">
      {message}
    </Announced>
    <DarkButton title={localize('BUTTON')('Try Again')} onPress={onRetry} />
  </View>
);

const Message = styled(Body, { textAlign: 'center', color: theme.colors.redErrorColor });

const styles = StyleSheet.create({
  whole: { flex: 1 },
  failure: { alignSelf: 'center', width: '80%', maxWidth: 300, marginTop: 100, gap: 12 },
});
