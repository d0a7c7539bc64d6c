export const Brands = {
  TAMSEL: 'tamsel',
  VEVOZADURODU: 'vevozadurodu',
} as const;
export type Brands = (typeof Brands)[keyof typeof Brands];
