import type { ComponentType } from 'react';
import type { TextProps } from 'react-native';
import { Touchable } from '../accessibility/Touchable';

interface TouchableTextProps {
  text: string;
  baseTextStyle: ComponentType<TextProps>;
  onPress?: () => void;
}

export const TouchableText = ({ text, baseTextStyle: BaseText, onPress }: TouchableTextProps) => (
  <Touchable onPress={onPress}>
    <BaseText style={{ textDecorationLine: 'underline' }}>{text}</BaseText>
  </Touchable>
);
