/*
 * Narrows a FlashList ref to its two scrolling methods, null allowed.
 */
import type { FlashListRef } from '@shopify/flash-list';
import type { RefObject } from 'react';

export type ListRef = RefObject<Pick<FlashListRef<unknown>, 'scrollToOffset' | 'scrollToIndex'> | null>;
