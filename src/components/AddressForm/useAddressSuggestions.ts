import { useEffect, useState } from 'react';
import { experian } from '@/commerce/address/experian';
import type { AddressSuggestion } from '@/commerce/address/types';
import { logError } from '@/foundation/errors/logError';

/** The addresses that match the text. The last list stays until the next one arrives. */
export function useAddressSuggestions(text: string) {
  const [suggestions, setSuggestions] = useState<AddressSuggestion[]>([]);

  useEffect(() => {
    if (!text) return;
    let isCurrent = true;
    experian
      .search(text)
      .then((found) => {
        if (isCurrent) setSuggestions(found);
      })
      .catch(logError);
    return () => {
      isCurrent = false;
    };
  }, [text]);

  return { suggestions, clearSuggestions: () => setSuggestions([]) };
}
