/*
 * Shows what the protection covers, one row for each peril, from a fixed list that needs no
 * loading. The inner view takes the list as a property, and each row looks up its own icon and
 * learns whether it is the last.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Container } from '@/ui/screen/Container';
import { Body1, Caption1, Title3 } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { getPerils, type PerilEntry, useIcon } from './perils';

export const ProtectionDetailsScreen = () => <ProtectionDetailsView perils={getPerils()} />;

/**
 * The rows hold nothing to press, so the scroll view itself takes a place in the tab order for the
 * keyboard.
 */
const ProtectionDetailsView = ({ perils }: { perils: readonly PerilEntry[] }) => (
  <Container contentContainerStyle={styles.content} scrollViewProps={{ tabIndex: 0 }}>
    {perils.map((peril, index) => (
      <Peril key={peril.name} {...peril} isLast={index === perils.length - 1} />
    ))}
  </Container>
);

/**
 * A rule is drawn under each row but the last: of four, the one at index 3. The double negation
 * turns an empty caveat into false, since React Native can't draw a bare string within a view.
 */
function Peril({ name, icon, longDescription, caveat, isLast }: PerilEntry & { isLast: boolean }) {
  const Icon = useIcon(icon);
  return (
    <View style={styles.peril}>
      <Icon width={32} height={32} style={styles.icon} />
      <Texts style={!isLast && styles.ruled}>
        <Title3 accessibilityRole="header" style={styles.name}>
          {name}
        </Title3>
        <Body1 style={styles.description}>{longDescription}</Body1>
        {!!caveat && (
          <View style={styles.caveat}>
            <FinePrint aria-hidden style={styles.asterisk}>
              <Text>*</Text>
            </FinePrint>
            <FinePrint style={styles.rest}>{caveat}</FinePrint>
          </View>
        )}
      </Texts>
    </View>
  );
}

/**
 * Sets only the rule's colour; the width comes from `ruled`, so the last row shows no line.
 */
const Texts = styled(View, { flex: 1, marginHorizontal: 16, borderColor: theme.colors.separatorColor });
const FinePrint = styled(Caption1, { fontStyle: 'italic', color: theme.colors.highlightTextColor });

/**
 * The caveat starts 12 to the left and the asterisk is 12 wide. The two cancel out, so the fine
 * print lines up with the description and the asterisk hangs in the margin.
 */
const styles = StyleSheet.create({
  content: { paddingTop: 32, paddingBottom: 80 },
  peril: { flexDirection: 'row', alignItems: 'flex-start', marginBottom: 16 },
  icon: { marginStart: 16 },
  ruled: { borderBottomWidth: 0.5 },
  name: { marginBottom: 8 },
  description: { marginBottom: 16 },
  caveat: { flexDirection: 'row', marginStart: -12, marginBottom: 16 },
  asterisk: { width: 12 },
  rest: { flex: 1 },
});
