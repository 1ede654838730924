/*
 * Puts a drop-down for the region, a hyphen and a number field in one row under a common title.
 * Region and number stay two values with a callback each, and the hyphen is mere display that
 * belongs to neither. The share of the row that the region gets depends on the platform and on the
 * size of the phone's text.
 */
import { useState } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { isAndroid, isIOS } from '@/platform/operatingSystem';
import { unread } from '@/ui/accessibility/unread';
import { DropDownField } from '@/ui/inputs/dropDown/DropDownField';
import { genericInput } from '@/ui/inputs/genericInput';
import { Body, SubheadEmphasized } from '@/ui/text/typography';
import { defaultValidation, requiredText } from './requiredInput';
import type { Region } from './savePlan';

interface VistrelNumberInputProps {
  value: string;
  onChangeValue: (value: string) => void;
  region: Region;
  onChangeRegion: (region: Region) => void;
}

const title = localize('TITLE')('Vistrel Number');
const hyphen = '-';

/**
 * Unlike the invoice number, this one gets the default keyboard, so letters can be typed as well.
 * The check for required input is the same.
 */
const NumberField = genericInput({
  textInputProps: { keyboardType: 'default' },
  defaultLabel: title,
  defaultPlaceholder: '011122273280',
  defaultValidate: defaultValidation,
  defaultErrorMessage: requiredText,
});

/** Two letters and a chevron need more room when the phone's text is large. */
function regionWidth() {
  // On iOS the normal scale of 1 is above 0.9 and already gives 20%. On Android the same scale
  // gives 20% too, and only something above 1.5, such as 1.6, widens the field to 26%.
  const scale = PixelRatio.getFontScale();
  if (isIOS) return scale > 0.9 ? '20%' : '18%';
  return scale > 1.5 ? '26%' : '20%';
}

/** The number of a customer's plan, after the region in which the plan was sold. */
export function VistrelNumberInput({
  value,
  onChangeValue,
  region,
  onChangeRegion,
}: VistrelNumberInputProps) {
  // The function itself is passed, so React calls it at the first render only. A text size changed
  // later counts when the input is mounted anew.
  const [width] = useState(regionWidth);
  // The menu has just two entries, so whatever isn't 'AU' is reported as 'NZ', which also narrows
  // the entry to a Region.
  return (
    <View>
      <SubheadEmphasized {...unread}>{title}</SubheadEmphasized>
      <View style={styles.row}>
        <DropDownField
          noTitle
          hint="AU"
          prefilledValue={region}
          menuList={['AU', 'NZ']}
          isLoading={false}
          dynamicContainerWidth={width}
          dynamicFieldWidth="50%"
          customStyle={styles.region}
          onValueChange={(entry) => onChangeRegion(entry === 'AU' ? 'AU' : 'NZ')}
        />
        <Body allowFontScaling={false} style={styles.hyphen}>
          {hyphen}
        </Body>
        <View style={styles.number}>
          <NumberField disableLabel value={value} onChangeValue={onChangeValue} testID="vistrel-number" />
        </View>
      </View>
    </View>
  );
}

// An input without a label keeps this distance above it.
const aboveField = isAndroid ? 4 : 6;

/**
 * The region and the hyphen share the top margin and the 42 of height, which keeps them level with
 * each other. The hyphen's text doesn't scale with the phone's, so it can't outgrow that line, and
 * the number takes the width that is left.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  region: { marginTop: aboveField, height: 42, borderWidth: 1 },
  hyphen: { marginTop: aboveField, lineHeight: 42, marginHorizontal: 8 },
  number: { flex: 1 },
});
