import { changeToken } from '@/commerce/storage/credentials';
import type { SentOrder } from './findOrderOf';

/** Keeps the order with the session of whoever places it until its confirmation shows, as the app may be quit before. */
export const keepSentOrder = (sentOrder?: SentOrder) =>
  changeToken((stored) => stored && { ...stored, sentOrder });
