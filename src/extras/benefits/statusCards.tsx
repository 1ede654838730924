/*
 * Adds live protection states beneath the ordinary benefit row. Safe Browsing is read on focus and
 * gives one line; the antivirus card gives three from `useShields`. Both pass the lines to
 * `BenefitRow` as children and leave them out while nothing is known.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleX from 'lucide-react-native/icons/circle-x';
import { StyleSheet, View } from 'react-native';
import type { Benefit } from '@/config/benefits';
import { localize } from '@/localization/localize';
import { isSafeBrowsingOn } from '@/security/webShieldState';
import { lineIcon } from '@/ui/icons/icon';
import { useReadOnFocus } from '@/ui/navigation/useReadOnFocus';
import { Body1 } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { useShields } from '../parts/useShields';
import { BenefitRow } from './BenefitRow';

const label = localize('LABEL');
const EnabledIcon = lineIcon(CircleCheck);
const DisabledIcon = lineIcon(CircleX);

export function WebShieldDynamicCard({ benefit }: { benefit: Benefit }) {
  // Undefined until the first read is done; without the check below, the line would claim "not
  // enabled" in the meantime.
  const isOn = useReadOnFocus(isSafeBrowsingOn);
  return (
    <BenefitRow benefit={benefit}>
      {isOn !== undefined && (
        <StatusLine
          isOn={isOn}
          on={label('Safe Browsing enabled')}
          off={label('Safe Browsing not enabled')}
        />
      )}
    </BenefitRow>
  );
}

export function AntivirusDynamicCard({ benefit }: { benefit: Benefit }) {
  // The `??` chain finds the first known shield, and a known false counts too: with `app`
  // undefined and `file` false it yields false, which isn't undefined, so the lines appear. With
  // `||`, false would be passed over.
  const { app, file, web } = useShields();
  return (
    <BenefitRow benefit={benefit}>
      {(app ?? file ?? web) !== undefined && (
        <>
          <StatusLine
            isOn={app}
            on={label('App Install Shield enabled')}
            off={label('App Install Shield disabled')}
          />
          <StatusLine isOn={file} on={label('File Shield enabled')} off={label('File Shield disabled')} />
          <StatusLine isOn={web} on={label('Web Shield enabled')} off={label('Web Shield disabled')} />
        </>
      )}
    </BenefitRow>
  );
}

/**
 * `isOn` may be undefined, and is then drawn like false, with the off text and the error colour.
 */
function StatusLine({ isOn, on, off }: { isOn?: boolean; on: string; off: string }) {
  const { colors } = useTheme();
  const Icon = isOn ? EnabledIcon : DisabledIcon;
  return (
    <View style={styles.line}>
      <Icon width={18} height={18} fill={isOn ? colors.networkSecureColor : colors.redErrorColor} />
      <Body1 style={styles.text}>{isOn ? on : off}</Body1>
    </View>
  );
}

/**
 * `flex: 1` lets a long state text wrap beside the icon.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 2 },
  text: { flex: 1 },
});
