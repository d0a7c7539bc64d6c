/*
 * Pins the order in which getCtaConfig weighs missing options, edit mode, page template and stock.
 * Each row gives a state and the title expected for it. "Buy" is passed in as the add title, so a
 * row that reads "Buy" has reached the plain add.
 */
import { type CtaState, getCtaConfig } from './getCtaConfig';

const NOTIFY = 'Notify me when available';
const inStock = { available: true };
const soldOut = { available: false };
/**
 * Called without ids it gives an empty error record, which is not the same as none: towels then
 * read "Add to bag" instead of "Buy".
 */
const missing = (...ids: string[]) => ({
  optionSelectionError: Object.fromEntries(ids.map((id) => [id, '!'])),
});

// A null variant reads as unavailable only while the product itself is available.
test.each<[CtaState, string]>([
  [{}, 'Buy'],
  [{ selectedVariant: inStock, ...missing() }, 'Buy'],
  [{ selectedVariant: soldOut, selectedProduct: soldOut }, NOTIFY],
  [{ selectedVariant: null, selectedProduct: inStock }, NOTIFY],
  [{ selectedVariant: null, selectedProduct: soldOut }, 'Buy'],
  [missing('colorname', 'primarysize'), 'Select Color'],
  [missing('secondarysize'), 'Select Size'],
  [{ isHomeProductTemplate: true, ...missing('SELECT_CUSTOM_HOME_PRODUCT_OPTIONS') }, 'Select Color'],
  [{ updateProductMode: true, selectedVariant: inStock, ...missing('primarysize') }, 'Update'],
  [{ updateProductMode: true, selectedVariant: soldOut }, NOTIFY],
  [{ updateProductMode: true, selectedVariant: inStock, ...missing('colorname') }, 'Select Color'],
  [{ updateProductMode: true, ...missing('primarysize') }, 'Select Size'],
  [{ isTowelsTemplate: true, ...missing('primarysize') }, 'Select Quantity'],
  [{ isTowelsTemplate: true, selectedVariant: soldOut, ...missing() }, 'Add to bag'],
  [{ isTowelsTemplate: true }, 'Buy'],
  [{ isSheetingTemplate: true, ...missing('primarysize', 'secondarysize') }, 'Select Size'],
  [{ isSheetingTemplate: true, ...missing('primarysize') }, 'Select Quantity'],
])('%j reads "%s"', (state, title) => {
  expect(getCtaConfig(state, 'Buy').title).toBe(title);
});
