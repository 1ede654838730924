/*
 * Draws the panel at the bottom of the selection screen, with the credits left, the chosen
 * services' icons and the submit button. The selection and its cost come in as props; the panel
 * itself holds only whether it is open. A tap on the chevron animates height and opacity, and once
 * the height has settled the parent is told the new size, so that it can adjust the room below its
 * list.
 */
import { useState } from 'react';
import { Animated, ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { localize } from '@/localization/localize';
import { Announced } from '@/ui/accessibility/Announced';
import { Touchable } from '@/ui/accessibility/Touchable';
import { Chevron } from '@/ui/icons/Chevron';
import { useAnimatedValue } from '@/ui/motion/animatedValue';
import { useCoveredEdge } from '@/ui/screen/useCoveredEdge';
import { Headline, Overline } from '@/ui/text/typography';
import { MainButton } from '../parts/buttons';
import { useCreditsColor } from '../parts/CreditsPanel';
import { ServiceIcon } from '../parts/ServiceIcon';

const label = localize('LABEL');
/**
 * Goes with roomAtEnd in the presenter, which leaves 30 more in either state: 200 for 170 and 280
 * for 250. Change them together.
 */
const heights = { collapsed: 170, expanded: 250 };

export type SummarySize = keyof typeof heights;

/** What the panel grows by under a large font and over the phone's own bar, so that its button stays in reach. */
export const useExtraHeight = (): number =>
  130 * Math.max(useWindowDimensions().fontScale - 1, 0) + useCoveredEdge();

interface SelectionSummaryProps {
  creditsUsed: number;
  maxCredits: number;
  services: readonly string[];
  submitDisabled: boolean;
  onSubmit: () => void;
  /** Told once the panel has come to rest. */
  onSizeChanged: (size: SummarySize) => void;
}

export function SelectionSummary({
  creditsUsed,
  maxCredits,
  services,
  submitDisabled,
  onSubmit,
  onSizeChanged,
}: SelectionSummaryProps) {
  const [isExpanded, setExpanded] = useState(false);
  const height = useAnimatedValue(heights.collapsed);
  const opacity = useAnimatedValue(0);
  // Added to the animated height and not to its targets, so a new font size takes effect without a
  // toggle. At font scale 1.5 it is 130 * 0.5 = 65 plus the covered edge.
  const extra = useExtraHeight();
  // Goes below zero when a selection costs more than the limit, for example 100 - 110 = -10; the
  // button is then disabled.
  const availableCredits = maxCredits - creditsUsed;
  const selectionsTitle = label('YOUR SELECTIONS:');

  const toggle = () => {
    const size = isExpanded ? 'collapsed' : 'expanded';
    setExpanded(!isExpanded);
    // The native driver can't animate height, hence false. A second tap during the 250 ms stops
    // this run with finished false, so only the size that was really reached is reported.
    Animated.timing(height, { toValue: heights[size], duration: 250, useNativeDriver: false }).start(
      ({ finished }) => finished && onSizeChanged(size),
    );
    // On opening, the icons wait 100 ms and fade in for 150, so they end together with the height
    // at 250. On closing they fade at once and are gone while the panel still shrinks.
    const fade = isExpanded ? { toValue: 0 } : { toValue: 1, delay: 100 };
    Animated.timing(opacity, { ...fade, duration: 150, useNativeDriver: false }).start();
  };

  // The icons stay mounted when collapsed, at opacity 0, so aria-hidden has to keep screen readers
  // away from them.
  return (
    <Animated.View
      style={[
        styles.panel,
        {
          height: Animated.add(height, extra),
          paddingBottom: 16 + useCoveredEdge(),
          backgroundColor: useCreditsColor(),
        },
      ]}
    >
      <Announced as={Headline} style={styles.balance}>
        {label('{{availableCredits}} of {{maxCredits}} credits remaining', { availableCredits, maxCredits })}
      </Announced>
      <Touchable
        accessibilityLabel={selectionsTitle}
        aria-expanded={isExpanded}
        hitSlop={{ top: 8, bottom: 8, left: 8, right: 8 }}
        onPress={toggle}
        style={styles.toggle}
      >
        <Chevron direction={isExpanded ? 'down' : 'up'} size={32} />
      </Touchable>
      <Animated.View aria-hidden={!isExpanded} style={[styles.selections, { opacity }]}>
        <Overline style={styles.centred}>{selectionsTitle}</Overline>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          snapToInterval={60}
          contentContainerStyle={styles.icons}
        >
          {services.map((key) => (
            <ServiceIcon key={key} serviceType={key} size={52} />
          ))}
        </ScrollView>
      </Animated.View>
      <MainButton
        title={localize('BUTTON')('Activate My Perks')}
        disabled={availableCredits < 0 || submitDisabled}
        onPress={onSubmit}
      />
    </Animated.View>
  );
}

/**
 * The panel lies over the list, which is why the list needs padding at its end. The balance's
 * margin of 52 clears the chevron, which takes 16 + 32 = 48 from the edge. The gap of 8 and the
 * icon size of 52 make up the snap interval of 60.
 */
const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: 28,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
  },
  balance: { textAlign: 'center', marginHorizontal: 52 },
  toggle: { position: 'absolute', top: 22, end: 16 },
  selections: { flex: 1, justifyContent: 'flex-end', overflow: 'hidden', paddingTop: 12 },
  centred: { textAlign: 'center' },
  icons: { flexGrow: 1, justifyContent: 'center', gap: 8, paddingHorizontal: 16, paddingTop: 4 },
});
