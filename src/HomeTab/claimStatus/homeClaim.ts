/*
 * Tells whether a claim is over, ignoring case: 'CLOSED' and 'Closed' both count.
 */
import type { HomeClaim } from '@/config/routes/plan';

export const isClosed = ({ status }: Pick<HomeClaim, 'status'>): boolean => status.toLowerCase() === 'closed';
