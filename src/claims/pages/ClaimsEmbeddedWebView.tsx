import { KeyboardAvoidingView, StatusBar, StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { isAndroid } from '@/platform/operatingSystem';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { HEIGHT } from '@/ui/header/headerOptions';
import { readPageMessage } from '@/ui/web/pageMessage';
import { WebViewScreen } from '@/ui/web/WebViewScreen';
import { handleWebViewMessage } from './handleWebViewMessage';

interface ClaimsEmbeddedWebViewProps {
  uri: string;
  integration?: string;
}

/** A page of the claims integration, which speaks to the app. */
export function ClaimsEmbeddedWebView({ uri, integration }: ClaimsEmbeddedWebViewProps) {
  const navigation = useAppNavigation();
  return (
    <KeyboardAvoidingView
      behavior={isAndroid ? 'height' : undefined}
      keyboardVerticalOffset={HEIGHT + (StatusBar.currentHeight ?? 0)}
      style={styles.screen}
    >
      <WebViewScreen
        route={{ params: { uri } }}
        failureText={localize('LABEL')('Please try again.')}
        onMessage={(event) => {
          const message = readPageMessage(event, uri);
          if (message) handleWebViewMessage(message, navigation, integration);
        }}
      />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
