/*
 * Builds the panel beside the phone: tenants grouped by kind, system, language, a button for a new
 * phone, and the tour of the chosen tenant. Controls don't change the panel's state themselves but
 * report to the caller through onChange and onNewPhone. The caller answers with show, which sets
 * the controls and the tour to match, so show has to run once before the panel is right.
 */
import { appOfTenant } from '../../whitelabel/tenantApps';
import type { TenantKey } from '../../whitelabel/tenantIdentities';
import { element } from '../drawn/element';
import { tenantIcons } from './tenantIcons';
import { kinds, tours } from './tours';
import { makeTourView } from './tourView';

/**
 * The fields double as the names of the radio groups and as the parameters of the address that the
 * phone is started with, so renaming one affects all three.
 */
export interface SetUp {
  tenant: string;
  os: string;
  locale: string;
}

/**
 * onChange gets only the field that was touched; the caller merges it into the rest.
 */
interface PanelActions {
  onChange(changes: Partial<SetUp>): void;
  onNewPhone(): void;
}

const systems = { android: 'Android', ios: 'iOS' };

const languages = {
  'en-US': 'English',
  'de-DE': 'Deutsch',
  'es-MX': 'Español',
  'es-ES': 'Español (España)',
  'fr-FR': 'Français',
  'it-IT': 'Italiano',
  'pt-BR': 'Português',
  'ja-JP': '日本語',
  'zh-CN': '中文',
};

const group = (title: string, className: string, choices: Node[]) =>
  element('fieldset', {}, element('legend', {}, title), element('div', { className }, ...choices));

/** What a newcomer needs beside the phone: its set-up, and what to do with it. */
export function makePanel({ onChange, onNewPhone }: PanelActions) {
  // The name groups the radios and is also the key of the change: a click on iOS reports { os:
  // 'ios' }.
  const choice = (name: keyof SetUp, value: string, ...look: (Node | string)[]) =>
    element(
      'label',
      {},
      element('input', { type: 'radio', name, value, onchange: () => onChange({ [name]: value }) }),
      ...look,
    );

  // Sorted by the name that is shown, not by the tenant's key, since the key can look quite
  // different.
  const tenants = tenantIcons
    .map(({ tenant, src }) => ({ tenant, src, name: appOfTenant(tenant).longName }))
    .sort((one, other) => one.name.localeCompare(other.name));
  // The groups come in the order of kinds. A tenant appears only under the kind of its tour, so an
  // icon without a tour gets no choice here.
  const tenantsByKind = Object.entries(kinds).flatMap(([kind, title]) => [
    element('p', {}, title),
    ...tenants
      .filter(({ tenant }) => tours[tenant as TenantKey]?.kind === kind)
      .map(({ tenant, src, name }) => choice('tenant', tenant, element('img', { src, alt: '' }), name)),
  ]);
  const tour = makeTourView();
  const language = element(
    'select',
    { onchange: () => onChange({ locale: language.value }) },
    ...Object.entries(languages).map(([tag, name]) => new Option(name, tag)),
  );

  const panel = element(
    'aside',
    { ariaLabel: 'Set up the phone' },
    element(
      'header',
      {},
      element('h1', {}, 'Device Care'),
      element('p', {}, 'The app on a simulated phone. Nothing leaves this machine.'),
    ),
    group('Tenant', 'tenants', tenantsByKind),
    element(
      'div',
      { className: 'settings' },
      group(
        'System',
        'systems',
        Object.entries(systems).map(([os, name]) => choice('os', os, name)),
      ),
      element('label', {}, element('span', {}, 'Language'), language),
      element('button', { title: 'Wipes what this app has stored', onclick: onNewPhone }, 'New phone'),
    ),
    tour.element,
  );

  function show({ tenant, os, locale }: SetUp): void {
    tour.show(tenant);
    // One pass serves both radio groups: with tenant 'home' and os 'ios', just those two are
    // checked. This needs tenant keys that differ from the system names. Setting checked from a
    // script fires no change event, so show doesn't call onChange.
    for (const input of panel.querySelectorAll('input')) input.checked = [tenant, os].includes(input.value);
    // The locale may come from the browser or the address, say 'en-GB'. It then gets an option
    // under its own tag, because a select given a value it lacks would show nothing. The option
    // stays, so it is added once.
    if (![...language.options].some(({ value }) => value === locale))
      language.add(new Option(locale, locale));
    language.value = locale;
  }

  return { element: panel, show };
}
