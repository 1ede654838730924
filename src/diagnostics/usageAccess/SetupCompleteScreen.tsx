import { useIsFocused } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { useBackListener } from '@/ui/navigation/useBackListener';
import { Alert } from '../alertKit/Alert';
import { AlertActionButton } from '../alertKit/AlertActionButton';
import { AlertScreen } from '../alertKit/AlertScreen';
import { DescriptionText, Section, SectionTitle } from '../alertKit/alertTexts';
import { SetupCompletePicture } from './usagePictures';

export function SetupCompleteScreen() {
  const navigation = useAppNavigation();
  // The set-up beneath has nothing left to do.
  useBackListener(() => {
    navigation.pop(2);
    return true;
  }, useIsFocused());
  return (
    <AlertScreen>
      <SetupComplete onDoneButtonPress={() => navigation.popToTop()} />
    </AlertScreen>
  );
}

const SetupComplete = ({ onDoneButtonPress }: { onDoneButtonPress: () => void }) => (
  <Alert>
    <Section>
      <SetupCompletePicture />
      <SectionTitle style={styles.centred}>{localize('TITLE')('Setup Complete!')}</SectionTitle>
      <DescriptionText style={styles.centred}>
        {localize('LABEL')(
          'We will let you know if any apps are using too much data or too much battery power.',
        )}
      </DescriptionText>
      <AlertActionButton testID="setup-complete-done-button" onPress={onDoneButtonPress}>
        {localize('BUTTON')('Done')}
      </AlertActionButton>
    </Section>
  </Alert>
);

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
