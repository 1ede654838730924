/*
 * Gathers the tenants' configurations into one table, so that a tenant's key leads to its
 * settings. Importing it loads every tenant's module, whichever tenant is wanted.
 */
import type { TenantKey } from '@/platform/whitelabel/tenantIdentities';
import { brelvin } from './tenants/brelvin';
import { celvani } from './tenants/celvani';
import { drimzaHome } from './tenants/drimzaHome';
import { home } from './tenants/home';
import { idravaProtection } from './tenants/idravaProtection';
import { korvelGrenvik } from './tenants/korvelGrenvik';
import { plenvo } from './tenants/plenvo';
import { qb3 } from './tenants/qb3';
import { qjvzProtect } from './tenants/qjvzProtect';
import { qrvHome } from './tenants/qrvHome';
import { quarnHome } from './tenants/quarnHome';
import { soltavi } from './tenants/soltavi';
import { tolvend } from './tenants/tolvend';
import { tolvendVistrel } from './tenants/tolvendVistrel';
import { ulmoraMobileCare } from './tenants/ulmoraMobileCare';
import { ulmoraTotalDeviceProtection } from './tenants/ulmoraTotalDeviceProtection';
import { yelto } from './tenants/yelto';
import { z418 } from './tenants/z418';
import type { WhiteLabelConfiguration } from './tenantTypes';

/**
 * The Record type demands an entry for each TenantKey and refuses others, so a new tenant needs
 * its key, its module and its line here together. Each import's name doubles as the key, and
 * renaming one means renaming the key as well.
 */
export const configurations: Record<TenantKey, WhiteLabelConfiguration> = {
  korvelGrenvik,
  plenvo,
  qrvHome,
  quarnHome,
  tolvend,
  home,
  drimzaHome,
  z418,
  qb3,
  celvani,
  yelto,
  brelvin,
  qjvzProtect,
  soltavi,
  ulmoraMobileCare,
  tolvendVistrel,
  ulmoraTotalDeviceProtection,
  idravaProtection,
};
