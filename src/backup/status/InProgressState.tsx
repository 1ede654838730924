/*
 * Draws the panel of a running transfer: a heading, a figure, a bar and one button, with an
 * optional note below. All of it hangs on one derived value, the percent. While that is undefined,
 * the prepare title serves as heading, no figure is written and the bar gets no value to show.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { Announced } from '@/ui/accessibility/Announced';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { Body1, Caption1, Title3 } from '@/ui/text/typography';
import { getLocaleString } from '../timeTexts';
import { panelButton, StatusPanel } from './StatusPanel';
import { TransferBar } from './TransferBar';

interface InProgressStateProps {
  title: string;
  /** In place of the title while the progress is unknown. */
  prepareTitle: string;
  buttonTitle: string;
  /** From 0 to 1. */
  progress?: number;
  onButtonClick: () => void;
  hideProgressText?: boolean;
  noteText?: string;
}

/** Cut, so that 100 means done; but first rid of binary noise, as 0.29 * 100 is 28.999… */
const percentOf = (progress: number) => Math.floor(Number((progress * 100).toFixed(8)));

export const InProgressState = memo(({ progress = 0, ...view }: InProgressStateProps) => {
  // Read once, when the panel mounts: "es_MX" gives "es". Spanish then puts the figure below the
  // heading instead of beside it.
  const [isStacked] = useState(() => getLocaleString().split('_')[0] === 'es');
  // Zero, a negative number, NaN and anything above 1 count as unknown. A tiny progress such as
  // 0.004 is known, though: it gives 0, hence the comparisons with undefined below instead of a
  // test for truth.
  const percent = progress > 0 && progress <= 1 ? percentOf(progress) : undefined;
  const heading = percent === undefined ? view.prepareTitle : view.title;
  return (
    <StatusPanel>
      <View style={!isStacked && styles.line}>
        <Announced as={Title3} accessibilityRole="header">
          {heading}
        </Announced>
        {percent !== undefined && !view.hideProgressText && (
          <Body1>{localize('LABEL')('{{percent}}% Complete', { percent })}</Body1>
        )}
      </View>
      <TransferBar label={heading} percent={percent} />
      <DarkButton secondary title={view.buttonTitle} onPress={view.onButtonClick} style={panelButton} />
      {!!view.noteText && <Caption1>{view.noteText}</Caption1>}
    </StatusPanel>
  );
});

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', justifyContent: 'space-between' },
});
