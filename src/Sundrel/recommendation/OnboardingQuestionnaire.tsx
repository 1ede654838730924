/*
 * Asks what matters to the user and leads on to the recommended bundle. The cards come from the
 * bundles that aren't custom, and the title of the pressed card is kept as the chosen category.
 * Continuing passes that category along as a route parameter, while skipping goes to the same
 * screen without it.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { Touchable } from '@/ui/accessibility/Touchable';
import { colors } from '../kit/colors';
import { Page } from '../kit/Page';
import { Picture } from '../kit/Picture';
import { Text } from '../kit/Text';
import { ScreenHeader } from '../parts/ScreenHeader';
import { useBundles } from '../useBundles';
import { ChoiceCard } from './Choice';
import { ContinueButton, useRoomForButton } from './ContinueButton';

export function OnboardingQuestionnaire() {
  const navigation = useAppNavigation();
  // Undefined until the first press. Another card replaces the choice, but nothing clears it, so
  // the continue button stays mounted from then on and rises just once.
  const [bundleCategory, choose] = useState<string>();
  // A bundle is represented by its first category, or by an empty title if it has none. The sort
  // works on the new array made by map, so the list from the hook keeps its order.
  const cards = useBundles({ filter: { isCustom: false } })
    .map(({ productCode, categories, categoryImageUrl }) => ({
      productCode,
      title: categories[0] ?? '',
      imagePath: categoryImageUrl,
    }))
    .sort((one, other) => one.title.localeCompare(other.title));
  // The check for the button compares with undefined and not for truth, so a card with an empty
  // title counts as a choice too. The list's lower padding keeps its end clear of the button: with
  // an inset of 34 it is 154.
  return (
    <Page>
      <ScreenHeader title="PREFERENCE" />
      <ScrollView contentContainerStyle={[styles.list, { paddingBottom: useRoomForButton() }]}>
        <Text variant="title2" accessibilityRole="header" style={styles.question}>
          {localize('TITLE')("What's important to you?")}
        </Text>
        {cards.map(({ productCode, ...card }) => (
          <IconCard
            key={productCode}
            {...card}
            isActive={card.title === bundleCategory}
            onPress={() => choose(card.title)}
          />
        ))}
        <Touchable onPress={() => navigation.navigate('RecommendedBundle')} style={styles.skip}>
          <Text variant="body1" style={styles.skipText}>
            SKIP
          </Text>
        </Touchable>
      </ScrollView>
      {bundleCategory !== undefined && (
        <ContinueButton onPress={() => navigation.navigate('RecommendedBundle', { bundleCategory })} />
      )}
    </Page>
  );
}

interface IconCardProps {
  isActive: boolean;
  title: string;
  imagePath: string;
  onPress: () => void;
}

/**
 * What isn't drawn here, the active state and the press handler, passes on to the card.
 */
const IconCard = ({ title, imagePath, ...choice }: IconCardProps) => (
  <ChoiceCard {...choice} style={styles.card}>
    <Picture uri={imagePath} size={56} />
    <Text variant="body" style={styles.title}>
      {title}
    </Text>
  </ChoiceCard>
);

const styles = StyleSheet.create({
  list: { gap: 16, paddingHorizontal: 16 },
  question: { marginTop: 40, marginBottom: 16 },
  card: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  title: { flex: 1, marginVertical: 30, marginLeft: 8 },
  skip: { alignSelf: 'center', padding: 12 },
  skipText: { color: colors.caption },
});
