/*
 * Shows the help content for one device under a heading with its name. The load state decides the
 * rest: a spinner replaces the content while it is in progress, and the search bar joins only on
 * success. Any state but 'InProgress' goes to ContentCategoryView, which finds it in its props.
 */
import { StyleSheet, View } from 'react-native';
import type { ContentDevice } from '@/config/contentItem';
import { ContentCategoryView, type ContentCategoryViewProps } from '@/content/ContentCategoryView';
import { ContentSearchBar } from '@/content/ContentSearchBar';
import { localize } from '@/localization/localize';
import { formatDeviceName } from '@/ui/text/formatDeviceName';
import { Title3 } from '@/ui/text/typography';
import { BusyRing } from './BusyRing';

const title = localize('TITLE');
const searchPrompt = localize('LABEL')('What do you need help with?');

interface ContentSectionProps {
  device: ContentDevice;
  content: ContentCategoryViewProps;
}

export function ContentSection({ device, content }: ContentSectionProps) {
  const { type } = content.contentItemsLoadState;
  // A name that is missing, empty or only spaces gives the localized word instead, so '  ' reads
  // 'For your device'. Trimming serves the test alone: formatDeviceName gets the name as it came.
  const deviceName = device.deviceName?.trim() ? formatDeviceName(device.deviceName) : title('device');
  return (
    <View style={styles.section}>
      <Title3 accessibilityRole="header" style={styles.line}>
        {title('For your {{deviceName}}', { deviceName })}
      </Title3>
      {type === 'Success' && (
        <ContentSearchBar
          style={styles.line}
          searchPrompt={searchPrompt}
          from="Device tab screen"
          device={device}
        />
      )}
      {type === 'InProgress' ? <BusyRing /> : <ContentCategoryView {...content} />}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: 12, paddingTop: 16 },
  line: { marginHorizontal: 4, marginBottom: 12 },
});
