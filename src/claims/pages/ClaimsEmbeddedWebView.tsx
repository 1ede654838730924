/*
 * Shows a claims page and passes what it says to `handleWebViewMessage`, together with the app's
 * navigation.
 */
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { readPageMessage } from '@/ui/web/pageMessage';
import { WebViewScreen } from '@/ui/web/WebViewScreen';
import { handleWebViewMessage } from './handleWebViewMessage';

interface ClaimsEmbeddedWebViewProps {
  uri: string;
  /**
   * Goes along with a survey the page asks for; without it the survey opens with no integration.
   */
  integration?: string;
}

/** A page of the claims integration, which speaks to the app. */
export function ClaimsEmbeddedWebView({ uri, integration }: ClaimsEmbeddedWebViewProps) {
  const navigation = useAppNavigation();
  return (
    <WebViewScreen
      route={{ params: { uri } }}
      onMessage={(event) => {
        // Data that can't be read as a message gives undefined and is dropped.
        const message = readPageMessage(event);
        if (message) handleWebViewMessage(message, navigation, integration);
      }}
    />
  );
}
