/*
 * Shows the fees passed in the route, leaving out null entries, which the presenter can't take
 * apart.
 */
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/config/routes';
import { Container } from '@/ui/screen/Container';
import { Presenter } from './DeductiblesPresenter';

export const FeeDetailsScreen = ({ route }: ScreenProps<'FeeDetailsScreen'>) => (
  <Container location="Fee details" contentContainerStyle={styles.content}>
    <Presenter deductibles={route.params.deductibles.filter((entry) => entry !== null)} style={styles.list} />
  </Container>
);

/**
 * The presenter's list brings its own space at the foot, so the container adds none.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: 0 },
  list: { paddingTop: 48 },
});
