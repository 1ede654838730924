/*
 * Wraps the app in the providers its screens rely on: store, Apollo client, support overlay, safe
 * area, theme, updates, support button and toasts. It makes none of the store or client itself;
 * both must be ready before it is drawn.
 */
import type { ApolloClient } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { SafeAreaProviderCompat } from '@react-navigation/elements';
import type { PropsWithChildren } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider } from 'react-redux';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import type { AppStore } from '@/services/appStore';
import { FABOverlayContextProvider } from '@/techSupport/FABOverlayContext';
import { SupportButtonSlot } from '@/ui/screen/supportButton';
import { ThemeProvider } from '@/ui/theme/ThemeProvider';
import { themes } from '@/ui/theme/themes';
import { ToastHost } from '@/ui/toasts/ToastHost';
import { SupportButton } from './SupportButton';
import { AppUpdateProvider } from './updates/AppUpdateProvider';

interface PyramidProps {
  store: AppStore;
  apolloClient: ApolloClient;
}

/** What every screen can count on. */
export function Pyramid({ store, apolloClient, children }: PropsWithChildren<PyramidProps>) {
  // A provider can use only what stands outside it, so the order matters: AppUpdateProvider and
  // ToastHost are inside the theme and the safe area. ToastHost comes after the children and not
  // around them, beside the screens.
  return (
    <StoreProvider store={store}>
      <ApolloProvider client={apolloClient}>
        <FABOverlayContextProvider>
          {/* Phones sometimes lose the event that tells the insets: without the initial ones nothing would be drawn. */}
          <SafeAreaProvider initialMetrics={SafeAreaProviderCompat.initialMetrics}>
            <ThemeProvider theme={themes[whiteLabelConfiguration.theme]}>
              <AppUpdateProvider>
                <SupportButtonSlot value={SupportButton}>{children}</SupportButtonSlot>
              </AppUpdateProvider>
              <ToastHost />
            </ThemeProvider>
          </SafeAreaProvider>
        </FABOverlayContextProvider>
      </ApolloProvider>
    </StoreProvider>
  );
}
