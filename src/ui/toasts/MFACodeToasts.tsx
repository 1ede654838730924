import BadgeCheck from 'lucide-react-native/icons/badge-check';
import Send from 'lucide-react-native/icons/send';
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { Callout } from '../text/typography';
import { useTheme } from '../theme/ThemeProvider';
import { BaseToast } from './BaseToast';
import type { ToastData } from './toast';

const label = localize('LABEL');

export const MFACodeResentToast = ({
  mfaType = 'EMAIL',
  recipients,
  offSet,
}: ToastData['mfa_code_resent']) => (
  <BaseToast offSet={offSet}>
    <Callout style={styles.resent}>
      {mfaType === 'SMS'
        ? label('Code re-sent to {{lineNumber}}', { lineNumber: recipients.lineNumber })
        : label('Email re-sent to {{email}}', { email: recipients.email })}
    </Callout>
    <View style={styles.rest}>
      <Send color="#ffffff" />
    </View>
  </BaseToast>
);

export const MFACodeVerifiedToast = ({ mfaType = 'EMAIL', offSet }: ToastData['mfa_code_verified']) => {
  const { white } = useTheme().colors;
  return (
    <BaseToast offSet={offSet}>
      <Callout style={{ color: white }}>
        {mfaType === 'SMS' ? label('Phone Successfully Verified') : label('Email Successfully Verified')}
      </Callout>
      <BadgeCheck color={white} />
    </BaseToast>
  );
};

const styles = StyleSheet.create({
  resent: { color: '#ffffff', flexShrink: 1 },
  rest: { flexGrow: 1, alignItems: 'flex-end' },
});
