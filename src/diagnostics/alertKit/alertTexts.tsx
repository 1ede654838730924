/*
 * Defines the text styles and spacing that the alerts share. They build on one another: a styled
 * piece wraps an earlier one and adds or replaces only what differs, so a change to
 * DescriptionText reaches the bold, colored and list variants too. The functions at the end wrap
 * content in one of these components, so that it can be passed as a part to sentence.
 */
import type { ReactNode } from 'react';
import { Text, type TextProps, View } from 'react-native';
import { Separator } from '@/ui/text/Separator';
import { Body, Title2 } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';

export const Section = styled(View, { marginVertical: 16, backgroundColor: theme.colors.backgroundColor });

/**
 * The negative margins cancel the 16 that Alert leaves at each side, so the line runs wider than
 * the text.
 */
export const SectionDivider = styled(Separator, { marginVertical: 8, marginLeft: -16, marginRight: -16 });

/**
 * The props come after the role, so a caller can replace it.
 */
const Heading = (props: TextProps) => <Title2 accessibilityRole="header" {...props} />;
export const SectionTitle = styled(Heading, { marginBottom: 16 });

const SubHeading = (props: TextProps) => <Text accessibilityRole="header" {...props} />;
export const SubSectionTitle = styled(SubHeading, [
  theme.textStyles.title3,
  { marginBottom: 16, color: theme.colors.defaultTextColor },
]);

/**
 * The break strategy has an effect on Android only.
 */
const Paragraph = (props: TextProps) => <Body textBreakStrategy="simple" {...props} />;
export const DescriptionText = styled(Paragraph, { lineHeight: 24, marginBottom: 16 });

// These also stand inside a sentence.
export const DescriptionBoldText = styled(DescriptionText, { fontWeight: 'bold' });
const OrangeBoldDescriptionText = styled(DescriptionBoldText, { color: '#ff9900' });
const BlueBoldDescriptionText = styled(DescriptionBoldText, { color: '#0066cc' });

/** One step of a list. */
export const BulletTextView = styled(DescriptionText, { marginBottom: 8 });

export const getDescriptionText = (content: ReactNode) => <DescriptionText>{content}</DescriptionText>;
export const getDescriptionBoldText = (content: ReactNode) => (
  <DescriptionBoldText>{content}</DescriptionBoldText>
);
/** For what shows the problem. */
export const getOrangeBoldDescriptionText = (content: ReactNode) => (
  <OrangeBoldDescriptionText>{content}</OrangeBoldDescriptionText>
);
/** For a figure that is no cause for worry. */
export const getBlueBoldDescriptionText = (content: ReactNode) => (
  <BlueBoldDescriptionText>{content}</BlueBoldDescriptionText>
);
