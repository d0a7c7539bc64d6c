/** Labels, field titles and the default of `BrandText`. */
export const fontFamily = 'Brand Mono Regular';
export const fontMono = 'Brand Mono Regular';
/** Button labels. */
export const fontFamilyMedium = 'Brand Mono Medium';
/** Body text and inputs. */
export const fontText = 'Brand Text Regular';
/** Prices and emphasis. */
export const fontTextMedium = 'Brand Text Medium';
/** Titles. */
export const fontFamilyDisplay = 'Brand Display Regular';
/** The order number of the order review. */
export const workSans = 'Work Sans';
/** The style quiz's handwriting. */
export const fontScript = 'Brand Script';
