/*
 * Holds the translated labels for the sub-categories of content items. There is one table per kind
 * of item, with articles, videos and linked guides sharing the same topics. Code that knows the
 * kind can read a table directly, while labelForSubCategory answers for any linked item from a
 * merged map and falls back to "Other". The labels are translated once, on import.
 */
import type { QuenbyContent } from '@/contentSdk/QuenbyContent';
import { localize } from '@/localization/localize';

/** A label for each key that the client knows, in the client's order. Items carry their key as any text. */
type Labels<Key extends string> = Readonly<Record<Key, string> & Record<string, string | undefined>>;

/**
 * The type demands a label for each key of the client's enum, so a key added there fails the type
 * check until it gets one. Reading by any other text may give undefined.
 */
export const KorvelHowToContentItemSubCategoryText: Labels<QuenbyContent.KorvelHowToContentItemSubCategory> =
  {
    ACCOUNT_MANAGEMENT: localize('LABEL')('Account Management'),
    ALERTS_AND_NOTIFICATIONS: localize('LABEL')('Alerts & Notifications'),
    AUDIO: localize('LABEL')('Audio'),
    AUTOMATION: localize('LABEL')('Automation'),
    COMMUNICATIONS: localize('LABEL')('Communications'),
    CONNECTED_SERVICES: localize('LABEL')('Connected Services'),
    CONNECTIVITY: localize('LABEL')('Connectivity'),
    DATA_MANAGEMENT: localize('LABEL')('Data Management'),
    DISPLAY_AND_VISUALS: localize('LABEL')('Display & Visuals'),
    GETTING_STARTED: localize('LABEL')('Getting Started'),
    SETTINGS: localize('LABEL')('Settings'),
    VOICE_ASSISTANT: localize('LABEL')('Voice Assistant'),
    UNKNOWN: localize('LABEL')('Other'),
  };

/**
 * Has no type of its own; the check comes where it is assigned to the three Labels constants
 * below. It must cover the keys of all three, while a key that only one of them knows does no harm
 * to the others.
 */
const linkedTopics = {
  BUSINESS: localize('LABEL')('Business'),
  CYBER_SECURITY: localize('LABEL')('Cyber Security'),
  EDUCATION: localize('LABEL')('Education'),
  ENVIRONMENTAL: localize('LABEL')('Environmental'),
  FAMILY: localize('LABEL')('Family'),
  FAQ: localize('LABEL')('FAQ'),
  FASHION: localize('LABEL')('Fashion'),
  FINANCE: localize('LABEL')('Finance'),
  FITNESS: localize('LABEL')('Fitness'),
  GAMING: localize('LABEL')('Gaming'),
  GARDENING: localize('LABEL')('Gardening'),
  HOME_DECOR: localize('LABEL')('Home Decor'),
  HOW_TO: localize('LABEL')('How-To'),
  MAINTENANCE: localize('LABEL')('Maintenance'),
  MOVIES: localize('LABEL')('Movies'),
  MUSIC: localize('LABEL')('Music'),
  PETS: localize('LABEL')('Pets'),
  PHOTOGRAPHY: localize('LABEL')('Photography'),
  REVIEW: localize('LABEL')('Review'),
  ROUTINES: localize('LABEL')('Routines'),
  SETTINGS: localize('LABEL')('Settings'),
  SETUP: localize('LABEL')('Setup'),
  SKILLS: localize('LABEL')('Skills'),
  SOCIAL_MEDIA: localize('LABEL')('Social Media'),
  SPORTS: localize('LABEL')('Sports'),
  TECHNOLOGY: localize('LABEL')('Technology'),
  TRAVEL: localize('LABEL')('Travel'),
  TROUBLESHOOTING: localize('LABEL')('Troubleshooting'),
  VIDEO_PRODUCTION: localize('LABEL')('Video Production'),
  VOICE_ASSISTANT: localize('LABEL')('Voice Assistant'),
  UNKNOWN: localize('LABEL')('Other'),
};

/**
 * The key and the wording differ on purpose of display: USER_GUIDE reads "User Manual". Look items
 * up by key, never by label.
 */
export const LinkedManualContentItemSubCategory: Labels<QuenbyContent.LinkedManualContentItemSubCategory> = {
  ENERGY_GUIDE: localize('LABEL')('Energy Guide'),
  QUICK_START_GUIDE: localize('LABEL')('Quick Start Guide'),
  USER_GUIDE: localize('LABEL')('User Manual'),
  UNKNOWN: localize('LABEL')('Other'),
};

/**
 * The same object under a second name, so a change to either shows in both.
 */
export const KorvelHowToContentItemSubCategory = KorvelHowToContentItemSubCategoryText;
/** @offered The screens ask `labelForSubCategory`. */
export const LinkedLifestyleContentItemSubCategory: Labels<QuenbyContent.LinkedLifestyleContentItemSubCategory> =
  linkedTopics;
/** @offered The screens ask `labelForSubCategory`. */
export const LinkedVideoContentItemSubCategory: Labels<QuenbyContent.LinkedVideoContentItemSubCategory> =
  linkedTopics;
/** @offered The screens ask `labelForSubCategory`. */
export const LinkedHowToContentItemSubCategory: Labels<QuenbyContent.LinkedHowToContentItemSubCategory> =
  linkedTopics;

/**
 * On a shared key the later spread wins. The only one is UNKNOWN, which reads "Other" in both, so
 * the order has no effect today; a new shared key with different texts would show the topic's.
 * USER_GUIDE gives "User Manual", and a missing sub-category gives "Other". The Korvel labels are
 * not merged in: AUDIO would give "Other" here, while SETTINGS works because it is also a linked
 * topic. Being a Map, it ignores inherited names such as "constructor".
 */
const anyLinkedLabel = new Map(Object.entries({ ...LinkedManualContentItemSubCategory, ...linkedTopics }));

/** The label of any linked item's sub-category. */
export const labelForSubCategory = (subCategory: string | undefined): string =>
  anyLinkedLabel.get(subCategory ?? '') ?? linkedTopics.UNKNOWN;
