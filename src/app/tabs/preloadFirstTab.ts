import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { preloadTab, tabsFor } from './tabSets';

/** The tab that a carrier's users see first. */
export async function preloadFirstTab(tabBarType: string | undefined): Promise<void> {
  const [first] = tabsFor(whiteLabelConfiguration.tabs, tabBarType);
  if (first) await preloadTab(first);
}
