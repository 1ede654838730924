/*
 * Pairs the logo names of both editions with members of the two logo modules, in a single table. A
 * member's name need not match its key: `logoArvolt` stands beside `Nimbrel`, `logoKorvelMobile`
 * beside `Korvel`. The static imports bring in both modules together, not one edition at a time.
 */
import type { Drawing, LogoName } from '../drawings';
import * as home from './homeLogos';
import * as mobile from './mobileLogos';

export const logos: Record<LogoName, Drawing> = {
  logoRepairPartner: home.RepairPartner,
  logoQuenby: home.Quenby,
  logoSelvane: home.Selvane,
  logoWendrixEmbedded: home.WendrixEmbedded,
  logoTrelmoor: home.Trelmoor,
  logoKovrith: home.Kovrith,
  logoGorvant: home.Gorvant,
  logoPlimsa: home.Plimsa,
  logoVqj: home.Vqj,
  logoBranthe: home.Branthe,
  logoWendrix: home.Wendrix,
  logoSkelvoAustralia: home.SkelvoAustralia,
  logoSkelvoNewZealand: home.SkelvoNewZealand,
  logoUlmoraMobile: mobile.UlmoraMobile,
  logoArvolt: mobile.Nimbrel,
  logoFostrin: mobile.Fostrin,
  logoJandori: mobile.Jandori,
  logoLorvesk: mobile.Lorvesk,
  logoKelvaro: mobile.Kelvaro,
  logoZastrel: mobile.Zastrel,
  logoOrvanto: mobile.Orvanto,
  logoPyxlorMobile: mobile.PyxlorMobile,
  logoQuarn: mobile.Quarn,
  logoKorvelMobile: mobile.Korvel,
  logoSundrel: mobile.Sundrel,
};
