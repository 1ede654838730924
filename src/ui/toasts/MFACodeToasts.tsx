/*
 * Shows that a code was sent again or that a contact was verified. In both toasts a missing
 * `mfaType` counts as EMAIL, and one text serves as the visible line and the spoken message.
 */
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import Send from 'lucide-react-native/icons/send';
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { Callout } from '../text/typography';
import { useTheme } from '../theme/ThemeProvider';
import { BaseToast } from './BaseToast';
import type { ToastData } from './toast';

const label = localize('LABEL');

export function MFACodeResentToast({ mfaType = 'EMAIL', recipients, offSet }: ToastData['mfa_code_resent']) {
  // Only the contact of the chosen channel is read from `recipients`; the other one isn't shown.
  const message =
    mfaType === 'SMS'
      ? label('Code re-sent to {{lineNumber}}', { lineNumber: recipients.lineNumber })
      : label('Email re-sent to {{email}}', { email: recipients.email });
  return (
    <BaseToast message={message} offSet={offSet}>
      <Callout style={styles.resent}>{message}</Callout>
      <View style={styles.rest}>
        <Send color="#ffffff" />
      </View>
    </BaseToast>
  );
}

export function MFACodeVerifiedToast({ mfaType = 'EMAIL', offSet }: ToastData['mfa_code_verified']) {
  const { white } = useTheme().colors;
  const message =
    mfaType === 'SMS' ? label('Phone Successfully Verified') : label('Email Successfully Verified');
  return (
    <BaseToast message={message} offSet={offSet}>
      <Callout style={{ color: white }}>{message}</Callout>
      <BadgeCheck color={white} />
    </BaseToast>
  );
}

/**
 * The text may shrink, so that a long address wraps, while the icon's box grows and holds the icon
 * at the far end.
 */
const styles = StyleSheet.create({
  resent: { color: '#ffffff', flexShrink: 1 },
  rest: { flexGrow: 1, alignItems: 'flex-end' },
});
