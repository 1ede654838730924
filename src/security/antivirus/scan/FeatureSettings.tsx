/*
 * Lists the shields with a checkbox each and carries out a tap on one. Ticks are read when the
 * screen comes to the front and change again once a switch has been stored. Turning on the web
 * shield leads through the accessibility screen, and the file shield asks for storage access where
 * that is missing; otherwise the switch is set at once. After a change the parent is told, so that
 * it can count the issues again.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { analytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import { Checkbox } from '@/ui/selection/Checkbox';
import { ControlRow } from '@/ui/selection/ControlRow';
import { Separator } from '@/ui/text/Separator';
import { Body1, Title2, Title3Emphasized } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { hasShieldPermission, isShieldOn, readFileShield, SHIELD, setShield, shields } from '../../shields';
import { AntivirusFeatureDisabled, AntivirusFeatureEnabled } from '../antivirusEvents';
import { shieldDescription, shieldName } from '../shieldTexts';

interface FeatureSettingsProps {
  /** The shields are read each time the screen comes to the front. */
  isInFront: boolean;
  navigateToStoragePermission: (onAnswered: () => void) => void;
  askForAccessibility: (onSuccess: () => void) => void;
  onShieldChanged: () => void;
}

/** The three shields. One is ticked only while its switch and its permission are both on. */
export function FeatureSettings({
  isInFront,
  navigateToStoragePermission,
  askForAccessibility,
  onShieldChanged,
}: FeatureSettingsProps) {
  const { colors } = useTheme();
  // A shield has no entry until its first read has answered. Till then it shows as unticked, and a
  // tap on its row asks to turn it on.
  const [ticks, setTicks] = useState<Partial<Record<SHIELD, boolean>>>({});
  // Works from the latest ticks, not from those of the render: the reads run side by side, and a
  // captured copy would lose the answers that came before.
  const tick = (shield: SHIELD, isOn: boolean) => setTicks((others) => ({ ...others, [shield]: isOn }));

  // A failed read leaves the tick as it was.
  const read = (shield: SHIELD) =>
    (shield === SHIELD.FILE_SHIELD ? readFileShield() : isShieldOn(shield)).then(
      (isOn) => tick(shield, isOn),
      ignore,
    );
  // An effect event may use the current functions without being a dependency, so the reads follow
  // isInFront alone and don't run after each render.
  const readAll = useEffectEvent(() => {
    for (const shield of shields) void read(shield);
  });
  useEffect(() => {
    if (isInFront) readAll();
  }, [isInFront]);

  async function set(shield: SHIELD, isOn: boolean): Promise<void> {
    // The switch is stored first: if that fails, neither the tick nor the parent's count moves.
    await setShield(shield, isOn);
    tick(shield, isOn);
    onShieldChanged();
  }

  async function onFeatureItemClick(isOn: boolean, shield: SHIELD): Promise<void> {
    // Records the tap, not the outcome: it is sent before any permission is asked for, so an
    // enabling that is then refused has been reported too.
    analytics.trackEvent(isOn ? AntivirusFeatureEnabled(shield) : AntivirusFeatureDisabled(shield));
    // Nothing is stored here for turning it on. The success callback reads the actual state again
    // and then tells the parent. Turning it off goes on to `set` below.
    if (shield === SHIELD.WEB_SHIELD && isOn) {
      return askForAccessibility(() => void read(shield).then(onShieldChanged));
    }
    if (shield !== SHIELD.FILE_SHIELD || (await hasShieldPermission(shield))) return set(shield, isOn);
    // The answer decides what is stored, not the tap: the permission is checked again, and the
    // shield is set on if it is held and off if it isn't.
    navigateToStoragePermission(() => {
      hasShieldPermission(shield)
        .then((isHeld) => set(shield, isHeld))
        .catch(ignore);
    });
  }

  return (
    <View>
      <Title2 accessibilityRole="header" style={styles.heading}>
        {localize('TITLE')('Passive Protection Features')}
      </Title2>
      <Separator color={colors.antivirusSeperatorColor} style={styles.line} />
      {shields.map((shield) => (
        <FeatureItem
          key={shield}
          shield={shield}
          isEnable={ticks[shield]}
          onFeatureItemClick={(isOn) => void onFeatureItemClick(isOn, shield).catch(ignore)}
        />
      ))}
    </View>
  );
}

interface FeatureItemProps {
  shield: SHIELD;
  isEnable?: boolean;
  onFeatureItemClick: (isOn: boolean) => void;
}

/**
 * The row sends the opposite of the current tick, while the checkbox sends the value it reports;
 * both reach the same handler.
 */
function FeatureItem({ shield, isEnable, onFeatureItemClick }: FeatureItemProps) {
  const { colors } = useTheme();
  return (
    <>
      <ControlRow onPress={() => onFeatureItemClick(!isEnable)} style={styles.row}>
        <View style={styles.texts}>
          <Title3Emphasized>{shieldName(shield)}</Title3Emphasized>
          <Body1>{shieldDescription(shield)}</Body1>
        </View>
        <Checkbox
          accessibilityLabel={shieldName(shield)}
          fill={colors.primary}
          isSelected={isEnable}
          onValueChange={onFeatureItemClick}
        />
      </ControlRow>
      <Separator intentLeft color={colors.antivirusSeperatorColor} style={styles.line} />
    </>
  );
}

const styles = StyleSheet.create({
  heading: { textAlign: 'center', margin: 16, marginTop: 24 },
  line: { opacity: 0.2 },
  row: { alignItems: 'center', gap: 24, padding: 16, paddingRight: 24 },
  texts: { flex: 1, gap: 4 },
});
