import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { DashboardStack } from '@/dashboard/DashboardStack';
import { tabsFor } from './tabSets';

/** The first tab of a carrier with a dashboard, and the dashboard in it. */
export async function preloadDashboard(): Promise<void> {
  const [tab] = tabsFor(whiteLabelConfiguration.tabs, 'dashboard');
  const screen = DashboardStack.find(({ name }) => name === 'DashboardScreen');
  await Promise.all([tab?.component.preload?.(), screen?.component.preload?.()]);
}
