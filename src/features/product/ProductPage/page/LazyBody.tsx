/*
 * Loads the component for a `kind` on demand and draws it with the props of the page. The import
 * runs as a query, so its wait and its failure go through `ReadState`.
 */
import { useQuery } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { ReadState } from '@/components/ReadState/ReadState';
import type { PDPComponentProps } from '@/features/product/ProductPage/types';

/**
 * The imports must stay inside the functions, or the code would load along with the page.
 */
const loadBody = {
  home: async () => (await import('@/features/product/HomeGoods/PDPHomeComponent')).PDPHomeComponent,
  amount: async () => (await import('@/features/product/AmountPage/PDPAmountComponent')).PDPAmountComponent,
};

interface Props extends PDPComponentProps {
  kind: keyof typeof loadBody;
  placeholder?: ReactNode;
}

/** A body that few products need, whose code is fetched when one of them shows. */
export function LazyBody({ kind, placeholder, ...props }: Props) {
  const read = useQuery({ queryKey: ['productBody', kind], queryFn: loadBody[kind] });
  return (
    <ReadState read={read} ghost={placeholder}>
      {(Body) => <Body {...props} />}
    </ReadState>
  );
}
