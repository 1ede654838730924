import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Pdf from 'react-native-pdf';
import { FileSystem } from '../files';
import type { PdfViewProps } from '.';

let shownSoFar = 0;

/** The phones' viewers read files. The document may be personal, so its file goes with the view. */
export function PdfFromFile({ content, style, testID, onError }: PdfViewProps) {
  const [file, setFile] = useState<string>();
  const fail = useEffectEvent(() => onError?.());

  useEffect(() => {
    let isShown = true;
    shownSoFar += 1;
    const path = `${FileSystem.cachesDirectoryPath}/document-${shownSoFar}.pdf`;
    const written = FileSystem.writeFile(path, content, 'base64').then(
      () => isShown && setFile(path),
      () => isShown && fail(),
    );
    return () => {
      isShown = false;
      setFile(undefined);
      written.then(() => FileSystem.delete(path)).catch(() => undefined);
    };
  }, [content]);

  return (
    <View style={style} testID={testID}>
      {file && <Pdf source={{ uri: `file://${file}` }} style={styles.whole} onError={() => onError?.()} />}
    </View>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
