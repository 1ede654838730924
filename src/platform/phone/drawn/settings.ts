import { grants, setStatus } from '../../permissions/simulatedGrants';
import { Whitelabel } from '../../whitelabel';
import type { Shown } from '../screen';
import { element } from './element';
import { openSheet } from './sheet';

const readable = (permission: string) => {
  const words = (permission.split('.').at(-1) ?? '').toLowerCase().replaceAll('_', ' ');
  const written = words.replace(/\b[sm]ms\b/, (name) => name.toUpperCase());
  return written.charAt(0).toUpperCase() + written.slice(1);
};

/** The app's page in the phone's settings: the permissions that it has asked for. */
export function draw({ close }: Shown<'settings'>): () => void {
  const permissions = Object.entries({ notifications: 'denied', ...grants.get().status });
  const row = ([permission, status]: [string, string]) =>
    element(
      'label',
      {},
      readable(permission),
      element('input', {
        type: 'checkbox',
        checked: status === 'granted',
        onchange: ({ target }) =>
          setStatus(permission, (target as HTMLInputElement).checked ? 'granted' : 'blocked'),
      }),
    );
  const back = () => close(undefined);
  return openSheet({
    label: 'Settings',
    about: [element('h2', {}, `Settings of ${Whitelabel.longName}`), element('p', {}, 'Permissions')],
    groups: [
      permissions.map(row),
      [element('button', { className: 'main', onclick: back }, `Back to ${Whitelabel.longName}`)],
    ],
    onBack: back,
  });
}
