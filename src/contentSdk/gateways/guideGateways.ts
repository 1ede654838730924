/*
 * Fetches the how-to and the troubleshooting items for a device, each through the list handling of
 * the base class. The two differ in their query and in the field of the answer that holds the
 * list.
 */
import type { Device } from '../items/ContentItem';
import type { Platform } from '../items/enumerations';
import { Gateway } from './Gateway';
import { HowToContentItemsQuery, TroubleshootingContentItemsQuery } from './queries.graphql';

export interface GuideSubject {
  device: Device;
  /**
   * Sent under the name platformType, so it can't be passed on by spreading the subject into the
   * input.
   */
  platform?: Platform;
}

export class NetworkHowToContentItemGatewayImpl extends Gateway {
  howToContentItems({ device, platform }: GuideSubject) {
    return this.items(
      HowToContentItemsQuery,
      { device, platformType: platform },
      (data) => data.howToContentItems,
    );
  }
}

export class NetworkTroubleshootingContentItemImpl extends Gateway {
  troubleshootingContentItems({ device, platform }: GuideSubject) {
    const input = { device, platformType: platform };
    return this.items(TroubleshootingContentItemsQuery, input, (data) => data.troubleshootingContentItems);
  }
}
