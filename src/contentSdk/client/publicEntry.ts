export type { ContentItemFeedback, RequestingUser } from '../gateways/feedbackGateways';
export type { DeviceMatch, SearchFilter } from '../gateways/searchGateways';
export type { ContentItem, Device } from '../items/ContentItem';
export { DeviceType } from '../items/DeviceType';
export {
  ContentItemFeedbackCategory,
  ContentRequestCategory,
  KorvelHowToContentItemSubCategory,
  LinkedHowToContentItemSubCategory,
  LinkedLifestyleContentItemSubCategory,
  LinkedManualContentItemSubCategory,
  LinkedVideoContentItemSubCategory,
  Platform,
  Sentiment,
} from '../items/enumerations';
export type { ApiImpl } from './ApiImpl';
export { getInstance, reset } from './instance';
