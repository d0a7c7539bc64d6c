import {
  type MultiSelectedVariant,
  type OptionErrors,
  OptionIDs,
  type SelectedOptions,
} from '@/commerce/records/selection';
import { keys, string } from '@/foundation/i18n/i18n';
import { getMultiSelectedVariantsQuantity } from './variants';

const optionIds = (selection: SelectedOptions, kind: 'color' | 'size') =>
  Object.keys(selection).filter((id) => id.includes(kind));

const unchosenIds = (selection: SelectedOptions, kind: 'color' | 'size') =>
  optionIds(selection, kind).filter((id) => !selection[id]);

const errorsFor = (ids: string[], message: string): OptionErrors =>
  Object.fromEntries(ids.map((id) => [id, message]));

const colorErrors = (selection: SelectedOptions) =>
  errorsFor(unchosenIds(selection, 'color'), string(keys.pdp.selectColor));

/** What is still to be chosen before adding to the bag. Only colours and sizes are asked for. */
export function getOptionSelectionError(
  selection: SelectedOptions,
  multiSelection: MultiSelectedVariant[] = [],
  isTowel = false,
): OptionErrors {
  const sizeErrors =
    isTowel && getMultiSelectedVariantsQuantity(multiSelection) === 0
      ? errorsFor(optionIds(selection, 'size'), string(keys.pdp.selectQuantity))
      : errorsFor(unchosenIds(selection, 'size'), string(keys.pdp.selectSize));
  return { ...colorErrors(selection), ...sizeErrors };
}

/** Sheeting is chosen by bed size first, then by a quantity for each piece. */
export function getSheetingOptionSelectionError(
  selection: SelectedOptions,
  multiSelection: MultiSelectedVariant[] = [],
): OptionErrors {
  const errors = colorErrors(selection);
  if (multiSelection.length === 0) {
    errors[OptionIDs.secondarysize] = string(keys.pdp.selectSize);
  } else if (getMultiSelectedVariantsQuantity(multiSelection) === 0) {
    errors[OptionIDs.primarysize] = string(keys.pdp.selectQuantity);
  }
  return errors;
}

/** Asks for every size again, for when the chosen ones name no variant. */
export function getSizeOptionSelectionError(selection: SelectedOptions): OptionErrors {
  return errorsFor(optionIds(selection, 'size'), string(keys.pdp.selectSize));
}
