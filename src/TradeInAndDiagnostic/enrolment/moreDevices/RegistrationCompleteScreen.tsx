/*
 * Congratulates the user on the protected device and moves on by itself after a second to the
 * offer to add more devices. The wait is tied to the screen's focus, and the view is a separate
 * component that deals only with the device's name and the layout.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { View } from 'react-native';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { deviceInfo } from '@/platform/deviceInfo';
import { useAnswer } from '@/services/helpers/useAnswer';
import { styled, theme } from '@/ui/theme/styled';
import { OutcomeMessage } from '../../parts/OutcomeMessage';
import { ApprovalPicture } from '../../parts/outcomePictures';

export function RegistrationCompleteScreen({ navigation }: ScreenProps<'RegistrationCompleteScreen'>) {
  // useCallback keeps the effect the same between renders; a new function each time would start
  // the second over.
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => {
        // In a new stack, no way leads back into the finished steps.
        const parent = navigation.getParent();
        // The order matters: going back first removes the finished stack, and the new one is then
        // opened in its place. Without a parent neither call happens.
        parent?.goBack();
        parent?.navigate('DiagnosticsViewModalStack', { screen: 'AddMoreDevicesScreen' });
      }, 1000);
      // Losing focus within the second cancels the move.
      return () => clearTimeout(timer);
    }, [navigation]),
  );
  return <RegistrationCompleteView />;
}

function RegistrationCompleteView() {
  const [name] = useAnswer(deviceInfo.getDeviceName, '');
  // While the name is still empty, trim drops the space after the brand.
  const deviceName = `${deviceInfo.getBrand()} ${name}`.trim();
  return (
    <Middle>
      <OutcomeMessage
        picture={<ApprovalPicture />}
        title={localize('TITLE')('Congratulations!')}
        text={localize('LABEL')('Your "{{deviceName}}" is now protected.', { deviceName })}
      />
    </Middle>
  );
}

const Middle = styled(View, {
  flex: 1,
  justifyContent: 'center',
  padding: 24,
  backgroundColor: theme.colors.backgroundColor,
});
