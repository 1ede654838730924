import type { ComponentType } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { localize } from '@/localization/localize';
import { useColorsOnWhite } from '@/ui/theme/useColorsOnWhite';
import { AlertGraphic } from '../alertKit/AlertGraphic';
import { DescriptionBoldText, getOrangeBoldDescriptionText } from '../alertKit/alertTexts';
import { sentence } from '../alertKit/sentence';
import {
  AsleepDischargePicture,
  AwakeDischargePicture,
  LevelDropPicture,
  LowVoltagePicture,
  PoorChargePicture,
} from './batteryPictures';
import { IssueType } from './issueTypes';

const label = localize('LABEL');
const compared = label('Compared to others with the same device, your battery is');
const draining = label('draining quickly');
const chargingSlowly = label('charging slowly or not at all');

const symptoms: Record<
  IssueType,
  [Picture: ComponentType, opening: string, problem: string, ending: string]
> = {
  [IssueType.LevelDrop]: [
    LevelDropPicture,
    label('After your battery charges full, it'),
    label('adjusts below 90% after being disconnected'),
    label('—showing signs of an aging battery.'),
  ],
  [IssueType.LowVoltageWhenFull]: [
    LowVoltagePicture,
    label('While plugged in, your battery is'),
    chargingSlowly,
    label('due to low voltage from the power source.'),
  ],
  [IssueType.FastAsleepDischarge]: [
    AsleepDischargePicture,
    compared,
    draining,
    label('when it is asleep and not being used.'),
  ],
  [IssueType.FastAwakeDischarge]: [
    AwakeDischargePicture,
    compared,
    draining,
    label('when it is awake and in use.'),
  ],
  [IssueType.PoorChargeRate]: [
    PoorChargePicture,
    label('While plugged in to an outlet, your battery is'),
    chargingSlowly,
    label('due to its capability to hold a charge.'),
  ],
};

function explanationForBatteryPerformanceIssue(type: IssueType, color: string) {
  const [, opening, problem, ending] = symptoms[type];
  return (
    <DescriptionBoldText style={[styles.explanation, { color }]}>
      {sentence(opening, getOrangeBoldDescriptionText(problem), ending)}
    </DescriptionBoldText>
  );
}

interface SymptomViewProps {
  type?: IssueType;
  backgroundColor: string;
  style?: ViewStyle;
}

/** Its background is light in the dark scheme too. */
export function SymptomView({ type, backgroundColor, style }: SymptomViewProps) {
  const { defaultTextColor } = useColorsOnWhite();
  if (type === undefined) return <View style={{ backgroundColor }} />;
  const [Picture] = symptoms[type];
  return (
    <View style={[style, { backgroundColor }]}>
      <AlertGraphic height={130}>
        <Picture />
      </AlertGraphic>
      {explanationForBatteryPerformanceIssue(type, defaultTextColor)}
    </View>
  );
}

const styles = StyleSheet.create({ explanation: { marginTop: 24 } });
