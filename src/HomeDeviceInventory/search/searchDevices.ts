/*
 * Queries the catalogue over HTTP and turns its rows into search results. `searchDevices` builds
 * the address and sends it with the key, and `merge` folds rows with the same description into one
 * device.
 */
import { fetchData, send } from '../api/send';
import { CatalogSource, type DeviceSearchResult } from '../records';

interface Row {
  Description?: string;
  MarketingName?: string;
  Manufacturer?: string;
  ModelIdentifier?: string;
  Attributes?: { DeviceTypeCode?: string } | null;
}

/** Rows with one description are variants of one device, for which no single model identifier stands. */
function merge(rows: Row[]): DeviceSearchResult[] {
  // A Map keeps the order of first insertion, so merged devices stay where their first row stood.
  // Rows without a description share the undefined key and merge as well.
  const found = new Map<string | undefined, DeviceSearchResult>();
  for (const { Description, MarketingName, Manufacturer, ModelIdentifier, Attributes } of rows) {
    const earlier = found.get(Description);
    // Of two rows with one description, the brand and type code come from the first and the model
    // from the last.
    found.set(
      Description,
      earlier
        ? { ...earlier, model: MarketingName, modelIdentifier: undefined }
        : {
            brand: Manufacturer,
            model: MarketingName,
            displayName: Description,
            deviceTypeCode: Attributes?.DeviceTypeCode,
            modelIdentifier: ModelIdentifier,
            catalogSource: CatalogSource.Ess,
            description: Description,
          },
    );
  }
  return [...found.values()];
}

/** Asks the catalogue service. */
export async function searchDevices(
  term: string,
  catalogUrl: string,
  catalogApiKey: string,
): Promise<DeviceSearchResult[]> {
  // The `*` stays outside the encoding to work as a wildcard: "& Song+" becomes `%26%20Song%2B*`.
  // The limit of 10 counts rows before merging, so fewer devices may come back.
  const query = `search=${encodeURIComponent(term)}*&searchFields=MfgModel,Attributes/ModelNumber&$top=10&$count=false`;
  const answer = await send(`${catalogUrl}${catalogUrl.includes('?') ? '&' : '?'}${query}`, {
    headers: { 'Ocp-Apim-Subscription-Key': catalogApiKey },
  });
  return merge((fetchData(answer) as { value: Row[] }).value);
}
