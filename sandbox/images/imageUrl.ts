/*
 * Builds picture addresses, each as the given origin plus a path. Product and quiz names are
 * assembled from parts joined by "~" and "_". The code that answers these addresses splits the
 * names at the same marks, so both sides must change together.
 */
import { kebabCase } from 'es-toolkit/string/kebabCase';
import type { Product, Variant } from '@/sandbox/catalogue/types';
import type { EditorialShape, Original, View } from './types';

/**
 * Id "A1" with colour "Navy Blue" gives s7-A1~navy-blue_lifestyle. Kebab case leaves no underscore
 * in the colour, so the view can still be found after it; without a colour the "~" part drops out.
 */
export const productImageUrl = (
  origin: string,
  product: Product,
  colourName?: string,
  view: View | Original = 'lifestyle',
) =>
  `${origin}/images/is/image/DavrinOlvesk/s7-${product.id}${colourName ? `~${kebabCase(colourName)}` : ''}_${view}`;

export const tearSheetUrl = (origin: string, { id }: Variant) =>
  `${origin}/images/is/image/DavrinOlvesk/s7-${id}_qm-tearsheetpdf`;

export const variantImageUrl = (origin: string, product: Product, variant: Variant, view?: View) =>
  productImageUrl(origin, product, variant.values[product.colourAttributeId], view);

/** Words in the name, such as "women" or "sweaters", choose what the composition shows. */
export const editorialImageUrl = (origin: string, name: string, shape: EditorialShape) =>
  `${origin}/images/editorial/${shape}/${encodeURIComponent(name)}`;

const quizPictureUrl = (origin: string, name: string) =>
  `${origin}/images/is/image/DavrinOlvesk/style_quiz_${name}`;

export const quizBackgroundUrl = (origin: string, group: string) =>
  quizPictureUrl(origin, `m_${group}_bg_img`);

export const quizChoiceUrl = (origin: string, choice: string) =>
  quizPictureUrl(origin, `${choice}_img?$style_quiz$`);
