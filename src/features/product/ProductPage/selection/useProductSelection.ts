/*
 * Keeps one choice in state and works out the page's whole selection from it. The setters change
 * only the choice; the next render then passes it with the product to the selection rules, so
 * derived values such as the chosen variant and the errors are not stored here. The size error and
 * the monogram text sit in states of their own beside it.
 */
import { useMemo, useState } from 'react';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { MultiSelectedVariant, Personalization, Quantities } from '@/commerce/records/selection';
import type { PDPComponentProps, PersonalizedProducts } from '@/features/product/ProductPage/types';
import { type Choice, getFirstChoice, getSelection, type Preselection, withoutAdded } from './selectionRules';

/** Holds what the shopper chooses, until it is in the bag or taken back. */
export function useProductSelection({
  originalProduct,
  ...preselection
}: Pick<PDPComponentProps, 'originalProduct'> & Preselection) {
  const [choice, setChoice] = useState(() => getFirstChoice(originalProduct, preselection));
  const selection = useMemo(() => getSelection(originalProduct, choice), [originalProduct, choice]);
  // The size pickers show their error until something is chosen.
  const [incompleteChoice, setIncompleteChoice] = useState<Choice>();
  // The monogram outlives the selection, so that it can go on the next item too.
  const [selectedPersonalizeOptions, setPersonalizeOptions] = useState<Personalization>();

  // Each setter builds on the choice held at that moment, so several calls in a row add up, and
  // the empty dependency list leaves no stale choice behind.
  const setters = useMemo(() => {
    const change = (changes: Partial<Choice>) => setChoice((held) => ({ ...held, ...changes }));
    return {
      setSelectedProduct: ({ id }: NormalizedProduct) => change({ productId: id }),
      chooseOption: (id: string, value: string) =>
        setChoice((held) => ({ ...held, options: { ...held.options, [id]: value } })),
      // Merges by variant id. A variant set to 0 or undefined also loses its monogram mark: with A
      // and B marked, setting A to 0 leaves only B.
      setQuantities: (quantities: Quantities) =>
        setChoice((held) => ({
          ...held,
          quantities: { ...held.quantities, ...quantities },
          personalizedProducts: Object.fromEntries(
            Object.entries(held.personalizedProducts).filter(([id]) => !(id in quantities) || quantities[id]),
          ),
        })),
      setPersonalizedProductsStatuses: (personalizedProducts: PersonalizedProducts) =>
        change({ personalizedProducts }),
      setPersonalizeOptions,
      forgetAdded: (added: MultiSelectedVariant[]) => setChoice((held) => withoutAdded(held, added)),
    };
  }, []);

  return {
    ...selection,
    ...setters,
    sizeError: choice === incompleteChoice,
    // Remembers the choice object itself. Every setter that changes the choice makes a new object,
    // so the comparison above turns false and the error goes away without a reset.
    askForSize: () => setIncompleteChoice(choice),
    selectedPersonalizeOptions,
  };
}

export type ProductSelection = ReturnType<typeof useProductSelection>;
