import type {
  ImageGroupDocument,
  ProductDocument,
  VariantDocument,
  VariationAttributeDocument,
} from '@/commerce/wire/product';

export const attribute = (id: string, ...values: string[]): VariationAttributeDocument => ({
  id,
  name: id,
  values: values.map((value) => ({ name: value, value, orderable: true })),
});

/** A variant that can be bought. Its id is its values joined by "-". */
export const variantEntry = (
  values: Record<string, string>,
  members?: Partial<VariantDocument>,
): VariantDocument => ({
  product_id: Object.values(values).join('-'),
  variation_values: values,
  orderable: true,
  price: 100,
  ...members,
});

/** A group of one image, whose address is "/image/<view type>-<colour>". */
export const imageGroup = (
  viewType: string,
  color?: string,
  colorOptionId = 'colorname',
): ImageGroupDocument => ({
  view_type: viewType,
  images: [{ link: `/image/${viewType}-${color ?? 'any'}` }],
  variation_attributes: color ? [attribute(colorOptionId, color)] : undefined,
});

export const masterDocument = (members?: Partial<ProductDocument>): ProductDocument => ({
  id: 'shirt',
  name: 'Oxford Shirt',
  type: { master: true },
  master: { master_id: members?.id ?? 'shirt' },
  ...members,
});
