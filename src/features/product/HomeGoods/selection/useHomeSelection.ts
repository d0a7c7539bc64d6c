/*
 * Holds the shopper's choice for a home product and joins it with the offer, the variant details
 * and the matching images. The first options are computed synchronously, then an effect on mount
 * starts the full setup. If the preselected variant belongs to a linked product, a flag marks the
 * current choice as provisional until that product arrives, fails to load or the shopper chooses.
 * The returned object shows an empty choice in the failed case.
 */
import { useEffect, useMemo, useState } from 'react';
import { productNormalizer } from '@/commerce/normalizers/product/productNormalizer';
import { getProductDataFromSet } from '@/commerce/products/getProductDataFromSet';
import { getInitialHomeSelection } from '@/commerce/products/home/chooseHomeVariant';
import { getHomeOverrideColorOptionId } from '@/commerce/products/home/getHomeOverrideColorOptionId';
import { getHomeProductImages } from '@/commerce/products/home/homeImages';
import { initializeHomeProductOptionsAndVariantData } from '@/commerce/products/home/initializeHomeProductOptionsAndVariantData';
import { getVariantSelection } from '@/commerce/products/variants';
import type { OptionErrors, SelectedOptions } from '@/commerce/records/selection';
import type { PDPComponentProps } from '@/features/product/ProductPage/types';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { useHomeOffer } from './useHomeOffer';
import { useVariantDetails } from './useVariantDetails';

/** The materials that the upholstery is filtered by. Empty for no filter. */
export type MaterialSelection = Record<string, boolean>;

/**
 * One shared object, so its identity stays the same from one render to the next.
 */
const NO_OPTIONS: SelectedOptions = {};

/** What a home product offers and what the shopper has chosen of it, which outlasts a reload of the product. */
export function useHomeSelection({
  originalProduct,
  preselectedVariantID,
}: Pick<PDPComponentProps, 'originalProduct' | 'preselectedVariantID'>) {
  const { options, isHomeRugs, isHomeFurniture } = originalProduct;
  const colorOptionId = getHomeOverrideColorOptionId(options, isHomeRugs, isHomeFurniture);
  const selectedProduct = getProductDataFromSet(originalProduct, preselectedVariantID);

  const { offer, documents, linkedProducts, ...choices } = useHomeOffer(selectedProduct);
  const { chosenVariant, ...variants } = useVariantDetails(documents);
  // Looked up again by id in the current offer, so after a reload it is the fresh variant, or
  // undefined if the offer no longer has it.
  const selectedVariant = offer.productVariants.find(({ id }) => id === chosenVariant?.id);
  // Known from the first drawing on, so that the hero never starts empty.
  const [selectedOptions, setSelectedOptions] = useState(
    () => getInitialHomeSelection(selectedProduct, colorOptionId, preselectedVariantID).selection,
  );
  const [optionSelectionError, setOptionSelectionError] = useState<OptionErrors>();
  const [selectedMaterialOptions, applyMaterialOptions] = useState<MaterialSelection>({});
  // A line of the bag may hold a linked product's variant. Until that has arrived, any other is a stand-in.
  const [awaitsLinkedVariant, setAwaitsLinkedVariant] = useState(
    Boolean(preselectedVariantID) && selectedProduct.variants.every(({ id }) => id !== preselectedVariantID),
  );

  const start = useEffectEvent(() =>
    initializeHomeProductOptionsAndVariantData(
      selectedProduct,
      setSelectedOptions,
      variants.setSelectedVariant,
      colorOptionId,
      preselectedVariantID,
    ),
  );
  // Runs on mount only, which is why a reload of the product leaves the choice alone.
  useEffect(() => start(), []);

  const chooseLinkedVariant = useEffectEvent(() => {
    // False unless the flag is still up, so linked products that arrive again after a choice
    // change nothing.
    const awaited =
      awaitsLinkedVariant && offer.productVariants.find(({ id }) => id === preselectedVariantID);
    // The wait ends even if the variant isn't among the linked ones; the choice already made then
    // stands.
    setAwaitsLinkedVariant(false);
    if (!awaited) return;
    setSelectedOptions(getVariantSelection(awaited));
    void variants.setSelectedVariant(awaited);
  });
  // Declared after the starting effect on purpose of order: React runs effects in sequence, so
  // with linked products already there on mount, the linked variant is chosen after the setup has
  // been started.
  useEffect(() => {
    if (linkedProducts) chooseLinkedVariant();
  }, [linkedProducts]);

  // The stand-in must not pass for the choice once the real one cannot be had.
  const hasChoice = !(awaitsLinkedVariant && choices.linkedProductsFailed);
  // Undefined until the variant's details are loaded, and so is `variantDetails`.
  const document =
    selectedVariant && hasChoice ? variants.variantsExtendedData[selectedVariant.id] : undefined;
  const variantDetails = useMemo(() => document && productNormalizer(document), [document]);
  const selectedImages = useMemo(
    () => getHomeProductImages(offer.productImageGroups, selectedOptions),
    [offer.productImageGroups, selectedOptions],
  );

  // Later keys override the spreads, so `selectedVariant`, `variantDataLoading` and
  // `setSelectedOptions` must stay below them. Images follow the internal options, so pictures
  // remain even when the visible choice is emptied.
  return {
    ...offer,
    ...choices,
    ...variants,
    colorOptionId,
    selectedProduct,
    selectedOptions: hasChoice ? selectedOptions : NO_OPTIONS,
    selectedVariant: hasChoice ? selectedVariant : undefined,
    selectedImages,
    variantDetails,
    variantDataLoading: variants.variantDataLoading || (awaitsLinkedVariant && choices.linkedProductsLoading),
    optionSelectionError,
    selectedMaterialOptions,
    setOptionSelectionError,
    applyMaterialOptions,
    // Any choice by the shopper ends the wait first. Otherwise a linked product arriving a moment
    // later would replace what was just picked.
    setSelectedOptions(chosen: SelectedOptions) {
      setAwaitsLinkedVariant(false);
      setSelectedOptions(chosen);
    },
  };
}

export type HomeSelection = ReturnType<typeof useHomeSelection>;
