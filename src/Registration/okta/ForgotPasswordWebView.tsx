import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RESET_PASSWORD_URL } from '@/config/environment';
import { localize } from '@/localization/localize';
import type { WebViewHandle } from '@/platform/WebView';
import { useTimeout } from '@/services/helpers/useTimeout';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { Announced } from '@/ui/accessibility/Announced';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { BusyIndicator } from '@/ui/loading/BusyIndicator';
import { Uncovered } from '@/ui/screen/Uncovered';
import { Body } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { readPageMessage } from '@/ui/web/pageMessage';
import { pageTimeLimit } from '@/ui/web/pageTimeLimit';
import { WebPage } from '@/ui/web/WebPage';

/** The identity provider's own page for a new password. */
export function ForgotPasswordWebView() {
  const navigation = useAppNavigation();
  const { colors } = useTheme();
  const page = useRef<WebViewHandle>(null);
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  useTimeout(state === 'loading', pageTimeLimit, () => setState('failed'));

  const retry = () => {
    setState('loading');
    page.current?.reload();
  };

  return (
    <Uncovered>
      <WebPage
        ref={page}
        source={{ uri: RESET_PASSWORD_URL }}
        style={styles.screen}
        onLoad={() => setState('loaded')}
        onError={() => setState('failed')}
        onMessage={(event) => {
          if (readPageMessage(event)?.action === 'goToSignIn') navigation.goBack();
        }}
      />
      {state !== 'loaded' && (
        <View style={[styles.cover, { backgroundColor: colors.backgroundColor }]}>
          {state === 'loading' ? (
            <BusyIndicator size="large" />
          ) : (
            <>
              <Announced as={Body} accessibilityRole="alert" style={styles.centred}>
                {localize('LABEL')('An error occurred, please check your connection and try again')}
              </Announced>
              <DarkButton title={localize('BUTTON')('Try Again')} onPress={retry} />
            </>
          )}
        </View>
      )}
    </Uncovered>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, justifyContent: 'center', padding: 24, gap: 24 },
  centred: { textAlign: 'center' },
});
