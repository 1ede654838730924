/*
 * Imitates the remote configuration service with two stores: what was published, which is
 * remembered, and what the app holds until a restart. Published values have no effect on the app
 * until it fetches them.
 */
import { facts } from '../phone/facts';
import { remember } from '../phone/remember';
import { untilRestart } from '../phone/reset';
import { standIn } from '../phone/standIn';
import type { RemoteConfig } from '.';

type Values = Record<string, number>;

const service = remember('remote config', () => ({ published: {} as Values }));
const empty = () => ({ defaults: {} as Values, active: {} as Values });
const held = untilRestart(empty);

export const remoteConfig: RemoteConfig = standIn(
  'remoteConfig',
  {
    reset: () => void Object.assign(held, empty()),
    setConfigSettings: () => undefined,
    // Replaces the earlier defaults as a whole and leaves the fetched values in force.
    setDefaults: (defaults: Values) => void Object.assign(held, { defaults }),
    fetchAndActivate() {
      if (facts.get().network === 'none') throw new Error('The remote configuration can’t be reached');
      const { published } = service.get();
      // Compared as text, so the same values with their keys in another order count as fresh.
      const isFresh = JSON.stringify(published) !== JSON.stringify(held.active);
      held.active = published;
      return isFresh;
    },
    getNumber: (key: string) => held.active[key] ?? held.defaults[key] ?? 0,
  },
  30,
);

export const controls = {
  /** `phone.remoteConfig.publish({ companion_app_description_config_key: 1 })` */
  publish: (published: Values) => service.change({ published }),
};
