import { Text } from 'react-native';
import { styled } from '@/ui/theme/styled';

/** Words inside a text. */
export const Bold = styled(Text, { fontWeight: '700' });
