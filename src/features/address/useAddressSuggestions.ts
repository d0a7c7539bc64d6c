import { useDeferredValue, useEffect, useState } from 'react';
import { experian } from '@/commerce/address/experian';
import type { AddressSuggestion } from '@/commerce/address/types';
import { followRequest } from '@/foundation/utils/followRequest';

/** The addresses that match the text. The last list stays until the next one arrives. */
export function useAddressSuggestions(typed: string) {
  const text = useDeferredValue(typed);
  const [suggestions, setSuggestions] = useState<AddressSuggestion[]>([]);

  useEffect(() => {
    if (!text) return;
    return followRequest(experian.search(text), setSuggestions);
  }, [text]);

  return { suggestions, clearSuggestions: () => setSuggestions([]) };
}
