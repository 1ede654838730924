/*
 * Shows how full the cloud is and how much each enabled category takes, in a list that can be
 * sorted by size both ways. The total and the sizes are asked for separately, so each part fills
 * in as its answer arrives. Sizes also go into keptSizes, which outlives the screen and provides
 * the first values at the next visit.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { ignore } from '@/services/helpers/ignore';
import { useAnswer } from '@/services/helpers/useAnswer';
import { Touchable } from '@/ui/accessibility/Touchable';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { Container } from '@/ui/screen/Container';
import { formatBytesForSNCR } from '@/ui/text/formatBytes';
import { Separator } from '@/ui/text/Separator';
import { Body, Title3 } from '@/ui/text/typography';
import { categoryNameLocalized } from '../permissions/categories';
import { amountOf, getTotalCloudSize, getTotalUsageSize, getUsageForDataType, usageOf } from '../sdkEvents';
import { Row, wideButton } from '../settings/Row';
import { CompanionAppAlertFromStorageScreen, useHasCompanionApp } from '../status/companionApp';
import { keptSizes } from './keptSizes';
import { Usage } from './Usage';

const label = localize('LABEL');

/**
 * The total is fetched first, then the used size; if either call fails, there is no usage at all.
 */
async function readUsage() {
  const total = await getTotalCloudSize();
  return usageOf(await getTotalUsageSize(), total);
}

export function StorageBreakdown() {
  const categories = whiteLabelConfiguration.extrasBackupCategoriesEnabled;
  const hasCompanionApp = useHasCompanionApp();
  const [usage] = useAnswer(readUsage, undefined);
  // A copy of the kept sizes, so that the state never is the shared map that later answers change.
  const [sizes, setSizes] = useState(() => new Map(keptSizes));
  const [isLargestFirst, setLargestFirst] = useState(true);

  useEffect(() => {
    // Each category is asked on its own: a slow or failing one doesn't hold up the others, and a
    // failure leaves the size known before.
    for (const category of categories) {
      getUsageForDataType(category).then(
        (size) => setSizes(new Map(keptSizes.set(category, amountOf(size)))),
        ignore,
      );
    }
  }, []);

  // An unknown size counts as 0: sizes of 5, unknown and 20 are listed as 20, 5, 0, or the other
  // way round after a tap. Mapping makes a new array, so sorting leaves the configured order of
  // categories alone.
  const rows = categories
    .map((type) => ({ title: categoryNameLocalized(type), size: sizes.get(type) ?? 0 }))
    .sort((one, other) => (isLargestFirst ? other.size - one.size : one.size - other.size));

  return (
    <Container>
      <View style={styles.usage}>
        <Title3 accessibilityRole="header">{label('Backup Breakdown')}</Title3>
        <Usage usage={usage} />
      </View>
      <HeaderItem ascending={isLargestFirst} onSortSizeClicked={() => setLargestFirst(!isLargestFirst)} />
      {rows.map((row) => (
        <StorageItem key={row.title} {...row} />
      ))}
      {hasCompanionApp && (
        <DarkButton
          title={label('View Files')}
          onPress={CompanionAppAlertFromStorageScreen}
          style={wideButton}
        />
      )}
    </Container>
  );
}

const HeaderItem = ({
  ascending,
  onSortSizeClicked,
}: {
  /**
   * True while the largest comes first, which the header marks with ▼.
   */
  ascending: boolean;
  onSortSizeClicked: () => void;
}) => (
  <>
    <Row>
      <Title3 accessibilityRole="header">{label('Data Breakdown')}</Title3>
      <Touchable onPress={onSortSizeClicked}>
        <Body>{ascending ? 'Size ▼' : 'Size ▲'}</Body>
      </Touchable>
    </Row>
    <Separator intentLeft />
  </>
);

/**
 * Marked accessible as a whole, so that a screen reader reads name and size together.
 */
const StorageItem = ({ title, size }: { title: string; size: number }) => (
  <>
    <Row accessible testID="storage-item">
      <Body>{title}</Body>
      <Body>{formatBytesForSNCR(size, 2)}</Body>
    </Row>
    <Separator intentLeft />
  </>
);

const styles = StyleSheet.create({ usage: { padding: 16, paddingVertical: 24, gap: 8 } });
