/*
 * Shows one issue as a card with an icon, its texts and one or two buttons. The card decides
 * nothing: taps go to the caller's handlers, and the primary one is told the title, so a list can
 * share one handler among its cards. Both buttons come from the same local helper, which joins the
 * button's text and the title into the spoken label: "Ignore" on a card titled "Screen lock" is
 * read as "Ignore Screen lock".
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/accessibility/Touchable';
import { Card } from '@/ui/cards/Card';
import { Caption2, Subhead, Title3 } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';

interface IssueCardProps {
  title: string;
  icon: ReactNode;
  description: string;
  primaryButtonTitle: string;
  onClickPrimaryButton: (title: string) => void;
  /**
   * Left out or empty, there is no second button. The double negation at its use turns an empty
   * string into false, because React Native can't draw a bare string inside a View.
   */
  secondaryButtonTitle?: string;
  onClickSecondaryButton?: () => void;
}

export function IssueCard({ title, icon, description, ...buttons }: IssueCardProps) {
  // Every card of a list has the same buttons; the screen reader says whose they are.
  const button = (text: string, onPress?: () => void) => (
    <Touchable accessibilityLabel={`${text} ${title}`} onPress={onPress} style={styles.button}>
      <ButtonText>{text}</ButtonText>
    </Touchable>
  );
  return (
    <Surface>
      <View style={styles.top}>
        <View>{icon}</View>
        <View style={styles.texts}>
          <Title3>{title}</Title3>
          <Description>{description}</Description>
        </View>
      </View>
      <View style={styles.buttons}>
        {!!buttons.secondaryButtonTitle &&
          button(buttons.secondaryButtonTitle, buttons.onClickSecondaryButton)}
        {button(buttons.primaryButtonTitle, () => buttons.onClickPrimaryButton(title))}
      </View>
    </Surface>
  );
}

const Surface = styled(Card, {
  backgroundColor: theme.colors.issueCardColor,
  marginHorizontal: 16,
  marginVertical: 6,
});
const Description = styled(Caption2, { color: theme.colors.defaultTextColor });
const ButtonText = styled(Subhead, { color: theme.colors.primary });

/**
 * The row's padding of 4 and a button's 12 make 16, so the last button's text ends in line with
 * the padding of the part above. The buttons wrap onto a second line when long translations don't
 * fit.
 */
const styles = StyleSheet.create({
  top: { flexDirection: 'row', gap: 16, padding: 16, paddingBottom: 0 },
  texts: { flex: 1, gap: 4 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', paddingHorizontal: 4 },
  button: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 12 },
});
