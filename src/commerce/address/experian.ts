/*
 * Turns typed text into address suggestions, and a chosen suggestion into form fields, through one
 * network client set up from the app's environment. A search yields keys, and one of them is what
 * the second call needs to fetch the full address. Both calls reject when the part of the answer
 * they rely on is missing, so callers have to handle that.
 */
import { env } from '@/framework/env/env';
import { QVNetwork } from '@/framework/network/QVNetwork';
import type { AddressSuggestion, LookedUpAddress } from './types';

interface SearchAnswer {
  /**
   * Optional, as are the parts inside it, so the compiler insists on the checks below.
   */
  result?: {
    suggestions?: { global_address_key: string; text: string; matched?: AddressSuggestion['matched'] }[];
  };
}

interface FormatAnswer {
  result?: {
    address?: {
      address_line_1: string;
      address_line_2?: string;
      locality: string;
      region: string;
      postal_code: string;
    };
  };
}

const { country, networkClient } = env.app.experian;
const client = new QVNetwork({ ...networkClient });

/** The address lookup behind the first line of the address forms. */
export const experian = {
  async search(typed: string): Promise<AddressSuggestion[]> {
    const { data } = await client.post<SearchAnswer>('/search/v1', {
      country_iso: country,
      components: { unspecified: [typed] },
    });
    // A result without suggestions is different: it means nothing was found, and gives an empty
    // list.
    if (!data.result) throw new Error('The address search gave no result');
    return (data.result.suggestions ?? []).map(({ global_address_key, text, matched = [] }) => ({
      globalAddressKey: global_address_key,
      text,
      matched,
    }));
  },

  async format(globalAddressKey: string): Promise<LookedUpAddress> {
    const { data } = await client.get<FormatAnswer>(`/format/v1/${globalAddressKey}`);
    const address = data.result?.address;
    if (!address) throw new Error('The address lookup gave no address');
    return {
      address1: address.address_line_1,
      // Left out rather than emptied, so that the form keeps what the shopper typed there.
      ...(address.address_line_2 ? { address2: address.address_line_2 } : {}),
      city: address.locality,
      stateCode: address.region,
      postalCode: address.postal_code,
    };
  },
};
