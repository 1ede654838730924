import { useEffect } from 'react';
import { isBrowser } from '@/platform/operatingSystem';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';

/** A browser's back button doesn't leave the screen. It comes as a step back, or as a reset of the root. */
export function useNoBrowserBack(): void {
  const navigation = useAppNavigation();
  useEffect(() => {
    if (!isBrowser) return;
    return navigation.addListener('beforeRemove', (event) => {
      const { type, target } = event.data.action;
      if (type === 'GO_BACK' || (type === 'RESET' && target)) event.preventDefault();
    });
  }, [navigation]);
}
