import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { storePromise } from '../appStore';
import { getCarrierId } from '../carrier';
import type { Effect } from './appState';

/** The tab bar takes the form that the selected carrier wants, until it is reset. */
const handleTabSelection: Effect = async (_, { type }) => {
  if (type !== 'CARRIER_SELECTION_CHANGED_ACTION' && type !== 'REGISTRATION/INITIALIZE') return;
  const carrierId = await getCarrierId();
  const store = await storePromise;
  const tabBarType = whiteLabelConfiguration.carriers[carrierId]?.tabBarType;
  if (tabBarType && !store.getState().tabSelected.tabBarSet) {
    store.dispatch({ type: 'TAB_BAR_TYPE_ACTION', tabBarType });
  }
};

export const tabBarTypeEffects = [handleTabSelection];
