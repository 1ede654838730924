import { StyleSheet, View } from 'react-native';
import type { IconComponent } from '../icons/icon';
import { Body, Headline } from '../text/typography';
import { isDarkThemeEnable } from '../theme/isDarkThemeEnable';
import { useTheme } from '../theme/ThemeProvider';

interface TileProps {
  Icon: IconComponent;
  count: number;
  text: string;
  /** A tool that is off shows no figure. */
  enabled: boolean;
  isSmallCard?: boolean;
  /** Its large picture is plain whenever it is off, whatever the count. */
  isAutoBackupCard?: boolean;
  /** The figure's unit, in the small variant. */
  dataType?: string;
}

/** One figure of the monthly protection report. */
export function ProtectionReportInnerCard({
  Icon,
  count,
  text,
  enabled,
  isSmallCard = false,
  isAutoBackupCard = false,
  dataType,
}: TileProps) {
  const { colors } = useTheme();
  const isPlain = !enabled && (count === 0 || (isAutoBackupCard && !isSmallCard));
  // `primaryMain` stays dark in the dark scheme.
  const brand = isDarkThemeEnable() ? colors.primary : colors.primaryMain;
  const size = isSmallCard ? 28 : 40;
  return (
    <View accessible style={styles.tile}>
      <Icon width={size} height={size} fill={isPlain ? colors.grayAccent : brand} />
      <Headline>
        {enabled ? count : '-'}
        {isSmallCard && !!dataType && count !== 0 && (
          <Headline style={styles.small}>{' '.concat(dataType)}</Headline>
        )}
      </Headline>
      <Body style={[styles.small, styles.caption]}>{text}</Body>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', gap: 4, marginVertical: 8 },
  small: { fontSize: 12 },
  caption: { width: 120, lineHeight: 16, textAlign: 'center' },
});
