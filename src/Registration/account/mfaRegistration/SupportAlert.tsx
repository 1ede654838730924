/*
 * Shows a modal alert with the support number as a link that starts a phone call.
 */
import { StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { links } from '@/platform/links';
import { ignore } from '@/services/helpers/ignore';
import { Alert } from '@/ui/alerts/Alert';
import { InlineLink } from '@/ui/text/InlineLink';
import { Body } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';

interface SupportAlertProps {
  isVisible: boolean;
  /**
   * Takes no argument, though `Alert` also gets it as `setIsVisible`, so the parent must work out
   * the new state from the present one.
   */
  onToggle: () => void;
  supportPhoneNumber: string;
}

/** Whom to call when the carrier's records don't help. */
export function SupportAlert({ isVisible, onToggle, supportPhoneNumber }: SupportAlertProps) {
  const { linkTextColor } = useTheme().colors;
  const label = localize('LABEL');
  const call = () => {
    // Closes the alert before leaving the app, so it isn't still open when the customer returns
    // from the call.
    onToggle();
    // A rejected `openURL`, as on a device that can't handle `tel:`, is dropped instead of
    // surfacing as an unhandled rejection.
    links.openURL(`tel:${supportPhoneNumber}`).catch(ignore);
  };
  return (
    <Alert
      useModal
      isVisible={isVisible}
      setIsVisible={onToggle}
      title={label('Having issues creating your account?')}
      titleTextAlign="left"
      subChildren={
        <Body>
          {label('For assistance with creating your account please contact our Tech Support at')}
          <InlineLink onPress={call} style={[styles.number, { color: linkTextColor }]}>
            {label(' {{supportPhoneNumber}}.', { supportPhoneNumber })}
          </InlineLink>
        </Body>
      }
    />
  );
}

const styles = StyleSheet.create({ number: { fontWeight: '600' } });
