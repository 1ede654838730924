/*
 * Explains why the location is needed and leads on to the Wi-Fi scan. The first button only starts
 * the permission steps; the move to the scan then comes from the useReturn callback, once
 * background location is held. The second button is content with the ordinary location permission.
 * Both ways end in navigateToWifiScan.
 */
import { StackActions } from '@react-navigation/native';
import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, Text, View } from 'react-native';
import type { ScreenProps } from '@/config/routes';
import { ignore } from '@/services/helpers/ignore';
import { useAnswer } from '@/services/helpers/useAnswer';
import { hasBackgroundLocation } from '@/services/permissions/hasBackgroundLocation';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { lineIcon } from '@/ui/icons/icon';
import { useReturn } from '@/ui/navigation/useReturn';
import { Container } from '@/ui/screen/Container';
import { Body, Title2, Title3 } from '@/ui/text/typography';
import { styled } from '@/ui/theme/styled';
import { useTheme } from '@/ui/theme/ThemeProvider';
import {
  handleLocationPermissionForAndroid12AndHigher,
  hasLocation,
  requestLocationPermissions,
} from './locationPermission';
import * as texts from './locationTexts';

const LocationIcon = lineIcon(MapPin);

/**
 * Doesn't navigate, whatever the outcome. A failure is dropped and the user stays here, free to
 * press again.
 */
const onPrimaryButtonClick = () => void handleLocationPermissionForAndroid12AndHigher().catch(ignore);

/**
 * A failed check counts as having the location, so the screen still appears, with the wording for
 * "all the time".
 */
const askForLocation = () => hasLocation().catch(() => true);

export function LocationPermissionScreen({ navigation, route }: ScreenProps<'LocationPermissionScreen'>) {
  const { colors } = useTheme();
  const [hadLocation] = useAnswer(askForLocation, undefined);
  const isNewUser = !hadLocation;

  function navigateToWifiScan(): void {
    // The return callback and the second button both get here after waiting, so one may arrive
    // when the other has already moved on. Without this check the scan could be opened again from
    // behind.
    if (!navigation.isFocused()) return;
    // On the way back, the callback this screen was given runs first, if there is one, and then
    // this screen is taken off the stack, so the user doesn't land on it again.
    navigation.navigate('WifiNetworkScanScreen', {
      onBackFromWifiSecurityOrSpeedCheckScreen() {
        route.params?.onBackFromWifiSecurityOrSpeedCheckScreen?.();
        // With source and target, this screen goes and not the one on top.
        navigation.dispatch({ ...StackActions.pop(), source: route.key, target: navigation.getState().key });
      },
    });
  }

  // Background location is required here, not just the ordinary one. A failed check is ignored and
  // leaves the screen as it is.
  useReturn(() => void hasBackgroundLocation().then((isHeld) => isHeld && navigateToWifiScan(), ignore));

  // "No thanks" declines only the background location. Without the ordinary permission the user is
  // still asked for it, and a refusal keeps them on this screen.
  async function onSecondaryButtonClick(): Promise<void> {
    if ((await hasLocation()) || (await requestLocationPermissions())) navigateToWifiScan();
  }

  // Until the check has answered, isNewUser would be true for everyone, and the wrong texts and
  // button title would flash up.
  if (hadLocation === undefined) return null;
  return (
    <Container showFAB={false} contentContainerStyle={styles.frame}>
      <Title2 accessibilityRole="header">{texts.permissionTitle}</Title2>
      <IconDescriptionContainer>
        <LocationIcon width={36} height={36} fill={colors.primary} />
        <TitleDescriptionContainer>
          <Title3>{texts.permissionName}</Title3>
          <Body>
            <Text style={styles.bold}>{texts.permissionDescriptionInBold}</Text>
            {isNewUser ? texts.permissionDescriptionNewUser : texts.permissionDescription}
          </Body>
        </TitleDescriptionContainer>
      </IconDescriptionContainer>
      <ButtonContainer>
        <DarkButton
          title={isNewUser ? texts.allowText : texts.primaryButtonText}
          onPress={onPrimaryButtonClick}
        />
        <DarkButton
          secondary
          title={texts.secondaryButtonText}
          onPress={() => void onSecondaryButtonClick().catch(ignore)}
        />
      </ButtonContainer>
    </Container>
  );
}

const IconDescriptionContainer = styled(View, {
  flexGrow: 1,
  flexDirection: 'row',
  gap: 16,
  marginVertical: 32,
});
const TitleDescriptionContainer = styled(View, { flex: 1, gap: 8 });
const ButtonContainer = styled(View, { marginHorizontal: 32 });

const styles = StyleSheet.create({
  frame: { flexGrow: 1, paddingTop: 48, paddingHorizontal: 16 },
  bold: { fontWeight: 'bold' },
});
