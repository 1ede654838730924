import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { ManualAddPresenter } from './ManualAddPresenter';

export function ManualAddScreen() {
  const navigation = useAppNavigation();
  // A link may have led elsewhere meanwhile.
  return <ManualAddPresenter onAdded={() => navigation.isFocused() && navigation.goBack()} />;
}
