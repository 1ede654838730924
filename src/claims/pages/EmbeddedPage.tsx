/*
 * Shows a web page with a spinner over it until it has loaded, and an error view with a retry when
 * it fails. The state decides which of these is seen, and the source decides whether there is a
 * web view at all. With `signOn` the source comes from a promise; without it the address is loaded
 * directly.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { localize } from '../../localization/localize';
import { WebView, type WebViewSource } from '../../platform/WebView';
import { DarkButton } from '../../ui/buttons/PillButtons';
import { LoadingSpinner } from '../../ui/loading/LoadingSpinner';
import { Body, Headline } from '../../ui/text/typography';
import { styled, theme } from '../../ui/theme/styled';
import { type PageMessage, readPageMessage } from './pageMessage';

interface EmbeddedPageProps {
  /** A page with another address needs a `key` of its own. */
  uri: string;
  /** Makes a page that signs the user on and then leads to `uri`. */
  signOn?: (uri: string) => Promise<WebViewSource>;
  applicationNameForUserAgent?: string;
  testID?: string;
  onMessage: (message: PageMessage) => void;
  /**
   * Called for a failed sign-on as well as for a page that fails to load, and again when a retry
   * fails.
   */
  onError?: (description: string, code?: string | number) => void;
}

/** A web page as a part of the app: a spinner until it is there, and a way to try again when it doesn't come. */
export function EmbeddedPage({
  uri,
  signOn,
  applicationNameForUserAgent,
  testID,
  onMessage,
  onError,
}: EmbeddedPageProps) {
  const [state, setState] = useState<'Loading' | 'Loaded' | 'Error'>('Loading');
  // Read on the first render only, which is why another address needs another key. With `signOn`
  // it starts empty, so no web view is mounted until the sign-on page is there.
  const [source, setSource] = useState<WebViewSource | undefined>(signOn ? undefined : { uri });

  const fail = (description: string, code?: string | number) => {
    onError?.(description, code);
    setState('Error');
  };
  // Serves both the first opening and the retry. Without `signOn` the change of state is enough:
  // the error view had replaced the web view, so leaving it mounts a new one that loads the
  // address again.
  const open = () => {
    setState('Loading');
    // The second argument of `then` turns a rejected sign-on into the error view instead of an
    // unhandled rejection.
    signOn?.(uri).then(setSource, (error) => fail(error.message, error.code));
  };
  const openFirst = useEffectEvent(open);
  // Runs once per mount; the effect event lets it call `open` without listing it as a dependency.
  useEffect(() => openFirst(), []);

  if (state === 'Error') return <PageError onRetry={open} />;
  return (
    <Area>
      {source && (
        <WebView
          source={source}
          testID={testID}
          style={state === 'Loading' && styles.hidden}
          applicationNameForUserAgent={applicationNameForUserAgent}
          onLoad={({ nativeEvent }) => {
            // The sign-on page reports a load of its own first. With an address such as
            // "about:blank" the spinner stays; the web page it leads to then ends the loading.
            if (!isSignOnPage(nativeEvent.url)) setState('Loaded');
          }}
          onError={({ nativeEvent }) => fail(nativeEvent.description, nativeEvent.code)}
          onMessage={(event) => {
            const message = readPageMessage(event, uri);
            if (message) onMessage(message);
          }}
        />
      )}
      {state === 'Loading' && <LoadingSpinner rate={1000} radius={90} style={styles.cover} />}
    </Area>
  );
}

/** The app has written it itself, so it has no address. */
const isSignOnPage = (url: string) => url.startsWith('about:');

const PageError = ({ onRetry }: { onRetry: () => void }) => (
  <Area style={styles.error}>
    <Headline accessibilityRole="header">{localize('TITLE')('Oops')}</Headline>
    <Body style={styles.message}>{localize('LABEL')('Please try again.')}</Body>
    <DarkButton title={localize('BUTTON')('Retry')} style={styles.retry} onPress={onRetry} />
  </Area>
);

const Area = styled(View, { flex: 1, backgroundColor: theme.colors.backgroundColor });

/**
 * `hidden` uses opacity because the web view has to stay mounted to load behind the spinner.
 */
const styles = StyleSheet.create({
  hidden: { opacity: 0 },
  cover: { ...StyleSheet.absoluteFill, height: '100%' },
  error: { alignItems: 'center', justifyContent: 'center' },
  message: { textAlign: 'center' },
  retry: { width: '80%', marginTop: 24 },
});
