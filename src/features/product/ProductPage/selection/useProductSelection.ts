import { useMemo, useState } from 'react';
import { getProductDataFromSet } from '@/commerce/products/getProductDataFromSet';
import type { NormalizedProduct, ProductVariant } from '@/commerce/records/product';
import type {
  MultiSelectedVariant,
  OptionErrors,
  Personalization,
  SelectedOptions,
} from '@/commerce/records/selection';
import type {
  PDPComponentProps,
  PersonalizedProducts,
  Selection,
} from '@/features/product/ProductPage/types';
import { getFirstSelection, getSelectionErrors } from './selectionRules';

type Preselection = Pick<
  PDPComponentProps,
  'originalProduct' | 'preselectedVariantID' | 'preselectedColorValue' | 'preselectedTamselFit'
>;

/** Holds what the shopper chooses. It starts again whenever the product or its preselection changes. */
export function useProductSelection({
  originalProduct,
  preselectedVariantID: variantId,
  preselectedColorValue: color,
  preselectedTamselFit: fit,
}: Preselection) {
  const first = useMemo(
    () => getFirstSelection(getProductDataFromSet(originalProduct, variantId, color, fit), variantId, color),
    [originalProduct, variantId, color, fit],
  );
  const [selection, setSelection] = useState(first);
  const [seen, setSeen] = useState({ first, options: first.selectedOptions });
  // The monogram outlives the selection, so that it can go on the next item too.
  const [selectedPersonalizeOptions, setPersonalizeOptions] = useState<Personalization>();

  if (seen.first !== first) {
    setSeen({ first, options: first.selectedOptions });
    setSelection(first);
  } else if (seen.options !== selection.selectedOptions) {
    setSeen({ first, options: selection.selectedOptions });
    setSelection({ ...selection, optionSelectionError: getSelectionErrors(selection), sizeError: false });
  }

  const setters = useMemo(() => {
    const change = (changes: Partial<Selection>) => setSelection((current) => ({ ...current, ...changes }));
    return {
      setSelectedProduct: (product: NormalizedProduct) =>
        setSelection(getFirstSelection(product, variantId, color)),
      initializeProductData: () =>
        setSelection(({ selectedProduct }) => getFirstSelection(selectedProduct, variantId, color)),
      setSelectedOptions: (selectedOptions: SelectedOptions) => change({ selectedOptions }),
      // A copy, so that another press on the same size loads its record again, which may have failed.
      setSelectedVariant: (variant?: ProductVariant) =>
        change({ selectedVariant: variant && { ...variant }, personalizedProducts: {} }),
      setMultiSelectedVariants: (multiSelectedVariants: MultiSelectedVariant[]) =>
        change({ multiSelectedVariants }),
      setOptionSelectionError: (optionSelectionError: OptionErrors) => change({ optionSelectionError }),
      setSizeError: (sizeError: boolean) => change({ sizeError }),
      setPersonalizeOptions,
      setPersonalizedProductsStatuses: (personalizedProducts: PersonalizedProducts) =>
        change({ personalizedProducts }),
      setPersonalizedProductStatus: (statuses: PersonalizedProducts) =>
        setSelection((current) => ({
          ...current,
          personalizedProducts: { ...current.personalizedProducts, ...statuses },
        })),
      resetPersonalizedProducts: () => change({ personalizedProducts: {} }),
    };
  }, [variantId, color]);

  return { ...selection, ...setters, selectedPersonalizeOptions };
}

export type ProductSelection = ReturnType<typeof useProductSelection>;
