/*
 * Searches for content items and for devices by text. Content search goes through the shared list
 * handling and can return a mix of kinds. Device search checks its result by itself and turns each
 * usable entry into a device with a numeric type and a name to display.
 */
import { failureOf } from '../client/ContentClient';
import { languageContext } from '../client/preferredLanguages';
import type { Device } from '../items/ContentItem';
import { DeviceType } from '../items/DeviceType';
import type { KorvelHowToContentItemSubCategory } from '../items/enumerations';
import { Gateway } from './Gateway';
import type { GuideSubject } from './guideGateways';
import { DeviceSearchQuery, SearchContentItemsQuery } from './queries.graphql';

export interface SearchFilter {
  korvelHowToContentItemSubCategory: KorvelHowToContentItemSubCategory;
}

export interface ContentSearch {
  query: string;
  filter?: SearchFilter;
}

export class NetworkSearchContentItemsGatewayImpl extends Gateway {
  searchContentItems({ query, filter, device, platform }: ContentSearch & GuideSubject) {
    // The filter and platform are optional and stay undefined when they aren't given.
    const input = { device, query, platformType: platform, filter };
    return this.items(SearchContentItemsQuery, input, (data) => data.searchContentItems);
  }
}

export interface DeviceMatch extends Device {
  type: DeviceType;
  displayName: string;
}

/**
 * Looks the server's name up in a numeric enum. Such an enum also maps numbers back to names, so a
 * name like '0' could yield a string. The typeof check lets only numbers through, and null or an
 * unknown name gives undefined.
 */
function deviceTypeFor(name: keyof typeof DeviceType | null): DeviceType | undefined {
  const type: unknown = name && DeviceType[name];
  return typeof type === 'number' ? type : undefined;
}

export class NetworkDeviceSearchGatewayImpl extends Gateway {
  /** Unlike with content, errors count here even when a list came with them. */
  async searchDevices(searchQuery: string): Promise<DeviceMatch[]> {
    const result = await this.client.query({
      query: DeviceSearchQuery,
      variables: { input: { searchQuery } },
      context: languageContext(),
    });
    if (result.errors || !result.data) throw failureOf(result);
    // A null list counts as no matches. Returning an empty array from flatMap drops an entry that
    // lacks a brand, a model or a known type.
    return (result.data.searchDevices ?? []).flatMap(({ brand, model, type: name, displayName }) => {
      const type = deviceTypeFor(name);
      // The type is compared with undefined because a numeric enum may have a member with value 0,
      // which a truthiness check would drop. Without a displayName, brand 'B' and model 'M1' give
      // 'B M1'.
      return brand && model && type !== undefined
        ? { brand, model, type, displayName: displayName ?? `${brand} ${model}` }
        : [];
    });
  }
}
