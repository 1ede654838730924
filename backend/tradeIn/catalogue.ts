/**
 * Expands a small table of models into the flat device list that trade-in searches and offers
 * read, once, when the module loads. Each row yields one entry for every combination of its
 * options, and the places of the row and of the combination make up the entry's identifiers. The
 * order of the rows therefore carries meaning: moving one changes identifiers, and search takes a
 * group's first entry as its usual device.
 */
export interface CatalogueDevice {
  itemGroup: string;
  klpEquipmentId: string;
  make: string;
  model: string;
  friendlyModelName: string;
  modelIdentifier: string;
  modelNumber: string;
  color: string;
  carrier: string;
  storageSize?: string;
  screenSize?: string;
  material?: string;
  /** In dollars, for a device without a fault. */
  value: number;
}

type Options = Partial<Record<'storageSize' | 'screenSize' | 'material' | 'carrier', string[]>>;
type Variant = Partial<Record<keyof Options, string>> & { extras: number };

const carrier = ['Unlocked', 'Wi-Fi Only'];
/**
 * The order sets the price: a value at place 0 adds nothing, the one at place 1 adds 40 dollars.
 * Carriers are left out of that sum.
 */
const material = ['Aluminium', 'Stainless Steel'];

/** The first of each group is what an ordinary number stands for. */
const models: [itemGroup: string, make: string, model: string, value: number, Options][] = [
  ['Phone', 'Lumen', 'Lumen 5', 400, { storageSize: ['128GB', '256GB', '512GB'] }],
  ['Phone', 'Lumen', 'Lumen 4', 240, { storageSize: ['64GB', '128GB'] }],
  ['Phone', 'Aurel', 'Aria 12', 1020, { storageSize: ['256GB', '512GB'] }],
  ['Phone', 'Aurel', 'Aria Mini', 180, { storageSize: ['64GB'] }],
  ['Tablet', 'Lumen', 'Tab 11', 300, { storageSize: ['64GB', '256GB'], carrier }],
  ['Tablet', 'Lumen', 'Tab 8', 120, { storageSize: ['32GB', '64GB'], carrier: ['Wi-Fi Only'] }],
  ['Tablet', 'Aurel', 'Slate Pro', 460, { storageSize: ['128GB', '512GB'], carrier }],
  ['Smart Watch', 'Lumen', 'Watch 2', 160, { screenSize: ['41mm', '45mm'], carrier, material }],
  ['Smart Watch', 'Lumen', 'Watch 1', 60, { screenSize: ['40mm', '44mm'], material: ['Aluminium'] }],
  ['Smart Watch', 'Aurel', 'Pace', 100, { screenSize: ['42mm'], carrier, material: ['Titanium'] }],
];

/** Every combination of the options. More storage, a larger screen and a finer case are worth more. */
const variantsOf = (options: Options): Variant[] =>
  Object.entries(options).reduce<Variant[]>(
    (variants, [field, values]) =>
      variants.flatMap((variant) =>
        values.map((value, place) => ({
          ...variant,
          [field]: value,
          extras: variant.extras + (field === 'carrier' ? 0 : place),
        })),
      ),
    [{ extras: 0 }],
  );

/**
 * For the first row, worth 400, the second storage size has index 1 and extras 1, so it gets
 * equipment id 101, identifier L100-2 and value 440. The variant is spread after the default
 * carrier, so a row with carriers of its own overrides "Unlocked".
 */
export const catalogue: readonly CatalogueDevice[] = models.flatMap(
  ([itemGroup, make, model, value, options], place) =>
    variantsOf(options).map(({ extras, ...variant }, index) => {
      const modelNumber = `${make[0]}${100 + place}`;
      return {
        itemGroup,
        klpEquipmentId: `${place + 1}0${index}`,
        make,
        model,
        friendlyModelName: model.startsWith(make) ? model : `${make} ${model}`,
        modelIdentifier: `${modelNumber}-${index + 1}`,
        modelNumber,
        color: 'Graphite',
        carrier: 'Unlocked',
        ...variant,
        value: value + 40 * extras,
      };
    }),
);
