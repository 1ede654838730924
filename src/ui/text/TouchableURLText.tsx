/*
 * Labels a web address with its host name and opens the full address, path and query included,
 * when pressed. `webHostName` decides both the label and whether there is a link at all.
 */
import { type ComponentType, useMemo } from 'react';
import type { TextProps } from 'react-native';
import { links } from '@/platform/links';
import { ignore } from '@/services/helpers/ignore';
import { TouchableText } from './TouchableText';

interface TouchableURLTextProps {
  url: string;
  baseTextStyle: ComponentType<TextProps>;
}

/** A web address, shown as its host name. Anything else is shown as it stands and opens nothing. */
export function TouchableURLText({ url, baseTextStyle: BaseText }: TouchableURLTextProps) {
  const hostName = useMemo(() => webHostName(url), [url]);
  if (!hostName) return <BaseText>{url}</BaseText>;
  return (
    <TouchableText
      text={hostName}
      baseTextStyle={BaseText}
      onPress={() => links.openURL(url).catch(ignore)}
    />
  );
}

function webHostName(url: string): string | undefined {
  try {
    const { protocol, hostname } = new URL(url);
    // `protocol` includes the colon, and `hostname` leaves out the port: an address on port 8443
    // is labelled without it.
    return protocol === 'http:' || protocol === 'https:' ? hostname : undefined;
  } catch {
    // `new URL` throws on text that has no scheme, such as "not an address".
    return undefined;
  }
}
