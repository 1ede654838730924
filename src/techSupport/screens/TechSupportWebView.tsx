import { usePreventRemove } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/config/routes';
import type { WebViewHandle } from '@/platform/WebView';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { ScreenSpinner } from '@/ui/loading/LoadingSpinner';
import { ErrorView } from '@/ui/screen/ErrorView';
import { Uncovered } from '@/ui/screen/Uncovered';
import { styled, theme } from '@/ui/theme/styled';
import { WebPage } from '@/ui/web/WebPage';

const stepsBack = ['GO_BACK', 'POP'];

/** The page where a session is booked. Going back walks through the page's own history first. */
export function TechSupportWebView({ route }: ScreenProps<'TechSupportWebView'>) {
  const navigation = useAppNavigation();
  const webView = useRef<WebViewHandle>(null);
  const [load, setLoad] = useState<'Loading' | 'Loaded' | 'Error'>('Loading');
  const [canGoBack, setCanGoBack] = useState(false);

  usePreventRemove(canGoBack, ({ data: { action } }) => {
    if (webView.current && stepsBack.includes(action.type)) webView.current.goBack();
    else navigation.dispatch(action);
  });

  if (load === 'Error') {
    const retry = () => {
      setCanGoBack(false);
      setLoad('Loading');
    };
    return <ErrorView fullScreen retryAction={retry} />;
  }
  return (
    <Page>
      <WebPage
        ref={webView}
        testID="appointment-page"
        source={{ uri: route.params.appointmentUrl }}
        javaScriptEnabled
        domStorageEnabled
        applicationNameForUserAgent="Quenby Home"
        onLoad={() => setLoad((before) => (before === 'Error' ? before : 'Loaded'))}
        onError={() => setLoad('Error')}
        onNavigationStateChange={(page) => setCanGoBack(page.canGoBack)}
      />
      {load === 'Loading' && <Spinner />}
    </Page>
  );
}

const Page = styled(Uncovered, { backgroundColor: theme.colors.webViewContainer });

const Spinner = styled(ScreenSpinner, {
  ...StyleSheet.absoluteFill,
  height: '100%',
  backgroundColor: theme.colors.backgroundColor,
});
