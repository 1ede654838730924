/** The screens of one flow come in one piece: the user goes through them one after another. */

export { EconsentAuthorisation } from './paperless/EconsentAuthorisation';
export { ElectronicConsentOptInScreen } from './paperless/ElectronicConsentOptInScreen';
export { ElectronicConsentScreen } from './paperless/ElectronicConsentScreen';
