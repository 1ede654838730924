/*
 * Builds the text components of the app from the theme, each a `Text` with a fixed look. All but
 * two pair an entry of `theme.textStyles` with the shared `color`. Being components, they can be
 * handed to others as a text style, as `NumberedList` does with `Body`.
 */
import { Text } from 'react-native';
import { styled, theme } from '../theme/styled';

/**
 * Changing this recolours every component below except `Caption2` and `LargePrimaryColorText`,
 * which name their own colour.
 */
const color = theme.colors.defaultTextColor;

export const LargeTitle = styled(Text, [theme.textStyles.largeTitle, { color }]);
export const Title = styled(Text, [theme.textStyles.title, { color }]);
/**
 * Built exactly like `Title2`, so a change to `title2` in the theme reaches both.
 */
export const CarouselTop = styled(Text, [theme.textStyles.title2, { color }]);
export const Title2 = styled(Text, [theme.textStyles.title2, { color }]);
export const Title3 = styled(Text, [theme.textStyles.title3, { color }]);
export const Title3Emphasized = styled(Text, [theme.textStyles.title3Emphasized, { color }]);
export const Headline = styled(Text, [theme.textStyles.headline, { color }]);
export const Subhead = styled(Text, [theme.textStyles.subhead, { color }]);
export const SubheadEmphasized = styled(Text, [theme.textStyles.subheadEmphasized, { color }]);
export const Body = styled(Text, [theme.textStyles.body, { color }]);
export const Body1 = styled(Text, [theme.textStyles.body1, { color }]);
export const Caption1 = styled(Text, [theme.textStyles.caption1, { color }]);
export const Callout = styled(Text, [theme.textStyles.callout, { color }]);
/**
 * Sets a colour and nothing else: unlike `Caption1`, it takes no entry from `theme.textStyles`.
 */
export const Caption2 = styled(Text, { color: theme.colors.highlightTextColor });
export const Overline = styled(Text, [theme.textStyles.overline, { color }]);
export const LargePrimaryColorText = styled(Text, [
  theme.textStyles.largePrimaryColorText,
  { color: theme.colors.primary },
]);
