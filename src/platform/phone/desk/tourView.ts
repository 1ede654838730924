/*
 * Shows the tour of one tenant: the values for its first run, then what to look at. The section is
 * made once and show refills it, so the caller can place it before a tenant is known.
 */
import { appOfTenant } from '../../whitelabel/tenantApps';
import type { TenantKey } from '../../whitelabel/tenantIdentities';
import { element } from '../drawn/element';
import { makeCopying } from './copying';
import { tours } from './tours';

/** What to type and to press in the chosen tenant's app. */
export function makeTourView() {
  const { status, button } = makeCopying();
  const view = element('section', {});

  function show(tenant: string): void {
    // The tenant is any string, for it can come from the address; the cast doesn't make it a key.
    // An unknown one empties the section.
    const tour = tours[tenant as TenantKey];
    if (!tour) {
      view.replaceChildren();
      return;
    }
    // The old content goes, but the status line and its buttons' maker outlive each call: the same
    // element is put in again at the end.
    view.replaceChildren(
      element('h2', {}, `To get into ${appOfTenant(tenant).longName} `, element('code', {}, tenant)),
      element(
        'div',
        { className: 'values' },
        ...Object.entries(tour.entry).map(([name, value]) => button(value, name)),
      ),
      element('h2', {}, 'To look at'),
      element(
        'dl',
        {},
        ...tour.features.flatMap(({ name, press, value }) => [
          element('dt', {}, name),
          element('dd', {}, press, ...(value ? [' ', button(value)] : [])),
        ]),
      ),
      status,
    );
  }

  return { element: view, show };
}
