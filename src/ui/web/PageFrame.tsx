import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { useTimeout } from '@/services/helpers/useTimeout';
import { useAnnouncement } from '../accessibility/useAnnouncement';
import { DarkButton } from '../buttons/PillButtons';
import { ScreenSpinner } from '../loading/LoadingSpinner';
import { ErrorView } from '../screen/ErrorView';
import { Uncovered } from '../screen/Uncovered';
import { useTheme } from '../theme/ThemeProvider';
import { pageTimeLimit } from './pageTimeLimit';

export type ReportError = (description: string, code?: string | number) => void;

export interface PageLoad {
  /** Each new share that has come ends a silence. */
  progress(share: number): void;
  succeed(): void;
  /** With `goBack`, the view is kept, and another try returns to the page that was there. */
  fail(description: string, code?: string | number, goBack?: () => void): void;
}

interface PageFrameProps {
  hasSpinner?: boolean;
  /** What a failed load tells the user. */
  failureText?: string;
  onError?: ReportError;
  children: (load: PageLoad) => ReactNode;
}

/** Around a page or document from the web: a spinner until it shows, and another try after a failure or long silence. */
export function PageFrame({
  hasSpinner = true,
  failureText = localize('LABEL')('Please try again.'),
  onError,
  children,
}: PageFrameProps) {
  const { backgroundColor } = useTheme().colors;
  const [progress, setProgress] = useState(0);
  const [state, setState] = useState<'loading' | 'shown' | { goBack?: () => void }>('loading');
  const isLoading = state === 'loading';
  const failure = typeof state === 'object' ? state : undefined;

  const load: PageLoad = {
    progress: setProgress,
    succeed: () => setState('shown'),
    fail(description, code, goBack) {
      onError?.(description, code);
      setState({ goBack });
    },
  };
  const giveUp = () => load.fail('The page did not answer in time', 'timeout');
  useTimeout(isLoading, pageTimeLimit, giveUp, progress);
  useAnnouncement(failure && failureText);

  const retry = () => {
    setState('loading');
    failure?.goBack?.();
  };

  return (
    <Uncovered style={{ backgroundColor }}>
      {(!failure || failure.goBack) && (
        <View style={failure ? styles.hidden : styles.whole}>{children(load)}</View>
      )}
      {isLoading && hasSpinner && <ScreenSpinner style={[styles.cover, { backgroundColor }]} />}
      {failure && (
        <View style={styles.failure}>
          <ErrorView message={failureText} />
          <DarkButton title={localize('BUTTON')('Retry')} style={styles.retry} onPress={retry} />
        </View>
      )}
    </Uncovered>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  hidden: { display: 'none' },
  failure: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  retry: { width: '80%' },
  cover: { ...StyleSheet.absoluteFill, height: '100%' },
});
