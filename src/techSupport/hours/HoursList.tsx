/*
 * Shows a heading and a week's opening hours as one block of text. The wording and the line breaks
 * come from `formatScheduleFromArray`, so a day that is null reads as closed.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { localize } from '@/localization/localize';
import { Body, Callout } from '@/ui/text/typography';
import { VerticalSpace } from '@/ui/text/VerticalSpace';
import type { LiveSupportHours } from './findMoments';
import { formatScheduleFromArray } from './formatSchedule';

interface HoursListProps {
  hours: LiveSupportHours;
  style?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<TextStyle>;
  rangeStyle?: StyleProp<TextStyle>;
}

const caption = localize('TITLE')('Hours of Operation');

export const HoursList = ({ hours, style, headerStyle, rangeStyle }: HoursListProps) => (
  <View style={style}>
    <Callout style={headerStyle}>{caption}</Callout>
    <Body style={rangeStyle}>{formatScheduleFromArray(hours)}</Body>
    <VerticalSpace height={8} />
  </View>
);

/**
 * The keys are named like the props of `HoursList`, so the whole object can be spread into it.
 */
export const centred = StyleSheet.create({
  headerStyle: { textAlign: 'center', marginBottom: 8 },
  rangeStyle: { textAlign: 'center' },
});
