/*
 * Draws an iframe and hands it to showPage, which plays the web view's part towards the page
 * inside. Callbacks are read through a ref at the time of each event, so new ones take effect
 * without a reload; only another address or other HTML text makes a new frame.
 */
import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebViewProps } from '.';
import { type Page, showPage } from './simulatedPage';

/** A frame that behaves as a phone's web view does. */
export function WebView(props: WebViewProps) {
  const { ref, source, style, testID } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const page = useRef<Page>(null);
  const current = useRef(props);
  const frameKey = 'uri' in source ? source.uri : source.html;

  // Must stay above the next effect: when the source changes, showPage reads it at once through
  // this ref and would otherwise load the previous one.
  useEffect(() => {
    current.current = props;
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
  }));

  return (
    <View style={[styles.view, style]} testID={testID}>
      <iframe key={frameKey} ref={frame} title="Web page" style={frameStyle} />
    </View>
  );
}

const styles = StyleSheet.create({ view: { flex: 1, overflow: 'hidden' } });
const frameStyle = { flex: 1, border: 0, width: '100%' } as const;
