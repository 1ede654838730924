import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { isAndroid } from '@/platform/operatingSystem';
import { announceForAccessibility } from '../accessibility/announcements';
import { useTheme } from '../theme/ThemeProvider';
import { ModalOverlay } from './ModalOverlay';

const loading = localize('LABEL')('Loading');
const iPhoneGrey = '#999999';

/** Blocks the screen while it waits for the server. */
export function LoadingOverlay({ visible }: { visible: boolean }) {
  const { colors } = useTheme();
  const [isShown, setShown] = useState(visible);

  useEffect(() => {
    if (isShown) announceForAccessibility(loading);
  }, [isShown]);

  return (
    <ModalOverlay visible={visible} onFadeState={setShown} style={styles.box}>
      {isShown && (
        <ActivityIndicator aria-hidden size="large" color={isAndroid ? colors.primary : iPhoneGrey} />
      )}
    </ModalOverlay>
  );
}

const styles = StyleSheet.create({
  box: { width: 90, height: 90, alignItems: 'center', justifyContent: 'center' },
});
