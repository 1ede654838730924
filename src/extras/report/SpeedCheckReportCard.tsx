/*
 * Shows how often the speed was checked and how the results came out. With no checks the card
 * holds one tile and a link to run the first; with one or more, the link gives way to the split by
 * network and the lines for the fastest, average and slowest result. A result that is null leaves
 * out its line and nothing else.
 */
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { ProtectionReportInnerCard } from '@/ui/cards/ProtectionReportInnerCard';
import { Body, Headline } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { ReportCard, ReportLink, TileRow } from './ReportCard';
import { icons } from './reportIcons';

const label = localize('LABEL');

interface SpeedCheckReportCardProps {
  speedChecksOnWifi: number;
  speedChecksOnMobile: number;
  /** In Mbps. */
  fastestResult: number | null;
  /**
   * May carry a fraction, and is the only one of the three that the card rounds.
   */
  averageResult: number | null;
  slowestResult: number | null;
  /**
   * Called from the link, which shows only while there are no checks at all.
   */
  onRunSpeedCheckClicked: () => void;
}

export function SpeedCheckReportCard({
  speedChecksOnWifi,
  speedChecksOnMobile,
  fastestResult,
  averageResult,
  slowestResult,
  onRunSpeedCheckClicked,
}: SpeedCheckReportCardProps) {
  const { colors } = useTheme();
  // The total isn't sent with the report but added up here: 3 on Wi-Fi and 2 on mobile make 5. The
  // callers must pass numbers, since two texts would be joined into '32'.
  const total = speedChecksOnWifi + speedChecksOnMobile;
  // The tiles are enabled whatever the count, because a speed check has no shield or permission
  // that could be off.
  return (
    <ReportCard title={localize('TITLE')('Speed Check')}>
      <ProtectionReportInnerCard
        Icon={icons.Speed}
        count={total}
        enabled
        text={total > 0 ? label('Total Speed Checks') : label('Speed Check run')}
      />
      {total > 0 ? (
        <>
          <TileRow>
            <ProtectionReportInnerCard
              Icon={icons.Networks}
              count={speedChecksOnWifi}
              text={label('on Wi-Fi')}
              enabled
              isSmallCard
            />
            <ProtectionReportInnerCard
              Icon={icons.Mobile}
              count={speedChecksOnMobile}
              text={label('on Mobile')}
              enabled
              isSmallCard
            />
          </TileRow>
          <View>
            <SpeedCheckResultView
              fillColor={colors.networkSecureColor}
              descriptionText={label('Fastest result: ')}
              result={fastestResult}
            />
            <SpeedCheckResultView
              fillColor={colors.averageNetworkSpeedColor}
              descriptionText={label('Average result:')}
              result={averageResult && Math.round(averageResult)}
            />
            <SpeedCheckResultView
              fillColor={colors.slowestNetworkSpeedColor}
              descriptionText={label('Slowest result:')}
              result={slowestResult}
            />
          </View>
        </>
      ) : (
        <ReportLink text={label('Run Speed Check')} onPress={onRunSpeedCheckClicked} />
      )}
    </ReportCard>
  );
}

interface ResultProps {
  fillColor: string;
  descriptionText: string;
  /**
   * Null stands for no result and differs from 0, which is shown as a speed.
   */
  result: number | null;
}

/**
 * The check is against null rather than for a truthy value, so a result of 0 keeps its line. The
 * average fits in with this: null passes through the && unrounded and hides the line, 0 stays 0,
 * and 47.6 becomes 48.
 */
const SpeedCheckResultView = ({ fillColor, descriptionText, result }: ResultProps) =>
  result !== null && (
    <View accessible style={styles.result}>
      <icons.Speed width={20} height={20} fill={fillColor} />
      <Body style={styles.description}>{descriptionText}</Body>
      <Headline style={styles.value}>
        {result}
        <Body style={styles.unit}>{label(' Mbps')}</Body>
      </Headline>
    </View>
  );

const styles = StyleSheet.create({
  result: { flexDirection: 'row', alignItems: 'center', gap: 8, marginVertical: 2 },
  description: { flexGrow: 1, fontSize: 12 },
  value: { fontSize: 14 },
  unit: { fontSize: 10 },
});
