import type { UnknownAction } from '@reduxjs/toolkit';

export interface RegistrationModalState {
  modal: boolean;
}

const initialState: RegistrationModalState = { modal: false };

const ModalActionTypes = {
  ShowModal: 'REGISTRATION_MODAL/SHOW',
  HideModal: 'REGISTRATION_MODAL/HIDE',
} as const;

/** @offered Nothing opens it at present. */
export const showModal = () => ({ type: ModalActionTypes.ShowModal });
export const hideModal = () => ({ type: ModalActionTypes.HideModal });

export function modalReducer(
  state: RegistrationModalState = initialState,
  action: UnknownAction,
): RegistrationModalState {
  if (action.type === ModalActionTypes.ShowModal) return { modal: true };
  if (action.type === ModalActionTypes.HideModal && state.modal) return { modal: false };
  return state;
}
