/*
 * Shows the phone's settings as a sheet of switches. Each switch writes straight to the shared
 * grants or facts, so there is nothing to save and the way back only closes the sheet. The values
 * are read once, when the sheet is drawn.
 */
import { grants, setStatus } from '../../permissions/simulatedGrants';
import { Whitelabel } from '../../whitelabel';
import { facts } from '../facts';
import type { Shown } from '../screen';
import { element } from './element';
import { openSheet } from './sheet';

/**
 * Turns 'android.permission.READ_SMS' into 'Read SMS': the last part, in lower case with spaces,
 * then SMS or MMS and the first letter in capitals.
 */
const readable = (permission: string) => {
  const words = (permission.split('.').at(-1) ?? '').toLowerCase().replaceAll('_', ' ');
  const written = words.replace(/\b[sm]ms\b/, (name) => name.toUpperCase());
  return written.charAt(0).toUpperCase() + written.slice(1);
};

const toggle = (name: string, checked: boolean, onSwitched: (isOn: boolean) => void) =>
  element(
    'label',
    {},
    name,
    element('input', {
      type: 'checkbox',
      checked,
      onchange: ({ target }) => onSwitched((target as HTMLInputElement).checked),
    }),
  );

/**
 * Decimal gigabytes, rounded: 46e9 bytes are '46 GB'.
 */
const gigabytes = (bytes: number) => `${Math.round(bytes / 1e9)} GB`;

/** One page for all of the phone's settings: the permissions that the app has asked for, its network and its storage. */
export function draw({ close }: Shown<'settings'>): () => void {
  // Notifications have a row even before the app has asked; a stored status overrides the
  // 'denied'.
  const permissions = Object.entries({ notifications: 'denied', ...grants.get().status });
  const row = ([permission, status]: [string, string]) =>
    toggle(readable(permission), status === 'granted', (isOn) =>
      setStatus(permission, isOn ? 'granted' : 'blocked'),
    );
  const { network, storage } = facts.get();
  // Switching Wi-Fi off falls back to 'cellular', not to 'none'.
  const phone = [
    toggle('Wi-Fi', network === 'wifi', (isOn) => facts.change({ network: isOn ? 'wifi' : 'cellular' })),
    element(
      'p',
      {},
      'Storage',
      element('span', {}, `${gigabytes(storage.freeBytes)} of ${gigabytes(storage.totalBytes)} free`),
    ),
  ];
  const back = () => close(undefined);
  return openSheet({
    label: 'Settings',
    about: [element('h2', {}, `Settings of ${Whitelabel.longName}`), element('p', {}, 'Permissions')],
    groups: [
      permissions.map(row),
      phone,
      [element('button', { className: 'main', onclick: back }, `Back to ${Whitelabel.longName}`)],
    ],
    onBack: back,
  });
}
