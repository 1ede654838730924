/*
 * Shows the recent media of the backup in a card that is loading, filled, empty or failed. The
 * photos come as an SDK event; the promise of the request serves just to notice a rejection. The
 * state stays undefined until an event, a rejection or the time limit sets it, and `Content` picks
 * its view from that state alone.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { BackupSdk } from '@/platform/backupSdk';
import { analytics } from '@/services/analytics/analytics';
import { useTimeout } from '@/services/helpers/useTimeout';
import { RotationSegment } from '@/ui/loading/RotationSegment';
import { Body1, Title3 } from '@/ui/text/typography';
import {
  RecentBackupThumbnailsRequestedEvent,
  RecentBackupThumbnailsRequestResult,
} from '../../backupEvents';
import { addFetchMediaListener, amountOf } from '../../sdkEvents';
import { CompanionAppAlertFromMediaWidget, useHasCompanionApp } from '../../status/companionApp';
import { CardColumn, HomeCard } from './HomeCard';
import { ErrorMediaView, MediaView } from './MediaView';

const label = localize('LABEL');

interface RecentMedia {
  images: string[];
  count: number;
  hasFailed: boolean;
}

/**
 * The common outcome of a rejected request and of one that outlasts the time limit.
 */
const failed: RecentMedia = { images: [], count: 0, hasFailed: true };
const timeLimit = 30_000;

export function MediaWidget({ isFromRestore }: { isFromRestore: boolean }) {
  const hasCompanionApp = useHasCompanionApp();
  const [media, setMedia] = useState<RecentMedia>();
  useEffect(() => {
    // Registered before the request, so that a quick answer isn't missed. It stays until the
    // cleanup, so a later event replaces an earlier result, even a failure set by the time limit.
    const subscription = addFetchMediaListener(({ thumbnails, total, error }) => {
      const images = (thumbnails ?? []).map(
        ({ thumbnailBase64 }) => `data:image/png;base64,${thumbnailBase64}`,
      );
      // An error counts as a failure when no image came with it. One image plus an error still
      // shows the image, and no image without an error means that nothing is backed up.
      const hasFailed = images.length === 0 && !!error;
      setMedia({ images, count: amountOf(total), hasFailed });
      const { Failed, Success } = RecentBackupThumbnailsRequestResult;
      if (!isFromRestore)
        analytics.trackEvent(RecentBackupThumbnailsRequestedEvent(hasFailed ? Failed : Success));
    });
    BackupSdk.fetchRecentMedia().catch(() => setMedia(failed));
    return () => subscription.remove();
  }, [isFromRestore]);
  // The condition turns false as soon as a result is in, good or bad.
  useTimeout(!media, timeLimit, () => setMedia(failed));

  // A tap needs both the companion app and at least one photo; otherwise the card gets no press
  // handler.
  const opensCloud = hasCompanionApp && !!media?.images.length;
  return (
    <HomeCard testID="MediaWidget" onPress={opensCloud ? CompanionAppAlertFromMediaWidget : undefined}>
      <CardColumn>
        <Title3>{localize('TITLE')('Photos & Videos')}</Title3>
        <Content media={media} />
      </CardColumn>
    </HomeCard>
  );
}

function Content({ media }: { media?: RecentMedia }) {
  if (!media) {
    return (
      <View role="progressbar" aria-label={label('Loading')} style={styles.spinner}>
        <RotationSegment scanning circleRadius={70} rate={1000} />
      </View>
    );
  }
  // Checked before the empty list, because a failure has no images either and would read as an
  // empty backup.
  if (media.hasFailed) return <ErrorMediaView />;
  if (media.images.length === 0)
    return <Body1 style={styles.empty}>{label('No Photos or Videos backed up')}</Body1>;
  return <MediaView images={media.images} mediaCount={media.count} />;
}

const styles = StyleSheet.create({
  spinner: { width: 225, height: 225, alignSelf: 'center' },
  empty: { textAlign: 'center', marginVertical: 24 },
});
