/*
 * Puts the settings screen together from its four sections. The inner component fetches the
 * navigation and the advanced settings once and hands them down, while the route's parameters go
 * to the general section, where a link can start an action. The hardware back button is handled
 * here as well.
 */
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/config/routes';
import { navigationRef } from '@/services/navigation/navigationRef';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { Together } from '@/ui/loading/Together';
import { useHardwareBackPress } from '@/ui/navigation/useHardwareBackPress';
import { Container } from '@/ui/screen/Container';
import { AboutSection } from '../sections/AboutSection';
import { AdvancedSection } from '../sections/AdvancedSection';
import { GeneralSection } from '../sections/GeneralSection';
import { LegalSection } from '../sections/LegalSection';
import { useAdvancedSettings } from './useAdvancedSettings';

type SettingsProps = Pick<ScreenProps<'Settings'>, 'route'>;

export const Settings = (props: SettingsProps) => (
  <Together style={styles.screen}>
    <Sections {...props} />
  </Together>
);

/**
 * Kept apart from Settings so that its hooks run inside Together and not around it.
 */
function Sections({ route }: SettingsProps) {
  const navigation = useAppNavigation();
  const advancedSettings = useAdvancedSettings({ navigation });
  // This screen also hears the presses on those above it, which go back by one step each.
  const goBack = useCallback(() => navigationRef.goBack(), []);
  useHardwareBackPress({ onHardwareBackPress: goBack });

  return (
    <Container route={route}>
      <GeneralSection navigation={navigation} params={route.params} />
      <LegalSection navigation={navigation} />
      <AdvancedSection settings={advancedSettings} />
      <AboutSection navigation={navigation} />
    </Container>
  );
}

/**
 * Lets the screen fill the height that its parent gives it.
 */
const styles = StyleSheet.create({ screen: { flex: 1 } });
