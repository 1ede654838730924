/*
 * Holds the rules by which one choice narrows the next, as pure functions that return a new
 * cascade. A cascade starts from the lists found for the number; a pick is then applied, and the
 * lists after it are replaced once a new search has answered. Rank decides what counts as earlier
 * or later, and the same order decides which fields are shown.
 */
import type { DeviceType } from '@/config/deviceKinds';
import type { SelectedFacets } from '@/config/routes/tradeIn';
import { noFacets } from '../../logistics/logisticsSearch';
import { type FacetLists, type Field, fieldsOf, listOf } from '../catalogue/facets';

/** The pickers, of which each narrows those after it. */
export interface Cascade {
  deviceType: DeviceType;
  /** What the number alone told. A list that shrinks to one value later must still be picked from. */
  identified: SelectedFacets;
  chosen: SelectedFacets;
  options: Record<Field, readonly string[]>;
}

// No kind of device is asked for both sizes.
const rank: Record<Field, number> = {
  brand: 0,
  model: 1,
  storageSize: 2,
  screenSize: 2,
  connectivity: 3,
  material: 4,
};

/**
 * Builds a record with an entry for every ranked field, so lookups need no check for a missing
 * key.
 */
const byField = <Value>(read: (field: Field) => Value) =>
  Object.fromEntries((Object.keys(rank) as Field[]).map((field) => [field, read(field)])) as Record<
    Field,
    Value
  >;

export function startCascade(deviceType: DeviceType, facets?: FacetLists): Cascade {
  const options = byField((field) => facets?.[listOf[field]] ?? []);
  // A list of exactly one value settles the field: ['Lumen'] gives 'Lumen', while an empty list or
  // one of two values gives null.
  const identified = byField((field) => (options[field].length === 1 && options[field][0]) || null);
  return { deviceType, identified, chosen: noFacets, options };
}

export const knownValues = ({ identified, chosen }: Cascade): SelectedFacets =>
  byField((field) => identified[field] ?? chosen[field]);

/** Forgets all later choices. */
export const withPick = (cascade: Cascade, picked: Field, value: string): Cascade => ({
  ...cascade,
  chosen: {
    ...byField((field) => (rank[field] < rank[picked] ? cascade.chosen[field] : null)),
    [picked]: value,
  },
});

/**
 * The picked field and those before it keep their lists, so earlier answers can still be changed.
 * A later list absent from the answer becomes empty.
 */
export const withListsAfter = (cascade: Cascade, picked: Field, facets: FacetLists): Cascade => ({
  ...cascade,
  options: byField((field) =>
    rank[field] > rank[picked] ? (facets[listOf[field]] ?? []) : cascade.options[field],
  ),
});

/**
 * An empty list counts as known, since there is nothing to ask; otherwise such a field would block
 * the Continue button.
 */
export function allApplicableFieldsKnown(cascade: Cascade, fields = fieldsOf[cascade.deviceType]): boolean {
  const known = knownValues(cascade);
  return fields.every((field) => known[field] !== null || cascade.options[field].length === 0);
}

const allPreviousFieldsKnown = (cascade: Cascade, field: Field) =>
  allApplicableFieldsKnown(
    cascade,
    fieldsOf[cascade.deviceType].filter((other) => rank[other] < rank[field]),
  );

/**
 * With the brand known and the model open, brand and model are shown and storage waits, even if
 * its list is filled.
 */
export const shownFields = (cascade: Cascade): Field[] =>
  fieldsOf[cascade.deviceType].filter(
    (field) => cascade.options[field].length > 0 && allPreviousFieldsKnown(cascade, field),
  );
