import { useAppNavigation } from '@/services/navigation/useAppNavigation';

/** A second tap on "Close" must not close the screen beneath, too. */
export function useCloseOnce(): () => void {
  const navigation = useAppNavigation();
  return () => {
    if (navigation.isFocused()) navigation.goBack();
  };
}
