/*
 * Shows a consent text as a small caption, which is empty when no label is given.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { Caption1 } from '@/ui/text/typography';

interface ConsentFieldProps {
  label?: string;
  style?: StyleProp<TextStyle>;
}

export const ConsentField = ({ label = '', style }: ConsentFieldProps) => (
  <Caption1 style={style}>{label}</Caption1>
);
