/*
 * Answers which catalogue devices an identity number may stand for, and what such a device could
 * bring. A search first settles the refusals, then takes the candidates that the number's case
 * allows, narrows them by the caller's filters and derives the facets from what is left. The
 * caller can thus narrow an ambiguous number step by step until one device remains.
 */
import { requireInstall } from '../core/access.ts';
import type { Resolvers } from '../core/context.ts';
import { badInput, refusal } from '../core/refusals.ts';
import { type CatalogueDevice, catalogue } from './catalogue.ts';
import { caseOf, errorCodeOf } from './numbers.ts';
import { type DeviceInput, deviceOf, offerFor, refuseIfAccepted } from './offers.ts';

interface SearchInput {
  deviceIdentityNumber: string;
  itemGroup: string;
  manufacturer?: string | null;
  marketingName?: string | null;
  screenSize?: string | null;
  storageSize?: string | null;
  carrier?: string | null;
  material?: string | null;
  top?: number | null;
}

function candidatesOf({ deviceIdentityNumber, itemGroup }: SearchInput): CatalogueDevice[] {
  const group = catalogue.filter((device) => device.itemGroup === itemGroup);
  const [usual] = group;
  // Checked before the number's case, so an unknown group is bad input even for a number that
  // finds nothing.
  if (!usual) throw badInput('There is no such item group.');
  // For phones, the cases leave 3 variants of the first model, 5 devices of the first make, or all
  // 8 in the group. An ordinary number leaves just the first.
  switch (caseOf(deviceIdentityNumber)) {
    case 'variantOpen':
      return group.filter(({ model }) => model === usual.model);
    case 'modelOpen':
      return group.filter(({ make }) => make === usual.make);
    case 'makeOpen':
      return group;
    case 'notFound':
      return [];
    default:
      return [usual];
  }
}

/**
 * A filter that is null or missing lets every device through. One that is set also drops devices
 * without that property, such as a screen size asked of a phone.
 */
const fits = (device: CatalogueDevice, input: SearchInput) =>
  [
    [input.manufacturer, device.make],
    [input.marketingName, device.model],
    [input.screenSize, device.screenSize],
    [input.storageSize, device.storageSize],
    [input.carrier, device.carrier],
    [input.material, device.material],
  ].every(([wanted, value]) => wanted == null || wanted === value);

export const tradeInSearch: Resolvers = {
  Query: {
    searchKorvelLogisticsDevices(_, { input }: { input: SearchInput }, context) {
      requireInstall(context);
      const number = input.deviceIdentityNumber;
      // A blank number gets its code here, without a look at the table.
      const code = number.trim() ? errorCodeOf(number) : 'invalid_device_identity_number';
      if (code) throw refusal(code, 'The device can’t be looked up.');
      refuseIfAccepted(context, number);

      const matches = candidatesOf(input).filter((device) => fits(device, input));
      // Distinct values in catalogue order. A property that a device lacks turns into an empty
      // list, which flatMap drops.
      const valuesOf = (field: keyof CatalogueDevice) => [
        ...new Set(matches.flatMap((device) => device[field] ?? [])),
      ];
      const isWatch = input.itemGroup === 'Smart Watch';
      // Only the device list is cut to "top"; the facets cover all matches. Without "top" the
      // slice ends at undefined and keeps everything, while 0 gives an empty list.
      return {
        devices: matches.slice(0, input.top ?? undefined),
        facets: {
          carriers: valuesOf('carrier'),
          colors: valuesOf('color'),
          storageSizes: valuesOf('storageSize'),
          manufacturers: valuesOf('make'),
          marketingNames: valuesOf('model'),
          materials: isWatch ? valuesOf('material') : null,
          screenSizes: isWatch ? valuesOf('screenSize') : null,
        },
      };
    },
    deviceEstimatedTradeInValue(_, { input }: { input: DeviceInput }, context) {
      requireInstall(context);
      if (caseOf(input.deviceIdentityNumber) === 'estimateFails')
        throw refusal('error', 'No price is known.');
      const device = deviceOf(input);
      // Infinitely many faults land on the floor of one fifth, so a device worth 400 is estimated
      // between 80 and 400.
      return { optimistic: offerFor(device, 0), pessimistic: offerFor(device, Infinity) };
    },
  },
};
