/**
 * The pictures that the tenants' records name. Each is a vector component in `src/ui/illustrations/` that takes its
 * colours from the tenant's theme.
 */
export type IllustrationName =
  // Pages of the welcome carousel, about 280 × 220 on the navigation bar's colour. iPhones and Android phones have
  // sets of their own: the phones in the pictures look like the user's.
  | 'carouselDevicesAndroid' // a phone among a tablet, a watch and a laptop, all in good order
  | 'carouselDevicesIos'
  | 'carouselLiveHelpAndroid' // an analyst with a headset in a speech bubble that comes out of a phone
  | 'carouselLiveHelpIos'
  | 'carouselContentAndroid' // a phone that shows an article and a video, with a light bulb
  | 'carouselContentIos'
  | 'carouselToolsAndroid' // a phone with four tool tiles: shield, cloud, speed dial, map pin
  | 'carouselToolsIos'
  | 'carouselUpgradeAndroid' // an old phone handing over to a shining new one
  | 'carouselUpgradeIos'
  | 'carouselReviewAndroid' // a phone with a speech bubble of five stars
  | 'carouselReviewIos'

  // The screen that asks for push notifications (iPhones), about 260 × 220 on the navigation bar's colour. That is
  // often the primary colour, too: the shapes need a light ground or outline of their own.
  | 'pushPermissionHome' // a house with connected devices, over it a notification with a headset
  | 'pushPermissionMobile' // a phone whose screen shows a notification with a bell
  | 'pushPermissionUpgrade' // a phone whose notification shows an arrow up and a tick

  // Onboarding, on a light ground:
  | 'deviceLock' // 154 × 91: a padlock on a cloud
  | 'householdInvite' // about 100 × 60: an open letter with a house on it, for a white card
  | 'techSupportCall' // 217 wide, about 150 high: an analyst with a headset who is on the phone with a user
  | 'vistrelBanner' // as wide as the phone, 2.766 times as wide as high: a shop assistant who tests a customer's phone

  // The tool "Secure Backup": a cloud with an arrow up, drawn at 44 × 44 and 50 × 50 in one colour.
  | 'secureBackup'

  // The advertisement for shortcuts, 300 × 215: the app's icon on a home screen, held down, with a menu of two
  // entries, "Wi-Fi Security" and "Speed Check" (as pictures, without words).
  | 'shortcutsAdAndroid'
  | 'shortcutsAdIos'

  // Logos of carriers, at most 130 × 80 on a white card. Each is the carrier's name as a word mark with a small sign.
  // Carriers of the home edition:
  | 'logoRepairPartner' // "Quenby Home" in a coloured tile with a house and a spanner
  | 'logoQuenby' // "Quenby", the maker's own mark
  | 'logoSelvane' // "Selvane", protection for motor homes
  | 'logoWendrixEmbedded' // "Wendrix Embedded YVK", home internet
  | 'logoTrelmoor' // "KX Trelmoor"
  | 'logoKovrith' // "Kovrith"
  | 'logoGorvant' // "Gorvant"
  | 'logoPlimsa' // "Plimsa"
  | 'logoVqj' // "VQJ Energy", a utility
  | 'logoBranthe' // "Branthe"
  | 'logoWendrix' // "Wendrix", a mobile carrier's programme
  // Carriers of the retailer Tolvend:
  | 'logoSkelvoAustralia' // "skelvo+" with the word Australia
  | 'logoSkelvoNewZealand' // "skelvo+" with the words New Zealand
  // Carriers of the mobile edition:
  | 'logoUlmoraMobile' // "Ulmora Mobile"
  | 'logoArvolt' // "Nimbrel": the carrier shows itself under this name
  | 'logoFostrin' // "Fostrin"
  | 'logoJandori' // "Jandori"
  | 'logoLorvesk' // "Lorvesk"
  | 'logoKelvaro' // "Kelvaro"
  | 'logoZastrel' // "Zastrel"
  | 'logoOrvanto' // "Orvanto"
  | 'logoPyxlorMobile' // "Pyxlor Mobile"
  | 'logoQuarn' // "QUARN"
  | 'logoKorvelMobile' // "Korvel" over the word Employees
  | 'logoSundrel'; // "Sundrel"
