import type { UnknownAction } from '@reduxjs/toolkit';

export interface TabSelectedState {
  initialIndex: unknown;
  tabBarType: string;
  tabBarSet: boolean;
  isResetIndex: unknown;
}

export const initialState: TabSelectedState = {
  initialIndex: false,
  tabBarType: 'default',
  tabBarSet: false,
  isResetIndex: false,
};

export function tabSelectedReducer(
  state: TabSelectedState = initialState,
  action: UnknownAction,
): TabSelectedState {
  switch (action.type) {
    case 'SELECTED_INITIAL_INDEX_ACTION':
      return { ...state, initialIndex: action.initialIndex || false };
    case 'TAB_BAR_TYPE_ACTION':
      return {
        ...state,
        tabBarType: String(action.tabBarType || 'default'),
        tabBarSet: Boolean(action.tabBarType),
      };
    case 'RESET_TAB_TYPE_ACTION':
      return initialState;
    case 'RESET_NAVIGATOR_ACTION':
      return { ...state, isResetIndex: action.isResetIndex || false };
    default:
      return state;
  }
}
