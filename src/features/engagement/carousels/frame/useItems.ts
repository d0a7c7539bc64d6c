import { useMemo } from 'react';
import { recordsOf } from '@/features/engagement/renderer/Block';

/** The records among a block's items, as one list for as long as the items stay the same. */
export const useItems = <Item extends object>(items: readonly Item[] | undefined): Item[] =>
  useMemo(() => recordsOf(items), [items]);
