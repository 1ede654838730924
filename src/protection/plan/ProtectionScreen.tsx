/*
 * Chooses the policy and hands it to the presenter, with the store locator's address from the
 * features and the model's name from the route. A static policy from the features wins over the
 * one in the route; with neither, the page stays empty.
 */
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/config/routes';
import { useFeatures } from '@/services/features/features';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { Container } from '@/ui/screen/Container';
import { Presenter } from './ProtectionPresenter';

/** What the plan covers, and what each kind of damage costs. */
export function ProtectionScreen({ route }: ScreenProps<'ProtectionScreen'>) {
  const navigation = useAppNavigation();
  const { staticPolicyFeature, storeLocatorFeature } = useFeatures();
  return (
    <Container location="Protection" contentContainerStyle={styles.content}>
      <Presenter
        navigation={navigation}
        policy={staticPolicyFeature ?? route.params?.policy}
        storeLocatorUrl={storeLocatorFeature?.storeUrl}
        friendlyModelName={route.params?.friendlyModelName}
      />
    </Container>
  );
}

/**
 * The links at the end of the page bring a bottom margin of 96 themselves.
 */
const styles = StyleSheet.create({ content: { paddingBottom: 0 } });
