import { useState } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { EmbeddedPage } from '../../claims/pages/EmbeddedPage';
import type { PageMessage } from '../../claims/pages/pageMessage';
import type { ScreenProps } from '../../config/routes';
import { isIOS } from '../../platform/operatingSystem';
import { useAnalytics } from '../../services/analytics/analytics';
import { useAppNavigation } from '../../services/navigation/useAppNavigation';
import { DeviceSupportModal } from './DeviceSupportModal';
import { QBHLoginErrorEvent } from './portalEvents';
import { signOnToPortal } from './signOnToPortal';

/** The home product's customer portal, where the user is signed in already. */
export function QBHPortalWebViewScreen({ route }: ScreenProps<'QBHPortal'>) {
  const { uri } = route.params;
  const navigation = useAppNavigation();
  const analytics = useAnalytics();
  const [isSupportShown, setSupportShown] = useState(false);

  const onMessage = ({ action, args }: PageMessage) => {
    switch (action) {
      case 'loginError':
        if (args?.message) analytics.trackEvent(QBHLoginErrorEvent(String(args.message)));
        break;
      case 'openChat':
        setSupportShown(true);
        break;
      case 'openContract':
        navigation.navigate('PDFViewer');
        break;
    }
  };

  return (
    <KeyboardAvoidingView behavior={isIOS ? 'padding' : 'height'} style={styles.screen}>
      <EmbeddedPage
        key={uri}
        uri={uri}
        signOn={signOnToPortal}
        applicationNameForUserAgent="Quenby Home"
        testID="portal"
        onMessage={onMessage}
        onError={(description, code) => analytics.trackEvent(QBHLoginErrorEvent(description, code))}
      />
      <DeviceSupportModal visible={isSupportShown} onDismiss={() => setSupportShown(false)} />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
