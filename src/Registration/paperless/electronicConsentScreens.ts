/** The screens of one flow come in one piece: the user goes through them one after another. */

export { EconsentAuthorisation } from './EconsentAuthorisation';
export { ElectronicConsentOptInScreen } from './ElectronicConsentOptInScreen';
export { ElectronicConsentScreen } from './ElectronicConsentScreen';
