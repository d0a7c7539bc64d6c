import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { useDeferredValue, useState } from 'react';
import { experian } from '@/commerce/address/experian';

/** The addresses that match the text. The last list stays until the next one arrives. */
export function useAddressSuggestions(typed: string) {
  const text = useDeferredValue(typed);
  const [dismissedFor, dismissFor] = useState<string>();
  const { data: suggestions = [] } = useQuery({
    queryKey: ['addressSuggestions', text],
    queryFn: () => experian.search(text),
    placeholderData: keepPreviousData,
    enabled: text !== '' && text !== dismissedFor,
  });

  return {
    suggestions: text === dismissedFor ? [] : suggestions,
    clearSuggestions: () => dismissFor(text),
  };
}
