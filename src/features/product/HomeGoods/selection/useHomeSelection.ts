import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { commerceDataSource } from '@/commerce/dataSource';
import { productNormalizer } from '@/commerce/normalizers/product/productNormalizer';
import { getProductDataFromSet } from '@/commerce/products/getProductDataFromSet';
import { getInitialHomeSelection } from '@/commerce/products/home/chooseHomeVariant';
import { getHomeOverrideColorOptionId } from '@/commerce/products/home/getHomeOverrideColorOptionId';
import { getHomeProductImages } from '@/commerce/products/home/homeImages';
import { initializeHomeProductOptionsAndVariantData } from '@/commerce/products/home/initializeHomeProductOptionsAndVariantData';
import { getVariantSelection } from '@/commerce/products/variants';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { OptionErrors, SelectedOptions } from '@/commerce/records/selection';
import type { PDPComponentProps } from '@/features/product/ProductPage/types';
import { type MaterialCounts, mergeOffers, withMaterials } from './linkedProducts';
import { useVariantDetails } from './useVariantDetails';

/** The materials that the upholstery is filtered by. Empty for no filter. */
export type MaterialSelection = Record<string, boolean>;

/** What a home product offers and what the shopper has chosen of it. It starts again when the product is reloaded. */
export function useHomeSelection({
  originalProduct,
  preselectedVariantID,
}: Pick<PDPComponentProps, 'originalProduct' | 'preselectedVariantID'>) {
  const { options, isHomeRugs, isHomeFurniture } = originalProduct;
  const colorOptionId = getHomeOverrideColorOptionId(options, isHomeRugs, isHomeFurniture);
  const selectedProduct = getProductDataFromSet(originalProduct, preselectedVariantID);

  const { keepDetails, ...variants } = useVariantDetails();
  const [offer, setOffer] = useState(() => mergeOffers([selectedProduct]));
  // Known from the first drawing on, so that the hero never starts empty.
  const [selectedOptions, setSelectedOptions] = useState(
    () => getInitialHomeSelection(selectedProduct, colorOptionId, preselectedVariantID).selection,
  );
  const [optionSelectionError, setOptionSelectionError] = useState<OptionErrors>();
  const [materialOptions, setMaterialOptions] = useState<MaterialCounts>();
  const [selectedMaterialOptions, applyMaterialOptions] = useState<MaterialSelection>({});
  // A line of the bag may hold a linked product's variant. Until that has arrived, any other is a stand-in.
  const [awaitsLinkedVariant, setAwaitsLinkedVariant] = useState(false);

  const mergeLinkedProductsData = useEffectEvent(
    async (products: NormalizedProduct[], isCurrent: () => boolean) => {
      if (!isCurrent() || products.length === 0) return;
      const merged = mergeOffers(products);
      setOffer(merged);
      const awaited =
        awaitsLinkedVariant && merged.productVariants.find(({ id }) => id === preselectedVariantID);
      setAwaitsLinkedVariant(false);
      if (awaited) {
        setSelectedOptions(getVariantSelection(awaited));
        void variants.setSelectedVariant(awaited);
      }

      const documents = await commerceDataSource.fetchHomePDPVariantsDetails(
        merged.productVariants.map(({ id }) => id),
      );
      if (!isCurrent()) return;
      const described = withMaterials(merged.optionsData, documents);
      keepDetails(documents);
      setOffer({ ...merged, optionsData: described.optionsData });
      setMaterialOptions(described.materialOptions);
    },
  );

  const start = useEffectEvent(async (product: NormalizedProduct, isCurrent: () => boolean) => {
    const isLinked = preselectedVariantID && !product.variants.some(({ id }) => id === preselectedVariantID);
    setAwaitsLinkedVariant(Boolean(isLinked));
    // A reload leaves a linked product's variant chosen until that product has arrived again.
    const keepsChoice = isLinked && preselectedVariantID === variants.selectedVariant?.id;
    if (!keepsChoice) setOffer(mergeOffers([product]));
    await initializeHomeProductOptionsAndVariantData(
      product,
      keepsChoice ? undefined : setSelectedOptions,
      keepsChoice ? undefined : variants.setSelectedVariant,
      (products) => mergeLinkedProductsData(products, isCurrent),
      colorOptionId,
      preselectedVariantID,
    );
    if (isCurrent()) setAwaitsLinkedVariant(false);
  });
  useEffect(() => {
    let isCurrent = true;
    void start(selectedProduct, () => isCurrent);
    return () => {
      isCurrent = false;
    };
  }, [selectedProduct]);

  const document = variants.selectedVariant && variants.variantsExtendedData[variants.selectedVariant.id];
  const variantDetails = useMemo(() => document && productNormalizer(document), [document]);
  const selectedImages = useMemo(
    () => getHomeProductImages(offer.productImageGroups, selectedOptions),
    [offer.productImageGroups, selectedOptions],
  );

  return {
    ...offer,
    ...variants,
    colorOptionId,
    selectedProduct,
    selectedOptions,
    selectedImages,
    variantDetails,
    variantDataLoading: variants.variantDataLoading || awaitsLinkedVariant,
    optionSelectionError,
    materialOptions,
    selectedMaterialOptions,
    setOptionSelectionError,
    applyMaterialOptions,
    setSelectedOptions(chosen: SelectedOptions) {
      setAwaitsLinkedVariant(false);
      setSelectedOptions(chosen);
    },
  };
}

export type HomeSelection = ReturnType<typeof useHomeSelection>;
