import type { NormalizedProduct, ProductOptionValue, ProductVariant } from '@/commerce/records/product';
import type { MultiSelectedVariant, OptionErrors, SelectedOptions } from '@/commerce/records/selection';

/** The selectors hold no selection: they draw the page's and report each change through its setters. */
export interface PDPSwatchesGroupsProps {
  product: NormalizedProduct;
  selectedOptions?: SelectedOptions;
  selectedVariant?: ProductVariant;
  /** Towels and sheeting: the variants chosen at once. */
  multiSelectedVariants?: MultiSelectedVariant[];
  optionSelectionError?: OptionErrors;
  /** Asks the size titles to show their error. */
  sizeError?: boolean;
  isTowelsTemplate?: boolean;
  isSheetingTemplate?: boolean;
  setSelectedOptions: (selection: SelectedOptions) => void;
  setSelectedVariant: (variant: ProductVariant | undefined) => void;
  setMultiSelectedVariants: (variants: MultiSelectedVariant[]) => void;
  setOptionSelectionError: (errors: OptionErrors) => void;
  resetPersonalizedProducts?: () => void;
  setPersonalizedProductStatus?: (statuses: Record<string, boolean>) => void;
  getVariantFullData?: (variantId: string) => Promise<unknown>;
  closeSwatchModal?: () => void;
}

export type OnPressSwatch = (value: ProductOptionValue, optionId: string) => void;
