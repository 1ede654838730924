import { identity } from '../phone/identity.web';

export const tags = identity.locale ? [identity.locale] : [...window.navigator.languages];
