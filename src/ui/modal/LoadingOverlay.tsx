/*
 * Shows a spinner in an overlay that can't be dismissed. Two states steer it: visible, which the
 * caller sets, drives the blocking, while isShown follows the overlay's fade and keeps the spinner
 * and its announcement until the fade-out has ended.
 */
import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { isAndroid } from '@/platform/operatingSystem';
import { holdLinks } from '@/services/navigation/heldLinks';
import { useAnnouncement } from '../accessibility/useAnnouncement';
import { BusyIndicator } from '../loading/BusyIndicator';
import { useBackListener } from '../navigation/useBackListener';
import { useIsInFront } from '../navigation/useIsInFront';
import { useTheme } from '../theme/ThemeProvider';
import { ModalOverlay } from './ModalOverlay';

const loading = localize('LABEL')('Loading');
const iPhoneGrey = '#999999';

/** Blocks the screen, the keyboard, Android's back button and links too, while it waits for the server. */
export function LoadingOverlay({ visible }: { visible: boolean }) {
  const { colors } = useTheme();
  const [isShown, setShown] = useState(visible);
  // Once another screen comes in front, this one must let go of the back button and links, even if
  // it is still loading.
  const isBlocking = useIsInFront() && visible;

  useBackListener(() => true, isBlocking);
  // What holdLinks returns is the effect's cleanup, so links are released when blocking ends or
  // the overlay unmounts.
  useEffect(() => (isBlocking ? holdLinks() : undefined), [isBlocking]);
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
