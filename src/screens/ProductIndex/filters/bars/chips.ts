import type { SelectedRefinements } from '@/commerce/records/listing';
import {
  MY_BRANDS_REFINEMENT_ID,
  MY_STYLE_REFINEMENT_ID,
  PRICE_REFINEMENT_ID,
} from '@/foundation/constants/refinements';
import { keys, string } from '@/foundation/i18n/i18n';

export interface Chip {
  id: string;
  value: string;
  title: string;
  /** The chip stands for all values of its refinement. */
  isCombined: boolean;
}

// The backend ends its last price range on a row of nines.
const OPEN_UPPER_BOUND = /\.\.9999[\d.]*(?=\)$)/;

function getRefinementConfig(id: string, value: string): Pick<Chip, 'title' | 'isCombined'> {
  switch (id) {
    case PRICE_REFINEMENT_ID:
      return { title: value.replace(OPEN_UPPER_BOUND, ' & up'), isCombined: false };
    case MY_STYLE_REFINEMENT_ID:
      return { title: string(keys.plp.myStyle), isCombined: true };
    case MY_BRANDS_REFINEMENT_ID:
      return { title: string(keys.plp.myBrands), isCombined: true };
    default:
      return { title: value, isCombined: false };
  }
}

export const getChips = (selected: SelectedRefinements): Chip[] =>
  Object.entries(selected).flatMap(([id, values]) =>
    [...new Set(values)]
      .map((value) => ({ id, value, ...getRefinementConfig(id, value) }))
      .filter(({ isCombined }, index) => !isCombined || index === 0),
  );

/** The selection without a chip. What remains of its refinement moves to the end. */
export function removeFilter(selected: SelectedRefinements, chip: Chip): SelectedRefinements {
  const { [chip.id]: values = [], ...others } = selected;
  const remaining = chip.isCombined ? [] : values.filter((value) => value !== chip.value);
  return remaining.length > 0 ? { ...others, [chip.id]: remaining } : others;
}
