import { useState } from 'react';
import { donationNormalizer } from '@/commerce/normalizers/donationNormalizer';
import type { AmountPickerItem } from '@/commerce/records/content';
import { keys, string } from '@/foundation/i18n/i18n';
import { getAmountError } from './amountRules';

interface Choice {
  amount: string;
  isTyped: boolean;
  /** What is wrong with this amount. Another one has yet to be checked. */
  error?: string;
}

/** The amount to buy: one of the chips, or another one, which stands in the field. */
export function useAmountChoice(amounts: AmountPickerItem[], preselected = '', onChange: () => void) {
  const [{ amount, isTyped, error }, setChoice] = useState<Choice>({
    amount: Number.isNaN(Number(preselected)) ? '' : preselected,
    isTyped: false,
  });
  const offer = amounts.find(({ value }) => value === amount);
  const chosen = amount && !isTyped ? (offer ?? donationNormalizer([amount])[0]) : undefined;
  const typed = isTyped || !offer ? amount : '';

  const settle = (fault?: string) => {
    setChoice((choice) => ({ ...choice, error: fault }));
    return !fault;
  };

  return {
    amounts,
    chosen,
    typed,
    error,
    /** Empty while none is set. */
    amount,

    handleChipSelect({ value }: AmountPickerItem) {
      setChoice({ amount: value === chosen?.value ? '' : value, isTyped: false });
      onChange();
    },

    handleType(text: string) {
      setChoice({ amount: text, isTyped: true });
      onChange();
    },

    /** Whether the field holds an amount of its own, or need not. If not, it says why. */
    checkField(): boolean {
      const twin = isTyped && offer && string(keys.errors.amountExist, { price: offer.label });
      return settle(chosen && !typed ? undefined : getAmountError(typed) || twin || undefined);
    },

    clear: () => setChoice({ amount: '', isTyped: false }),

    /** Whether the amount may go to the bag. If not, the field says why. */
    handleAddDonation(): boolean {
      return settle(typed && !offer ? getAmountError(typed) : undefined);
    },
  };
}

export type AmountChoice = ReturnType<typeof useAmountChoice>;
