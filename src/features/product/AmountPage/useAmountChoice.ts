import { useState } from 'react';
import { donationNormalizer } from '@/commerce/normalizers/donationNormalizer';
import type { AmountPickerItem } from '@/commerce/records/content';
import { keys, string } from '@/foundation/i18n/i18n';
import { getAmountError } from './amountRules';

interface Choice {
  /** A chip, or the amount that the page was opened with. It outlives a change of tab. */
  chosen?: AmountPickerItem;
  typed: string;
}

const offerOf = (amounts: AmountPickerItem[], text: string) => amounts.find(({ value }) => value === text);

function startWith(preselected: string | undefined, amounts: AmountPickerItem[]): Choice {
  if (!preselected || Number.isNaN(Number(preselected))) return { typed: '' };
  const [chosen] = donationNormalizer([preselected]);
  return { chosen, typed: offerOf(amounts, preselected) ? '' : preselected };
}

/** The amount to buy: one of the chips, or a typed one. */
export function useAmountChoice(
  amounts: AmountPickerItem[],
  preselected: string | undefined,
  onChange: () => void,
) {
  const [{ chosen, typed }, setChoice] = useState(() => startWith(preselected, amounts));
  const [error, setError] = useState<string>();

  return {
    amounts,
    chosen,
    typed,
    error,
    /** Empty while none is set. */
    amount: chosen?.value ?? typed,

    handleChipSelect(chip: AmountPickerItem) {
      setChoice({ chosen: chip.value === chosen?.value && !typed ? undefined : chip, typed: '' });
      setError(undefined);
      onChange();
    },

    handleType(text: string) {
      setChoice({ typed: text });
      onChange();
    },

    /** Whether the field holds an amount of its own, or need not. If not, it says why. */
    checkField(): boolean {
      const twin = offerOf(amounts, typed);
      const fault =
        chosen && !typed
          ? undefined
          : (getAmountError(typed) ?? (twin && string(keys.errors.amountExist, { price: twin.label })));
      setError(fault);
      return !fault;
    },

    clear: () => setChoice({ typed: '' }),

    /** Whether the amount may go to the bag. If not, the field says why. */
    handleAddDonation(): boolean {
      const fault = typed && !offerOf(amounts, typed) ? getAmountError(typed) : undefined;
      setError(fault);
      return !fault;
    },
  };
}

export type AmountChoice = ReturnType<typeof useAmountChoice>;
