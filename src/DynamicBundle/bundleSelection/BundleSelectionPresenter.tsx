/*
 * Draws the list of bundles as a set of exclusive choices and reports the chosen one when the
 * button is pressed. The current choice is local state, filled from the saved selection and then
 * changed by the user. Nothing is saved or navigated here: both callbacks belong to the parent.
 * Users outside the experiment see the first bundle alone and no custom card.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { analytics } from '@/services/analytics/analytics';
import { useCoveredEdge } from '@/ui/screen/useCoveredEdge';
import { Body1, Title2 } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { FloatingButton } from '../parts/buttons';
import type { ServiceBundle } from '../selection/bundleTypes';
import { ServiceBundleSelectedEvent } from '../selection/dynamicBundleEvents';
import { BundleSelectionCard, CustomBundleCard } from './bundleCards';

const button = localize('BUTTON');

interface PresenterProps {
  bundles: readonly ServiceBundle[];
  isInExperimentGroup: boolean;
  /** Of the bundle that equals the saved services. */
  defaultBundleKey?: string;
  /**
   * Matters only when no bundle equals the saved services: a list that isn't empty then counts as
   * a custom choice.
   */
  selectedServices?: readonly string[];
  /** Without a bundle: the user composes one. */
  onSubmit: (bundle?: ServiceBundle) => void;
  onPressBundle: (bundle: ServiceBundle) => void;
}

/**
 * The string stands for a choice without a bundle object. In the state, undefined means that
 * nothing has been chosen yet.
 */
type Choice = ServiceBundle | 'custom';

export function Presenter({
  bundles,
  isInExperimentGroup,
  defaultBundleKey,
  selectedServices,
  onSubmit,
  onPressBundle,
}: PresenterProps) {
  const [choice, setChoice] = useState<Choice>();
  // A matching bundle goes first. Without a match, ['yvk'] gives 'custom' and an empty list gives
  // undefined, so a new user starts with nothing ticked.
  const saved =
    bundles.find(({ key }) => key === defaultBundleKey) ?? (selectedServices?.length ? 'custom' : undefined);
  // The saved selection may arrive after the first render, so it is copied into the state when it
  // changes. While it stays the same value, the effect doesn't run again and the user's own choice
  // stands. It calls `setChoice` directly, as a preselection must not be tracked as a tap.
  useEffect(() => {
    if (saved) setChoice(saved);
  }, [saved]);

  // For choices by the user: tracks the event and then sets the state.
  const choose = (next: Choice) => {
    analytics.trackEvent(ServiceBundleSelectedEvent(next === 'custom' ? 'Custom' : next.analyticsName));
    setChoice(next);
  };

  // Bundles are compared by identity, which works because the state holds an object out of the
  // `bundles` list itself. The bottom padding adds the covered edge to 100, so the last card can
  // scroll clear of the floating button.
  return (
    <Screen>
      <ScrollView contentContainerStyle={[styles.list, { paddingBottom: 100 + useCoveredEdge() }]}>
        <Title2 accessibilityRole="header">{localize('TITLE')("What's your preference?")}</Title2>
        <Body1 style={styles.lead}>
          {localize('LABEL')(
            "Select Custom Bundle if you'd like to create one of your own or choose from our pre-bundled options.",
          )}
        </Body1>
        {isInExperimentGroup && (
          <CustomBundleCard isSelected={choice === 'custom'} onValueChange={() => choose('custom')} />
        )}
        {(isInExperimentGroup ? bundles : bundles.slice(0, 1)).map((bundle) => (
          <BundleSelectionCard
            key={bundle.key}
            bundle={bundle}
            isSelected={choice === bundle}
            onPress={() => onPressBundle(bundle)}
            onSelect={() => choose(bundle)}
          />
        ))}
      </ScrollView>
      <FloatingButton
        title={isInExperimentGroup ? button('Next') : button('Start Using Selected Services')}
        disabled={!choice}
        onPress={() => onSubmit(choice === 'custom' ? undefined : choice)}
      />
    </Screen>
  );
}

const Screen = styled(View, { flex: 1, backgroundColor: theme.colors.lightBackground });

const styles = StyleSheet.create({
  list: { padding: 16 },
  lead: { marginTop: 8, marginBottom: 16 },
});
