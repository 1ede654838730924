/*
 * Stands in for the REST server with sample data. The adapter replaces the client's `send` with a
 * lookup in a table of method and address ending, and the matching function returns a status and a
 * body. Added devices stay in a module-level array, so the list and the summary reflect them until
 * the module is loaded anew.
 */
import type { RestClient, RestRequest } from './GetEndpointResponse';
import { sampleCategories } from './sampleCategories';

type Sample = [status: number, body: unknown];

const valueOfDevice = 200;
const devices: object[] = [];

const yesOrNo = (flag: boolean) => (flag ? 'Y' : 'N');

const getCategories = (): Sample => [
  200,
  sampleCategories.map((sample) => ({
    categoryId: String(sample.id),
    name: sample.name,
    defaults: yesOrNo(sample.default),
    imageReference: sample.svg,
    hasAccidentalDamage: yesOrNo(sample.accidentalDamage),
    hasMechanicalDamage: yesOrNo(sample.mechanicalDamage),
    singleValue: sample.singleValue,
  })),
];

/**
 * Each device counts for the same amount: three of them are worth 600.
 */
const getDeviceSummary = (): Sample => [
  200,
  { deviceCount: devices.length, deviceValue: devices.length * valueOfDevice },
];

const getLatestDevices = (): Sample => [200, [...devices]];

function addDevice({ body = '{}' }: RestRequest): Sample {
  const device = JSON.parse(body);
  // The id is the length before the push, so the first device gets `0`.
  devices.push({ ...device, deviceId: String(devices.length) });
  return [200, device];
}

const editDevice = ({ body = '{}' }: RestRequest): Sample => [200, JSON.parse(body).device];

const routes: [method: string, ending: string, answer: (request: RestRequest) => Sample][] = [
  ['GET', 'categories', getCategories],
  ['GET', 'deviceSummary', getDeviceSummary],
  ['GET', 'devices', getLatestDevices],
  ['POST', 'devices', addDevice],
  ['PATCH', 'devices', editDevice],
];

/** For development: from now on the client answers from samples, and asks no server. */
export function initializeMockAdapter(client: RestClient): void {
  client.send = async (request) => {
    const route = routes.find(
      ([method, ending]) => method === request.method && request.address.endsWith(ending),
    );
    // A query string after the ending prevents a match, which gives 404 and null.
    const [status, body] = route?.[2](request) ?? [404, null];
    return { status, body };
  };
}
