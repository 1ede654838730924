/*
 * Leads the user through granting the accessibility permission that the web shield needs. The
 * disclosure covers the instructions until it is answered. Agreeing requests the shield and then
 * checks the permission; the same check runs again on each return to the screen, until it succeeds
 * and the screen closes itself. Disagreeing just goes back.
 */
import PersonStanding from 'lucide-react-native/icons/person-standing';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { longName } from '@/config/nativeTenantValues';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { analytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import { lineIcon } from '@/ui/icons/icon';
import { useReturn } from '@/ui/navigation/useReturn';
import { Container } from '@/ui/screen/Container';
import { Headline, Title2 } from '@/ui/text/typography';
import { styled } from '@/ui/theme/styled';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { hasShieldPermission, SHIELD, setShield } from '../../shields';
import { AgreedOnPrivacyNote, DisagreedOnPrivacyNote } from '../antivirusEvents';
import { InstructionView } from './InstructionView';
import { WebShieldUserDisclosure } from './WebShieldUserDisclosure';

const AccessibilityIcon = lineIcon(PersonStanding);
const from = 'Accessibility permission screen';

/** Gets the accessibility service for the web shield. Nothing is switched on before the user has agreed. */
export function AdditionalPermission({ navigation, route }: ScreenProps<'AdditionalPermission'>) {
  const { colors } = useTheme();
  // Undefined means not answered yet, which keeps the disclosure open.
  const [answer, setAnswer] = useState<'agreed' | 'disagreed'>();
  // A return from the settings may come as two changes of the app's state.
  const isClosed = useRef(false);

  async function closeOncePermitted(): Promise<void> {
    if (!(await hasShieldPermission(SHIELD.WEB_SHIELD))) return;
    // Repeats the request made on agreeing, as the permission may have been granted only since
    // then.
    await setShield(SHIELD.WEB_SHIELD, true);
    // Two runs can overlap during the awaits above. No await lies between this check and setting
    // the flag, so only one run calls `onSuccess` and goes back.
    if (isClosed.current || !navigation.isFocused()) return;
    isClosed.current = true;
    route.params.onSuccess();
    navigation.goBack();
  }
  // Without the check on the answer, a return to the app could enable the shield while the
  // disclosure is still unanswered.
  useReturn(() => answer === 'agreed' && void closeOncePermitted().catch(ignore));

  const agree = () => {
    analytics.trackEvent(AgreedOnPrivacyNote(from));
    setAnswer('agreed');
    // The check follows at once, so the screen closes without a further return if the permission
    // is already there.
    setShield(SHIELD.WEB_SHIELD, true).then(closeOncePermitted).catch(ignore);
  };
  const disagree = () => {
    analytics.trackEvent(DisagreedOnPrivacyNote(from));
    // Takes the disclosure away before the screen goes back; `onSuccess` is not called on this
    // path.
    setAnswer('disagreed');
    navigation.goBack();
  };

  return (
    <Container scrollViewProps={{ showsVerticalScrollIndicator: false, tabIndex: 0 }}>
      <View style={styles.body}>
        <Title2 accessibilityRole="header">
          {localize('TITLE')('{{appName}} requires an additional permission.', { appName: longName })}
        </Title2>
        <View style={styles.row}>
          <AccessibilityIcon width={40} height={40} fill={colors.primary} />
          <SubTitleText textBreakStrategy="simple">
            {localize('LABEL')('Enable the app in the Accessibility Settings')}
          </SubTitleText>
        </View>
        <InstructionView />
      </View>
      {!answer && <WebShieldUserDisclosure onAgreeClick={agree} onDisagreeClick={disagree} />}
    </Container>
  );
}

const SubTitleText = styled(Headline, { flex: 1, fontSize: 20, lineHeight: 32 });

const styles = StyleSheet.create({
  body: { padding: 24, gap: 28 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
