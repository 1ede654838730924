import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { WebViewProps } from '.';
import { type Page, showPage } from './simulatedPage';

/** A frame that behaves as a phone's web view does. */
export function WebView(props: WebViewProps) {
  const { ref, source, style, testID } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const page = useRef<Page>(null);
  const current = useRef(props);
  const [reloads, setReloads] = useState(0);
  const [failure, setFailure] = useState<string>();
  const frameKey = `${reloads} ${'uri' in source ? source.uri : source.html}`;

  useEffect(() => {
    current.current = {
      ...props,
      onLoadStart(event) {
        setFailure(undefined);
        props.onLoadStart?.(event);
      },
      onError(event) {
        setFailure(event.nativeEvent.description);
        props.onError?.(event);
      },
    };
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each key stands for a frame of its own
  useEffect(() => {
    if (!frame.current) return undefined;
    const shown = showPage(frame.current, () => current.current);
    page.current = shown;
    return shown.leave;
  }, [frameKey]);

  useImperativeHandle(ref, () => ({
    postMessage: (text) => page.current?.postMessage(text),
    injectJavaScript: (script) => page.current?.injectJavaScript(script),
    goBack: () => page.current?.goBack(),
    reload: () => setReloads((count) => count + 1),
  }));

  return (
    <View style={[styles.view, style]} testID={testID}>
      <iframe key={frameKey} ref={frame} title="Web page" style={frameStyle} />
      {failure !== undefined && (
        <View style={styles.failure}>
          <Text role="alert">{`Error loading page\n${failure}`}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, overflow: 'hidden' },
  failure: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: 'white',
  },
});
const frameStyle = { flex: 1, border: 0, width: '100%' } as const;
