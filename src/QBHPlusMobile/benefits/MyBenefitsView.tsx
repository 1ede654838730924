/*
 * Draws one tappable card for each benefit, in the order given, with its icon, name and short
 * description. It decides nothing about which benefits appear or what a tap does, as both come
 * with the entries.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '@/ui/cards/Card';
import { Chevron } from '@/ui/icons/Chevron';
import { Container } from '@/ui/screen/Container';
import { Body1, Subhead } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { type MyBenefitEntry, useMyBenefitsIcon } from './myBenefits';

/**
 * An entry that is sure to have an action, so each card can be pressed.
 */
type Benefit = MyBenefitEntry & { onPress: () => void };

export const MyBenefitsView = ({ benefits }: { benefits: readonly Benefit[] }) => (
  <Container contentContainerStyle={styles.content}>
    {benefits.map((benefit) => (
      <BenefitCard key={benefit.name} {...benefit} />
    ))}
  </Container>
);

function BenefitCard({ name, icon, shortDescription, onPress }: Benefit) {
  const Icon = useMyBenefitsIcon(icon);
  return (
    <Surface onPress={onPress}>
      <View style={styles.row}>
        <Icon width={32} height={32} />
        <View style={styles.texts}>
          <Subhead style={styles.name}>{name}</Subhead>
          <Body1>{shortDescription}</Body1>
        </View>
        {/* Support opens over this screen; the others lead away from it. */}
        {icon !== 'agent' && <Chevron style={styles.chevron} />}
      </View>
    </Surface>
  );
}

/**
 * Created once, outside the card. Created during a render it would be a new component type each
 * time, and React would mount the card afresh.
 */
const Surface = styled(Card, { marginVertical: 8, backgroundColor: theme.colors.cardViewColor });

/**
 * The texts take the width that the icon and chevron leave, so long ones wrap.
 */
const styles = StyleSheet.create({
  content: { paddingTop: 32, paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', padding: 16 },
  texts: { flex: 1, marginHorizontal: 16 },
  name: { marginBottom: 8 },
  chevron: { margin: 8 },
});
