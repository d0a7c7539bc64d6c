export const Brands = {
  TAMSEL: 'tamsel',
  VEVOZADURODU: 'vevozadurodu',
} as const;
export type Brands = (typeof Brands)[keyof typeof Brands];

/** One value for each brand. */
export type BrandObject<T> = Record<Brands, T>;
