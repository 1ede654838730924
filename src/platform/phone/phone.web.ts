import type { PushMessage } from '../pushMessaging';
import { driver } from './driver';

interface Restart {
  os?: 'android' | 'ios';
  tenant?: string;
  locale?: string;
  /** Wipes the phone. */
  fresh?: boolean;
  /** The link that starts the app. */
  link?: string;
  /** The push message whose notice starts the app. */
  notice?: PushMessage;
}

const core = Object.assign(driver, {
  restart({ notice, ...changes }: Restart = {}): void {
    if (notice) window.sessionStorage.setItem('phone/launchNotice', JSON.stringify(notice));
    const address = new URL('/', window.location.href);
    for (const [name, value] of Object.entries(changes))
      if (value) address.searchParams.set(name, String(value));
    window.location.assign(address);
  },
});

type Controls = Record<string, (...input: unknown[]) => unknown>;

/** Stands for `phone.<facility>` until a control is used: the stand-ins load only then, so it answers with a promise. */
const controlsToCome = (facility: string): Controls =>
  new Proxy(
    {},
    {
      get: (_none, control) =>
        isProbe(control)
          ? undefined
          : async (...input: unknown[]) => {
              const facilities = { ...(await import('./facilities')) };
              Object.assign(core, facilities);
              const use = (facilities as unknown as Record<string, Controls>)[facility]?.[String(control)];
              if (!use) throw new Error(`There is no phone.${facility}.${String(control)}`);
              return use(...input);
            },
    },
  );

/** What `await` and the console ask of any object. */
const isProbe = (name: string | symbol) => typeof name === 'symbol' || name === 'then' || name === 'toJSON';

/** The phone that this browser plays, as `window.phone`. */
export const phone = new Proxy(core, {
  get: (_core, name) =>
    name in core || isProbe(name) ? Reflect.get(core, name) : controlsToCome(String(name)),
});
