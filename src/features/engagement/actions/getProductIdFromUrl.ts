/** A product's page lies two categories deep: "//host/men/polo-shirts/123456.html". */
const PRODUCT_PAGE = /^[^/]*\/\/(?:[^/?#]*\/){3}((?:CYO)?\d+\w?(?:-[^-/?#.]*)?)\.html/;

export const getProductIdFromUrl = (address?: string): string | null =>
  PRODUCT_PAGE.exec(address ?? '')?.[1] ?? null;
