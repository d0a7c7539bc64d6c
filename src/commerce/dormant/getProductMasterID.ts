/*
 * Gives a master product its own id, and another product its master's if there is one.
 */
import type { NormalizedProduct } from '@/commerce/records/product';

export const getProductMasterID = ({ id, type, master }: NormalizedProduct): string | undefined =>
  type?.master ? id : master?.id;
