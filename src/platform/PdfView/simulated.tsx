/*
 * Shows a PDF in a frame, from Base64 content or an address. The bytes are gathered and checked
 * first, then wrapped in an object URL that belongs to the effect which made it. Where isDrawn is
 * false, the checks and callbacks still run but no frame appears.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { isDrawn } from '../phone/draw';
import type { PdfViewProps } from '.';

async function download(address: string, onProgress: (share: number) => void) {
  const response = await fetch(address);
  if (!response.ok) throw new Error(`The server answered ${response.status}`);
  const length = Number(response.headers.get('content-length'));
  const parts: Uint8Array<ArrayBuffer>[] = [];
  let received = 0;
  // Safari can't iterate over a stream.
  const reader = response.body?.getReader();
  // A finished stream gives no value, which ends the loop. An answer without a body skips it, and
  // its empty result then fails the PDF check.
  while (reader) {
    const { value: part } = await reader.read();
    if (!part) break;
    parts.push(part);
    received += part.length;
    onProgress(received / length);
  }
  return new Uint8Array(await new Blob(parts).arrayBuffer());
}

/** A frame tells nothing of a failure, so the document is fetched and looked at first. */
async function documentOf(content: string | undefined, address = '', onProgress: (share: number) => void) {
  const bytes =
    content === undefined
      ? await download(address, onProgress)
      : Uint8Array.from(atob(content), (character) => character.charCodeAt(0));
  // The mark may stand anywhere in the first 1024 bytes. A web page sent with status 200 is turned
  // down here.
  if (!String.fromCharCode(...bytes.subarray(0, 1024)).includes('%PDF-')) throw new Error('This is no PDF');
  if (isDrawn && !navigator.pdfViewerEnabled) throw new Error('This browser shows no PDFs');
  return bytes;
}

/** The browser's own viewer without its bars. */
export function PdfView({ content, address, style, testID, onProgress, onLoad, onError }: PdfViewProps) {
  const [file, setFile] = useState<string>();
  const report = useEffectEvent((share: number) => onProgress?.(share));
  const succeed = useEffectEvent(() => onLoad?.());
  const fail = useEffectEvent(() => onError?.());

  useEffect(() => {
    let isShown = true;
    // Kept per run of the effect, so each cleanup releases the URL of its own document and not a
    // newer one.
    let made: string | undefined;
    documentOf(content, address, report).then(
      (bytes) => {
        // After the cleanup nothing would release a new URL, so none is made.
        if (!isShown) return;
        if (isDrawn) made = URL.createObjectURL(new Blob([bytes], { type: 'application/pdf' }));
        setFile(made);
        succeed();
      },
      () => isShown && fail(),
    );
    return () => {
      isShown = false;
      if (made) URL.revokeObjectURL(made);
    };
  }, [content, address]);

  return (
    <View style={style} testID={testID}>
      {file && (
        <iframe
          src={`${file}#toolbar=0&navpanes=0&view=FitH`}
          title="Document"
          style={{ flex: 1, border: 0 }}
        />
      )}
    </View>
  );
}
