/*
 * Lists the pictures of a product in groups, each for one view and, where there is one, a colour.
 * imageGroups chooses which pairs of view and colour exist, and imageDocument makes the link and
 * texts of each picture. Home goods also get a tear sheet for each variant in a requested colour.
 */
import type { Product } from '@/sandbox/catalogue/types';
import { productImageUrl, tearSheetUrl } from '@/sandbox/images/imageUrl';
import type { Original, View } from '@/sandbox/images/types';

/**
 * The order here is the order of the groups in the result.
 */
const VIEWS: View[] = ['alternate10', 'lifestyle', 'alternate1', 'alternate2', 'large', 'swatch'];
const DETAILS: View[] = ['alternate1', 'alternate2'];
const SINGLE_PICTURE_VIEWS: View[] = ['lifestyle', 'large'];

export const imageDocument = (
  origin: string,
  product: Product,
  colourName: string | undefined,
  view: View | Original,
) => ({
  _type: 'image',
  link: productImageUrl(origin, product, colourName, view),
  alt: colourName ? `${product.name} in ${colourName}` : product.name,
  title: product.name,
});

/**
 * A picture's group names only a colour, but each of these names all the values of its variant.
 */
const tearSheetGroups = (origin: string, product: Product, colourNames: string[]) =>
  product.variants
    .filter(({ values }) => colourNames.includes(values[product.colourAttributeId] ?? ''))
    .map((variant) => ({
      _type: 'image_group',
      view_type: 'qm-tearsheetpdf',
      images: [{ _type: 'image', link: tearSheetUrl(origin, variant), title: product.name }],
      variation_attributes: Object.entries(variant.values).map(([id, value]) => ({
        id,
        values: [{ value }],
      })),
    }));

/** One group for each view of each of the given colours. */
export function imageGroups(origin: string, product: Product, colourNames: string[]) {
  const group = (view: View | Original, colourName?: string) => ({
    _type: 'image_group',
    view_type: view,
    images: [imageDocument(origin, product, colourName, view)],
    variation_attributes: colourName
      ? [{ id: product.colourAttributeId, values: [{ value: colourName }] }]
      : undefined,
  });
  // Gift cards and the like have a picture but no colour to choose.
  if (!product.division) return SINGLE_PICTURE_VIEWS.map((view) => group(view));
  // First means first among the product's own colours, not among those asked for, so a request
  // without that colour gets no video.
  const isFirst = (colourName: string) => colourName === product.colours[0]?.name;
  const filmed = colourNames.filter((name) => product.film && isFirst(name));
  // The film's crew had no time for the details of the other colours.
  const hasView = (colourName: string, view: View) =>
    !product.film || isFirst(colourName) || !DETAILS.includes(view);
  // Groups run view by view, and within a view colour by colour. A product's two colours give 12
  // groups without a film; with one, the second colour lacks both details and a video is added,
  // which makes 11 before tear sheets.
  return [
    ...VIEWS.flatMap((view) =>
      colourNames.filter((name) => hasView(name, view)).map((colourName) => group(view, colourName)),
    ),
    ...filmed.map((colourName) => group('video', colourName)),
    ...(product.kind === 'homeGood' ? tearSheetGroups(origin, product, colourNames) : []),
  ];
}
