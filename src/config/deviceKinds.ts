/** The kinds of mobile device. Their values are also their names on the screen. */
export const DeviceType = { Phone: 'Smartphone', Tablet: 'Tablet or iPad', Watch: 'Smartwatch' } as const;
export type DeviceType = (typeof DeviceType)[keyof typeof DeviceType];

/** The inventory's codes for them. */
export const deviceKindByCode: Readonly<Record<string, DeviceType | undefined>> = {
  SMPH: DeviceType.Phone,
  TABL: DeviceType.Tablet,
  SMAR: DeviceType.Watch,
};

/** Where a traded-in device is handed in, as the server names it. */
export const DropOffStores = { RuvaloStore: 'POST_OFFICE', BrelvinStore: 'IN_STORE' } as const;
export type DropOffStores = (typeof DropOffStores)[keyof typeof DropOffStores];
