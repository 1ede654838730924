/*
 * Underlines a phrase in the caller's own text style and wraps it in `InlineLink`, which supplies
 * the link role and the key handling in a browser.
 */
import type { ComponentType } from 'react';
import type { TextProps } from 'react-native';
import { InlineLink } from './InlineLink';

interface TouchableTextProps {
  text: string;
  baseTextStyle: ComponentType<TextProps>;
  onPress: () => void;
}

/** Stands within a sentence. */
export const TouchableText = ({ text, baseTextStyle: BaseText, onPress }: TouchableTextProps) => (
  <InlineLink onPress={onPress}>
    <BaseText style={{ textDecorationLine: 'underline' }}>{text}</BaseText>
  </InlineLink>
);
