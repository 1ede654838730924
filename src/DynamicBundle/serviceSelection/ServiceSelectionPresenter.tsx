/*
 * Lays out the selection screen and keeps a custom choice within the credit limit. The selection
 * belongs to the parent: a group proposes a new one, propose checks its cost, and an accepted one
 * goes up and comes back as a prop to the cards and the summary. Submitting runs the parent's
 * onSubmit as a busy action, with an overlay on top and the button disabled, and a failure ends in
 * an alert.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { systemAlert } from '@/platform/systemAlert';
import { useBusyAction } from '@/services/helpers/useBusyAction';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { Body, Title2 } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { SmallPrint } from '../parts/texts';
import type { DynamicBundleService } from '../selection/bundleTypes';
import { creditsOf, MAX_CREDITS } from '../selection/credits';
import { allServices } from '../selection/services';
import { useSaveFailure } from '../selection/useSaveBundle';
import { SelectionSummary, type SummarySize, useExtraHeight } from './SelectionSummary';
import { ServiceGroup } from './ServiceGroup';

const label = localize('LABEL');

/**
 * Sets the order of the sections. Each category has to match the one on the services; no service
 * in the catalogue has 'identity', so that group draws nothing.
 */
const groups = [
  { category: 'connected', title: label('Connected Services') },
  { category: 'identity', title: label('Identity Services') },
  { category: 'protection', title: label('Protection Services') },
];
/**
 * Must exceed the panel's heights in SelectionSummary, or the last card would end up behind the
 * panel.
 */
const roomAtEnd = { collapsed: 200, expanded: 280 };

/**
 * Sums over the catalogue, not over the keys, so an unknown key costs nothing and a repeated one
 * counts once.
 */
const costOf = (keys: readonly string[]) => creditsOf(allServices.filter(({ key }) => keys.includes(key)));

interface PresenterProps {
  selectedServiceTypes: readonly string[];
  onValueChanged: (selection: string[]) => void;
  onPressService: (service: DynamicBundleService) => void;
  /** Says whether all was saved; a rejection counts as no. */
  onSubmit: () => Promise<boolean>;
  submitDisabled?: boolean;
  maxCredits?: number;
  topInset: number;
}

export function Presenter({
  selectedServiceTypes,
  onValueChanged,
  onPressService,
  onSubmit,
  submitDisabled = false,
  maxCredits = MAX_CREDITS,
  topInset,
}: PresenterProps) {
  // Starts as 'collapsed', like the panel, and changes only after the panel's animation has
  // finished.
  const [summarySize, setSummarySize] = useState<SummarySize>('collapsed');
  // Adds the same extra height as the panel does, so the two grow alike under a large font.
  const paddingBottom = roomAtEnd[summarySize] + useExtraHeight();
  const showSaveFailure = useSaveFailure();
  // Both ways to fail lead to the same alert: onSubmit answering false, or rejecting.
  const [submit, isSubmitting] = useBusyAction(async () => {
    if (!(await onSubmit())) showSaveFailure();
  }, showSaveFailure);

  // The limit itself is allowed: with the default bundle's 80 credits, adding vpn5x for 20 makes
  // 100 and passes, while adding antivirus-desktop2x to that makes 115 and is refused, which
  // leaves the selection as it was. Swapping backup5 for backup50 is judged after the swap, at 85.
  // Unticking always passes, so a selection above the limit can be brought down.
  const propose = (selection: string[], isTick: boolean) => {
    if (!isTick || costOf(selection) <= maxCredits) return onValueChanged(selection);
    systemAlert.alert(
      localize('TITLE')('You have reached credit limit'),
      label('Please deselect other service(s) to select this service.'),
    );
  };

  // The summary comes after the list so that it is drawn over it.
  return (
    <Screen style={{ paddingTop: topInset }}>
      <ScrollView contentContainerStyle={[styles.list, { paddingBottom }]}>
        <Title2 accessibilityRole="header">{label("Let's personalize your protection!")}</Title2>
        <Body style={styles.lead}>
          {label(
            'Select your perks to create the perfect protection package. Tap on each card to learn more about each perk.',
          )}
        </Body>
        <SmallPrint>{label('There may be a 1-2 business day delay to activate some services.')}</SmallPrint>
        {groups.map(({ category, title }) => (
          <ServiceGroup
            key={category}
            title={title}
            services={allServices.filter((service) => service.category === category)}
            selectedServices={selectedServiceTypes}
            onValueChanged={propose}
            onPressService={onPressService}
          />
        ))}
      </ScrollView>
      <SelectionSummary
        creditsUsed={costOf(selectedServiceTypes)}
        maxCredits={maxCredits}
        services={selectedServiceTypes}
        submitDisabled={submitDisabled || isSubmitting}
        onSubmit={() => submit()}
        onSizeChanged={setSummarySize}
      />
      <LoadingOverlay visible={isSubmitting} />
    </Screen>
  );
}

const Screen = styled(View, { flex: 1, backgroundColor: theme.colors.lightBackground });

const styles = StyleSheet.create({ list: { padding: 16 }, lead: { marginVertical: 8 } });
