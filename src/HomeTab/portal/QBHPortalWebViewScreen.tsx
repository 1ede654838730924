/*
 * Shows the portal in a web view that signs the user on by SAML, and acts on the messages its page
 * sends. A login error becomes an analytics event, a wish to chat opens the support modal over the
 * page, and a wish to see the contract leads to the PDF screen. Failures that the web view screen
 * reports itself go out as the same event, but with a code.
 */
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/config/routes';
import type { WebViewMessageEvent } from '@/platform/WebView';
import { useAnalytics } from '@/services/analytics/analytics';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { DeviceSupportModal } from '@/techSupport/DeviceSupportModal';
import { SupportButtonSlot } from '@/ui/screen/supportButton';
import { readPageMessage } from '@/ui/web/pageMessage';
import { WebViewScreen } from '@/ui/web/WebViewScreen';
import { QBHLoginErrorEvent } from './portalEvents';

/** The home product's customer portal, where the user is signed in already. */
export function QBHPortalWebViewScreen({ route }: ScreenProps<'QBHPortal'>) {
  const SupportButton = useContext(SupportButtonSlot);
  const navigation = useAppNavigation();
  const analytics = useAnalytics();
  const [isSupportShown, setSupportShown] = useState(false);

  const onMessage = (event: WebViewMessageEvent) => {
    // An unreadable message gives no action; the empty object keeps the destructuring from
    // throwing, and no case matches.
    const { action, args } = readPageMessage(event) ?? {};
    switch (action) {
      case 'loginError':
        // A missing or empty message isn't tracked. The page may send a value of another type,
        // hence the conversion to a string.
        if (args?.message) analytics.trackEvent(QBHLoginErrorEvent(String(args.message)));
        break;
      case 'openChat':
        setSupportShown(true);
        break;
      case 'openContract':
        // The portal stays beneath the contract, so going back returns to it.
        navigation.navigate('PDFViewer');
        break;
    }
  };

  return (
    <View style={styles.screen}>
      <WebViewScreen
        route={route}
        ssoMethod="saml"
        applicationNameForUserAgent="Quenby Home"
        onMessage={onMessage}
        onError={(description, code) => analytics.trackEvent(QBHLoginErrorEvent(description, code))}
      />
      <SupportButton extended isTabBarShown location="QBH portal" />
      <DeviceSupportModal visible={isSupportShown} onDismiss={() => setSupportShown(false)} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
