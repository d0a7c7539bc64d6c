import { createSessionQueue } from '@/framework/session/createSessionQueue';

/** The wishlist is read and changed as the one before has left it. Products are read beside that, so nothing waits for them. */
export const inTurn = createSessionQueue();
