import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { ManualAddPresenter } from './ManualAddPresenter';

export function ManualAddScreen() {
  const navigation = useAppNavigation();
  // The back button works while the gateway is waited for.
  return <ManualAddPresenter onAdded={() => navigation.isFocused() && navigation.goBack()} />;
}
