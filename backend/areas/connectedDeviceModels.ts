/*
 * Holds the device models that the search for connected devices knows, each under its make and
 * model as one name. The map is built once, from the inventory's products and two test products.
 */
import { products } from '../inventory/products.ts';

export interface Model {
  bestType?: string | null;
  bestMake?: string | null;
  bestModel?: string | null;
  vendor?: string | null;
}

/** By the inventory's codes: all searches know the same products. The others aren't on the network. */
const typeByCode: Record<string, string> = {
  DRYE: 'SMART_DRYER',
  HEAD: 'HEADPHONES',
  HOSE: 'SURVEILLANCE_CAMERA',
  LAPT: 'LAPTOP',
  REFR: 'SMART_REFRIGERATOR',
  ROUT: 'ROUTER',
  SMAR: 'WATCH',
  SMPH: 'MOBILE',
  SMPL: 'STREAMING_DONGLE',
  SMSP: 'VOICE_CONTROL',
  SMTH: 'THERMOSTAT',
  SMTV: 'TV',
  SOUN: 'SOUND_SYSTEM',
  TABL: 'TABLET',
  WASH: 'SMART_WASHER',
};

/**
 * `addConnectedDevices` compares `bestModel` with this text and refuses the whole request if it is
 * there.
 */
export const refusedModel = 'Test Refused';

const testProducts = [refusedModel, 'Test Outage'].map((model) => ({ make: 'Meshway', model, code: 'ROUT' }));

export const models = new Map<string, Model>(
  [...products, ...testProducts].flatMap(({ make, model, code = '' }) => {
    // A product without a listed code finds no type and yields an empty list, which `flatMap`
    // drops.
    const bestType = typeByCode[code];
    return bestType
      ? [[`${make} ${model}`, { bestType, bestMake: make, bestModel: model, vendor: make }]]
      : [];
  }),
);
