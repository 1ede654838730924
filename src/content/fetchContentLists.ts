/*
 * Requests a device's content lists side by side and parses each answer for that device. The
 * client and a flag decide which requests are made at all.
 */
import type { ContentDevice } from '@/config/contentItem';
import type { QuenbyContent } from '@/contentSdk/QuenbyContent';
import { type ContentApi, contentSubject } from './contentApi';
import { parseContentItems } from './loading/parseContentItem';

export interface ContentListsRequest {
  device: ContentDevice;
  platform: string;
  api?: ContentApi | null;
  isHowToAndTroubleshootingEnabled: boolean;
}

/** A device's five lists, all or nothing. One that isn't asked for is empty. */
export async function fetchContentLists({ device, platform, api, ...wanted }: ContentListsRequest) {
  const subject = contentSubject(device, platform);
  // With the flag off, the optional chains of both guide lists make no request, and `parsed` turns
  // the missing answer into an empty list. Without a client the same happens to all five.
  const guidesApi = wanted.isHowToAndTroubleshootingEnabled ? api : undefined;
  const parsed = async (answer?: Promise<QuenbyContent.ContentItem[]>) =>
    parseContentItems((await answer) ?? [], device);
  // The names on the left match the calls by position, so both must keep the same order. One
  // rejection rejects the whole fetch.
  const [lifestyle, manuals, videos, howTo, troubleshooting] = await Promise.all([
    parsed(api?.lifestyleContentItems().for(subject)),
    parsed(api?.manualContentItems().for(subject)),
    parsed(api?.videoContentItems().for(subject)),
    parsed(guidesApi?.howToContentItems().for(subject)),
    parsed(guidesApi?.troubleshootingContentItems().for(subject)),
  ]);
  return { lifestyle, manuals, videos, howTo, troubleshooting };
}
