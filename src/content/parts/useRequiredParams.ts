import { useEffect } from 'react';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';

/** The route's parameters; when a required one is missing there are none, and the screen closes. */
export function useRequiredParams<Params extends object>(
  params: Params | undefined,
  ...required: (keyof Params)[]
): Params | undefined {
  const navigation = useAppNavigation();
  const isComplete = required.every((name) => params?.[name] != null);
  useEffect(() => {
    if (!isComplete) navigation.goBack();
  }, [isComplete, navigation]);
  return isComplete ? params : undefined;
}
