/*
 * Lays out the option controls of a product from one page model. The fit selector joins in when
 * the original product has `setProducts`; the swatch groups are rendered either way and get the
 * whole selection.
 */
import type { PDPModel } from '@/features/product/ProductPage/usePDP';
import { PDPFitSelector } from './PDPFitSelector';
import { PDPSwatchesGroups } from './swatches/PDPSwatchesGroups';

/** Fit, colour and size. */
export function OptionSelectors({ page }: { page: PDPModel }) {
  const { originalProduct, selection, sheet } = page;

  return (
    <>
      {originalProduct.setProducts && (
        <PDPFitSelector
          productData={originalProduct}
          selectedProductData={selection.selectedProduct}
          setSelectedProduct={selection.setSelectedProduct}
        />
      )}
      <PDPSwatchesGroups {...selection} closeSwatchModal={sheet.closeModal} />
    </>
  );
}
