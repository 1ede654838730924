/*
 * Tells the customer which e-mail address the new account uses and offers Continue as the way on.
 * The address comes from the route params, and Continue passes 'postOnboarding' to
 * handleAuthSuccess.
 */
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { handleAuthSuccess } from '@/services/account/authSuccess';
import { ignore } from '@/services/helpers/ignore';
import { useBusyAction } from '@/services/helpers/useBusyAction';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { BottomView, FlexContainer } from '@/ui/forms/RegistrationFormStyles';
import { usePictureHeight } from '@/ui/illustrations/usePictureHeight';
import { useNoHardwareBack } from '@/ui/navigation/useNoHardwareBack';
import { Body, Headline } from '@/ui/text/typography';
import { AccountPicture } from './AccountPicture';

/** The end of the sign-up. */
export function OnboardingAccountCreationConfirmationScreen({
  route,
}: ScreenProps<'OnboardingAccountCreationConfirmationScreen'>) {
  const label = localize('LABEL');
  // The route's options already drop the header button and the gesture; this covers the hardware
  // key, so that a finished sign-up isn't reopened.
  useNoHardwareBack();
  const [leadOn, isBusy] = useBusyAction(() => handleAuthSuccess('postOnboarding'), ignore);
  // usePictureHeight is a hook called inside this JSX. It works because the return is
  // unconditional; an early return above it would change the order of hooks between renders.
  return (
    <FlexContainer>
      <View style={styles.picture}>
        <AccountPicture width={280} height={usePictureHeight(220)} />
      </View>
      <Body style={[styles.text, styles.first]}>{label('You’re account has been successfully')}</Body>
      <Body style={styles.text}>{label('created with the email:')}</Body>
      <Headline style={[styles.text, styles.email]}>{route.params.email}</Headline>
      <Body style={styles.text}>{label('You’ll use this email to login to your account.')}</Body>
      <BottomView>
        <DarkButton title="Continue" onPress={leadOn} isLoading={isBusy} />
      </BottomView>
    </FlexContainer>
  );
}

/**
 * The gaps sit on the first line and on the address, so the other lines of the message follow
 * without extra space.
 */
const styles = StyleSheet.create({
  picture: { alignItems: 'center' },
  text: { textAlign: 'center' },
  first: { marginTop: 24 },
  email: { marginVertical: 16 },
});
