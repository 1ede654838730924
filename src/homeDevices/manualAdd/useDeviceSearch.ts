/*
 * Supplies the manual add screen with its search term and the state of its results. Setting a term
 * starts a new search record; an effect waits for a pause in typing, asks the catalogue and stores
 * the answer together with the record it belongs to. An answer counts only while its record is the
 * current one, and an empty term shows the carrier's devices without a request.
 */
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useMemo, useState } from 'react';
import { type SupportedHomeDevice, supportedHomeDevices } from '@/config/smartHomeDevices';
import { useAnalytics } from '@/services/analytics/analytics';
import { useCarrier } from '@/services/carrier';
import { deviceNameFormatter, type NamedDevice } from '@/services/devices/deviceNameFormatter';
import { askAfter } from '@/services/helpers/whenAnswered';
import type { DeviceRow } from '../add/useDeviceSelections';
import { SEARCH_FOR_DEVICES } from '../list/connectedDevices.graphql';
import { DeviceSearchPerformed } from '../list/homeDeviceEvents';

export type SearchState = { type: 'loading' | 'empty' | 'failed' } | { type: 'loaded'; devices: DeviceRow[] };

const TYPING_PAUSE = 500;
/**
 * One shared object, so that results keep their identity while one loading search follows another;
 * the view clears its ticks whenever that identity changes.
 */
const loading: SearchState = { type: 'loading' };

/**
 * A carrier without a list arrives here as undefined and is treated like one with an empty list.
 */
function formatHardcodedDevices(devices: readonly SupportedHomeDevice[] = []): SearchState {
  if (devices.length === 0) return { type: 'empty' };
  return {
    type: 'loaded',
    devices: devices.map((node) => ({ node, type: node.bestType, name: node.friendlyName })),
  };
}

/** The catalogue is more generous than what the user sees in the names. */
const rowsFor = (term: string, found: readonly NamedDevice[]): DeviceRow[] =>
  found
    .filter(({ bestModel, bestMake, friendlyName }) =>
      [bestModel, bestMake, friendlyName].some((name) => name?.toLowerCase().includes(term.toLowerCase())),
    )
    .map((node) => ({ node, type: node.bestType, name: deviceNameFormatter(node) }));

/** The carrier's supported devices while nothing is typed, else what the catalogue has for the term. */
export function useDeviceSearch() {
  const client = useApolloClient();
  const analytics = useAnalytics();
  const listName = useCarrier().supportedHomeDevices;
  const supported = useMemo(
    () => formatHardcodedDevices(listName && supportedHomeDevices[listName]),
    [listName],
  );
  // A new record for each try, also of the same term.
  const [search, setSearch] = useState({ term: '' });
  // Held with its search record, as the term alone couldn't tell a retry from the try before it.
  const [answer, setAnswer] = useState<{ search: object; results: SearchState }>();

  useEffect(() => {
    const { term } = search;
    if (term === '') return undefined;
    // Nothing is read from or written to the cache, so a retry really asks the server again.
    const options = { variables: { searchTerm: term }, fetchPolicy: 'no-cache' } as const;
    // What this returns becomes the effect's cleanup, so a newer term or leaving the screen calls
    // off the wait.
    return askAfter(
      TYPING_PAUSE,
      () => client.query({ query: SEARCH_FOR_DEVICES, ...options }),
      ({ data }) => {
        // A missing list counts as nothing found, not as a failure, and leads to the offer of
        // help.
        const devices = rowsFor(term, data?.connectedDevices ?? []);
        setAnswer({ search, results: { type: 'loaded', devices } });
        analytics.trackEvent(DeviceSearchPerformed(term, devices.length > 0));
      },
      () => setAnswer({ search, results: { type: 'failed' } }),
    );
  }, [search, client, analytics]);

  // Compared by identity: as soon as a new record is set, the old answer stops matching and the
  // state is loading, even before the effect has run.
  const found = answer?.search === search ? answer.results : loading;
  return {
    searchTerm: search.term,
    // Makes a new object even for an unchanged term, which is what lets the effect run again for a
    // retry.
    setSearchTerm: (term: string) => setSearch({ term }),
    results: search.term === '' ? supported : found,
  };
}
