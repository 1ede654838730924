/*
 * Connects the stored approval to its presentation and leaves for ExpiryScreen once it has run
 * out. Without route params, as when ResultScreen opens it, there is no splash.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { ScreenProps } from '@/config/routes';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { CongratulationsPresenter } from './CongratulationsPresenter';
import { expiryText } from './expiryText';
import { useSessionExpiry } from './useSessionExpiry';

export function CongratulationsScreen({ route }: ScreenProps<'CongratulationsScreen'>) {
  const navigation = useAppNavigation();
  const [isExpired, expiry] = useSessionExpiry();
  const [expiryDateAndTime, setExpiryDateAndTime] = useState('');
  // Setting state during render makes React render again at once; the check for an empty text
  // stops this from looping.
  if (expiry && !expiryDateAndTime) setExpiryDateAndTime(expiryText(expiry));

  // If the approval runs out while another screen is in front, the move waits until this one has
  // focus again.
  const mustLeave = useIsFocused() && isExpired;
  useEffect(() => {
    if (mustLeave) navigation.navigate('ExpiryScreen');
  }, [mustLeave, navigation]);

  return (
    <CongratulationsPresenter
      expiryDateAndTime={expiryDateAndTime}
      showSplash={route.params?.showCongratulationsSplash ?? false}
    />
  );
}
