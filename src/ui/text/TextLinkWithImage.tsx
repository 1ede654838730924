/*
 * Shows an icon with a pressable text beside it and, while disabled, an optional note below. The
 * `disabled` flag reaches the touch area, the colour of the text and the note together, so the
 * three can't disagree.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { Touchable } from '../accessibility/Touchable';
import { styled, theme } from '../theme/styled';

interface TextLinkWithImageProps {
  /**
   * Stands outside `LinkArea`, so a press on the icon itself doesn't call `onPress`.
   */
  icon: ReactNode;
  linkText: string;
  onPress?: () => void;
  disabled?: boolean;
  disabledSubText?: string;
}

export const TextLinkWithImage = ({
  icon,
  linkText,
  onPress,
  disabled = false,
  disabledSubText,
}: TextLinkWithImageProps) => (
  <Block>
    <Row>
      {icon}
      <LinkArea onPress={onPress} disabled={disabled}>
        <LinkText disabled={disabled}>{linkText}</LinkText>
      </LinkArea>
    </Row>
    {disabled && !!disabledSubText && <SubText>{disabledSubText}</SubText>}
  </Block>
);

const Block = styled(View, { marginBottom: 8 });
const Row = styled(View, { flexDirection: 'row', alignItems: 'center' });
/**
 * May shrink, so that a long text wraps within the row instead of running past its edge.
 */
const LinkArea = styled(Touchable, { flexShrink: 1 });
const LinkText = styled(
  Text,
  { fontSize: 16, fontWeight: '400', fontStyle: 'normal', lineHeight: 28, marginLeft: 16 },
  ({ disabled }: { disabled: boolean }) => ({ color: disabled ? '#959595' : theme.colors.linkTextColor }),
);
const SubText = styled(Text, {
  fontSize: 14,
  fontStyle: 'italic',
  fontWeight: '400',
  lineHeight: 16,
  letterSpacing: 0.15,
  textAlign: 'left',
  color: theme.colors.defaultTextColor,
});
