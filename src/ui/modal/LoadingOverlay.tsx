import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { isAndroid } from '@/platform/operatingSystem';
import { ignore } from '@/services/helpers/ignore';
import { useAnnouncement } from '../accessibility/useAnnouncement';
import { BusyIndicator } from '../loading/BusyIndicator';
import { useTheme } from '../theme/ThemeProvider';
import { ModalOverlay } from './ModalOverlay';
import { useDismissByBack } from './useDismissByBack';

const loading = localize('LABEL')('Loading');
const iPhoneGrey = '#999999';

/** Blocks the screen, the keyboard and Android's back button too, while it waits for the server. */
export function LoadingOverlay({ visible }: { visible: boolean }) {
  const { colors } = useTheme();
  const [isShown, setShown] = useState(visible);

  useDismissByBack(visible, ignore);
  useEffect(() => {
    if (visible) Keyboard.dismiss();
  }, [visible]);
  useAnnouncement(isShown ? loading : undefined);

  return (
    <ModalOverlay visible={visible} onFadeState={setShown} style={styles.box}>
      {isShown && <BusyIndicator size="large" color={isAndroid ? colors.primary : iPhoneGrey} />}
    </ModalOverlay>
  );
}

const styles = StyleSheet.create({
  box: { width: 90, height: 90, alignItems: 'center', justifyContent: 'center' },
});
