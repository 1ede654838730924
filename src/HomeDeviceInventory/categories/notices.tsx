/*
 * Draws the two notices of the categories page: a centred sentence with coverage icons set among
 * its words, and a row with a lightbulb badge beside a bold lead and its text. Both take their
 * icons from themed components, and the coverage icons are the same ones that head the coverage
 * sections.
 */
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import { View } from 'react-native';
import { styled, theme } from '@/ui/theme/styled';
import { AccidentIcon, BreakdownIcon } from '../coverage/sections';
import { BodyText, BodyTextBold, Heading2Text } from '../ui/texts';
import { themedIcon } from '../ui/themedIcon';

const NoticeIcon = themedIcon(Lightbulb, 'primary');
/**
 * The pieces stand before, between and after the two icons. As strings they keep their outer
 * spaces, which JSX would trim at a line's end.
 */
const sentence = [
  'All devices are covered for ',
  ' Mechanical breakdown and some are covered for ',
  'Accidental damage.\nView device details to learn more.',
];
const inline = { width: 18, height: 18, style: { marginBottom: -3 } };

export const CoverageNotice = () => (
  <Sentence testID="coverage-notice-container">
    {sentence[0]}
    <BreakdownIcon {...inline} />
    {sentence[1]}
    <AccidentIcon {...inline} />
    {sentence[2]}
  </Sentence>
);

/**
 * The space is joined to the bold text because JSX drops the line break after it. The body
 * shrinks, so long text wraps beside the 40 wide badge.
 */
export const Notice = ({ boldText, text }: { boldText: string; text: string }) => (
  <Row testID="notice-container">
    <Badge>
      <NoticeIcon />
    </Badge>
    <BodyText style={{ flexShrink: 1 }}>
      <BodyTextBold>{boldText.concat(' ')}</BodyTextBold>
      {text}
    </BodyText>
  </Row>
);

const Sentence = styled(Heading2Text, {
  width: '90%',
  alignSelf: 'center',
  marginTop: 16,
  lineHeight: 24,
  textAlign: 'center',
});
const Row = styled(View, {
  width: '85%',
  alignSelf: 'center',
  marginVertical: 20,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  gap: 12,
});
const Badge = styled(View, {
  width: 40,
  height: 40,
  borderRadius: 20,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: theme.colors.backgroundPrimaryLight,
});
