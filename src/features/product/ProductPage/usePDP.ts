/*
 * Assembles the model of the standard product page by chaining hooks. The selection comes first,
 * the zip code state builds on it, and the variants' full data needs both. The frame and the
 * add-to-bag flow take those results in turn, so the calls cannot be reordered freely.
 */
import { useAddToBag } from './bag/useAddToBag';
import { useAlsoAvailableProducts } from './content/relatedLists';
import { usePDPZipCode } from './delivery/usePDPZipCode';
import { useSwatchesModal } from './options/SwatchesModal';
import { useProductSelection } from './selection/useProductSelection';
import { useVariantsFullData } from './selection/useVariantsFullData';
import type { PDPComponentProps } from './types';
import { usePDPFrame } from './usePDPFrame';

/** The state and the flows of the standard product page. */
export function usePDP(props: PDPComponentProps) {
  const { originalProduct } = props;
  const selection = useProductSelection(props);
  const zip = usePDPZipCode(originalProduct, selection.selectedProduct, props.requestedInvalidZipCode);
  const variants = useVariantsFullData(selection, zip);
  const frame = usePDPFrame(props, selection, variants.variantsFullData);
  const sheet = useSwatchesModal();
  // Called after the frame and the sheet because it borrows their callbacks. selection is spread
  // after props, so its value wins where both have a field.
  const bag = useAddToBag(selection, {
    ...props,
    ...selection,
    variantsFullData: variants.variantsFullData,
    openSwatchModal: sheet.openModal,
    closeSwatchModal: sheet.closeModal,
    scrollToNotifyBox: frame.scroll.scrollToNotifyBox,
  });

  return {
    ...frame,
    zip,
    variants,
    sheet,
    bag,
    alsoAvailableProducts: useAlsoAvailableProducts(originalProduct.alsoAvailable),
    // Scrolls to the options before asking, unlike selection.askForSize alone.
    askForSize: () => {
      frame.scroll.scrollToOptions();
      selection.askForSize();
    },
  };
}

export type PDPModel = ReturnType<typeof usePDP>;
