import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';
import { isAndroid } from '@/platform/operatingSystem';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { BackButton } from './backButton';
import { useBackListener } from './useBackListener';

/** What the header's back button does, and Android's while this screen is in front. In a browser an iPhone has one too. */
export function useBackAction(onBack: () => void, onHeaderBack = onBack): void {
  const navigation = useAppNavigation();
  const latest = useRef(onHeaderBack);
  useLayoutEffect(() => {
    latest.current = onHeaderBack;
  });
  useLayoutEffect(() => {
    navigation.setOptions({
      headerLeft: (look: object) => <BackButton {...look} onBack={() => latest.current()} />,
    });
  }, [navigation]);

  const isFocused = useIsFocused();
  useBackListener(() => {
    if (isAndroid) onBack();
    else onHeaderBack();
    return true;
  }, isFocused);
}
