import { useEffect } from 'react';
import { appState } from '@/platform/appState';
import { refreshInstall } from '@/services/registration/startRegistered';

const anHour = 60 * 60 * 1000;

/** The addresses of pages carry passes that run out, so who comes back to a long open app gets new ones. */
export function useRenewedFeatures(): void {
  useEffect(() => {
    let askedAt = Date.now();
    const listener = appState.addListener((state) => {
      if (state !== 'active' || Date.now() - askedAt < anHour) return;
      askedAt = Date.now();
      void refreshInstall();
    });
    return () => listener.remove();
  }, []);
}
