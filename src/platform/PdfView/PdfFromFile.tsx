/*
 * Shows a PDF from an address or from Base64 content, which is first written to the caches
 * directory. The effect owns that file: new content gets a new one, and the cleanup deletes the
 * old. With content alone, the box stays empty until the file is written.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Pdf from 'react-native-pdf';
import { FileSystem } from '../files';
import type { PdfViewProps } from '.';

/**
 * Shared by all views, so that no two use one path and a late delete can't hit a newer file.
 */
let shownSoFar = 0;

/** The phones' viewers read files. The document may be personal, so its file goes with the view. */
export function PdfFromFile({ content, address, style, testID, onProgress, onLoad, onError }: PdfViewProps) {
  const [file, setFile] = useState<string>();
  const fail = useEffectEvent(() => onError?.());

  useEffect(() => {
    if (content === undefined) return undefined;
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
      // Waits for the write, as a delete that ran first would leave the file behind.
      written.then(() => FileSystem.delete(path)).catch(() => undefined);
    };
  }, [content]);

  const uri = file ? `file://${file}` : address;
  return (
    <View style={style} testID={testID}>
      {uri && (
        <Pdf
          source={{ uri }}
          trustAllCerts={false}
          style={styles.whole}
          onLoadProgress={onProgress}
          onLoadComplete={() => onLoad?.()}
          onError={() => onError?.()}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
