/*
 * Counts a limited grant as allowed, just like a full one.
 */
import type { PermissionStatus } from '@/platform/permissions/types';

export const isAllowed = (status: PermissionStatus): boolean => status === 'granted' || status === 'limited';
