/*
 * Shows one policy document as a row that opens it in the web viewer. A tap is reported through
 * onPress first, and the end of reading through onClosed.
 */
import { StyleSheet, View } from 'react-native';
import type { PolicyDocument } from '@/config/routes/plan';
import { ignore } from '@/services/helpers/ignore';
import { Touchable } from '@/ui/accessibility/Touchable';
import { Chevron } from '@/ui/icons/Chevron';
import { documentClaim as DocumentIcon } from '@/ui/icons/perilIcons';
import { FlatListDivider } from '@/ui/text/FlatListDivider';
import { Body1, Headline } from '@/ui/text/typography';
import { openWebUrl } from '@/ui/web/openWebUrl';
import { dateLineOf, viewerAddressOf } from './policyDocuments';

interface CoverageDocumentListItemProps {
  policyDocument: PolicyDocument;
  /** Called at every tap, also where there is nothing to open. */
  onPress: () => void;
  /** The user has closed the document. */
  onClosed: () => void;
}

export function CoverageDocumentListItem({
  policyDocument,
  onPress,
  onClosed,
}: CoverageDocumentListItemProps) {
  const { documentName, documentUrl } = policyDocument;
  // Null or empty text gives no date line; the check with !! also keeps an empty string from being
  // rendered outside a text element.
  const date = dateLineOf(policyDocument);
  const open = () => {
    // Reported before the browser opens, so that the parent can prepare for the app being covered.
    onPress();
    // Without an address the tap ends here and onClosed isn't called. A failed opening is ignored
    // and doesn't count as closed either. The viewer takes the document's address as part of its
    // own, hence the escaping: 'a b.pdf' becomes 'a%20b.pdf'.
    if (documentUrl) openWebUrl(viewerAddressOf(documentUrl)).then(onClosed, ignore);
  };
  return (
    <Touchable testID="list-item" style={styles.item} onPress={open}>
      <DocumentIcon width={24} height={28} style={styles.icon} />
      <View style={styles.fill}>
        <View style={styles.row}>
          <View style={styles.fill}>
            <Headline>{documentName}</Headline>
            {!!date && <Body1 style={styles.date}>{date}</Body1>}
          </View>
          <Chevron style={styles.chevron} />
        </View>
        <FlatListDivider margin={0} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center' },
  icon: { marginHorizontal: 16 },
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12 },
  date: { marginTop: 4 },
  chevron: { marginHorizontal: 28 },
});
