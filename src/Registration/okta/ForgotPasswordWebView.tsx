/*
 * Shows the password reset page in a web view and goes back once that page posts a message with
 * the action goToSignIn.
 */
import { RESET_PASSWORD_URL } from '@/config/environment';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { readPageMessage } from '@/ui/web/pageMessage';
import { WebViewScreen } from '@/ui/web/WebViewScreen';

/** The identity provider's own page for a new password. */
export function ForgotPasswordWebView() {
  const navigation = useAppNavigation();
  return (
    <WebViewScreen
      route={{ params: { uri: RESET_PASSWORD_URL } }}
      onMessage={(event) => {
        // Messages with another action, or that yield nothing readable, leave the page open.
        if (readPageMessage(event)?.action === 'goToSignIn') navigation.goBack();
      }}
    />
  );
}
