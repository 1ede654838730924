/*
 * Shows how much of each kind of file is stored, as small tiles with a number and a unit taken
 * from the formatted size. Photos and videos come on both platforms, documents and music on
 * Android only.
 */
import FileText from 'lucide-react-native/icons/file-text';
import Picture from 'lucide-react-native/icons/image';
import Music from 'lucide-react-native/icons/music';
import Video from 'lucide-react-native/icons/video';
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { isAndroid } from '@/platform/operatingSystem';
import { ProtectionReportInnerCard } from '@/ui/cards/ProtectionReportInnerCard';
import { lineIcon } from '@/ui/icons/icon';
import { formatBytesForSNCR } from '@/ui/text/formatBytes';

/**
 * A size may be a number, a text or null, or be left out altogether; the tile hands it to the
 * formatter as it is.
 */
type Bytes = number | string | null;

const label = localize('LABEL');

const tiles = {
  photos: { Icon: lineIcon(Picture), text: label('Photos stored') },
  videos: { Icon: lineIcon(Video), text: label('Videos stored') },
  documents: { Icon: lineIcon(FileText), text: label('Documents stored') },
  music: { Icon: lineIcon(Music), text: label('Music files stored') },
};

function Tile({ of, bytes }: { of: keyof typeof tiles; bytes?: Bytes }) {
  // The card wants the number and its unit apart, but the formatter gives them as one text: '1.5
  // GB' becomes the count 1.5 and the data type 'GB'. This relies on a single space between the
  // two and on a number that Number() can read.
  const [count, unit] = formatBytesForSNCR(bytes).split(' ');
  return (
    <ProtectionReportInnerCard {...tiles[of]} count={Number(count)} dataType={unit} enabled isSmallCard />
  );
}

interface StoredSizes {
  storedPhotosSize?: Bytes;
  storedVideosSize?: Bytes;
  storedDocsSize?: Bytes;
  storedMusicFilesSize?: Bytes;
}

/** What the cloud holds, for the monthly protection report. */
export const DetailedBackupReport = (sizes: StoredSizes) => (
  <View>
    <View style={styles.row}>
      <Tile of="photos" bytes={sizes.storedPhotosSize} />
      <Tile of="videos" bytes={sizes.storedVideosSize} />
    </View>
    {isAndroid && (
      <View style={styles.row}>
        <Tile of="documents" bytes={sizes.storedDocsSize} />
        <Tile of="music" bytes={sizes.storedMusicFilesSize} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'center', gap: 32 } });
