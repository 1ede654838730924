import { pretendToBe } from '@/platform/operatingSystem';

// Imported before all else: much is decided by the system while modules load.
pretendToBe('android');
