import { useNavigation } from '@react-navigation/native';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';

/** `bar` holds the two ways out of a step: back by one, and out of the whole enrolment. */
export function useEnrolmentNavigation() {
  const stack = useNavigation();
  const navigation = useAppNavigation();
  const close = () => stack.getParent()?.goBack();
  return { navigation, close, bar: { onBackNavigate: () => navigation.goBack(), onClose: close } };
}
