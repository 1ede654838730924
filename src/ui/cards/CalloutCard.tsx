/*
 * Sets a small heading and the caller's children in a themed `Card`. It passes no `onPress` on, so
 * the card isn't a button and controls among the children can be pressed by themselves.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Callout } from '../text/typography';
import { styled, theme } from '../theme/styled';
import { Card } from './Card';

interface CalloutCardProps {
  title: string;
  style?: StyleProp<ViewStyle>;
}

/** A titled card with an accent bar, for help beside the main matter of a screen. */
export const CalloutCard = ({ title, style, children }: PropsWithChildren<CalloutCardProps>) => (
  <Surface style={style}>
    <Content>
      <Heading accessibilityRole="header">{title}</Heading>
      {children}
    </Content>
  </Surface>
);

const Surface = styled(Card, { backgroundColor: theme.colors.cardViewColor });
/**
 * The bar is a border on the start side, so it moves to the right in right-to-left layouts.
 */
const Content = styled(View, { padding: 16, borderStartWidth: 6, borderStartColor: theme.colors.primary });
const Heading = styled(Callout, { fontSize: 12, letterSpacing: 2, marginBottom: 8 });
