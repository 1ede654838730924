/*
 * Shows the appointment page and holds back the removal of its screen while the page reports a
 * history of its own.
 */
import { usePreventRemove } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { ScreenProps } from '@/config/routes';
import type { WebViewHandle } from '@/platform/WebView';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { WebViewScreen } from '@/ui/web/WebViewScreen';

/**
 * Other actions, such as POP_TO from a link, leave the screen at once.
 */
const stepsBack = ['GO_BACK', 'POP'];

/** The page where a session is booked. Going back walks through the page's own history first. */
export function TechSupportWebView({ route }: ScreenProps<'TechSupportWebView'>) {
  const navigation = useAppNavigation();
  const webView = useRef<WebViewHandle>(null);
  const [canGoBack, setCanGoBack] = useState(false);

  // The very action received must be sent on: React Navigation marks it as already seen here and
  // doesn't stop it again. Without a mounted web view, a step back leaves too.
  usePreventRemove(canGoBack, ({ data: { action } }) => {
    if (webView.current && stepsBack.includes(action.type)) webView.current.goBack();
    else navigation.dispatch(action);
  });

  return (
    <WebViewScreen
      ref={webView}
      testID="appointment-page"
      route={{ params: { uri: route.params.appointmentUrl } }}
      backgroundColor={useTheme().colors.webViewContainer}
      javaScriptEnabled
      domStorageEnabled
      applicationNameForUserAgent="Quenby Home"
      onNavigationStateChange={(page) => setCanGoBack(page.canGoBack)}
    />
  );
}
