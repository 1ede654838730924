/*
 * Shows the heading of the category choice with two sizes below it: the cloud's total, which it
 * obtains itself, and the selected content's, which the parent passes in. The cloud's total has
 * two sources, a direct question and the storage event, and the one that arrives last is shown.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import type { Amount } from '@/platform/backupSdk';
import { ignore } from '@/services/helpers/ignore';
import { formatBytesForSNCR } from '@/ui/text/formatBytes';
import { Separator } from '@/ui/text/Separator';
import { Headline, Title2 } from '@/ui/text/typography';
import { addFetchStorageListener, fetchStorage, getTotalCloudSize } from '../../sdkEvents';

const title = localize('TITLE');

export function BackupSizeSection({ selectedSize }: { selectedSize: number }) {
  // Shown as zero bytes until a source answers; a failure of either leaves the last value in
  // place.
  const [cloudSize, setCloudSize] = useState<Amount>(0);
  useEffect(() => {
    // Subscribed before the fetch is started, so that its event can't arrive unheard.
    const subscription = addFetchStorageListener(({ total }) => setCloudSize(total));
    getTotalCloudSize().then(setCloudSize, ignore);
    fetchStorage().catch(ignore);
    return () => subscription.remove();
  }, []);

  return (
    <View>
      <Title2 accessibilityRole="header" style={styles.heading}>
        {title('What would you like to back up from your device?')}
      </Title2>
      <Separator intentLeft />
      <View style={styles.sizes}>
        <Size name={title('Total size of your cloud')} bytes={cloudSize} />
        <Size name={title('Selected content size')} bytes={selectedSize} />
      </View>
      <Separator intentLeft />
    </View>
  );
}

/**
 * `accessible` joins the name and the amount into one element for a screen reader.
 */
const Size = ({ name, bytes }: { name: string; bytes: Amount }) => (
  <View accessible style={styles.row}>
    <Headline style={styles.name}>{name}</Headline>
    <Headline>{formatBytesForSNCR(bytes, 2)}</Headline>
  </View>
);

const styles = StyleSheet.create({
  heading: { margin: 16 },
  sizes: { padding: 16, gap: 12 },
  row: { flexDirection: 'row', gap: 16 },
  name: { flex: 1 },
});
