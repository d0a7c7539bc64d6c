import type { CommonDataSource } from '@/commerce/common/CommonDataSource';
import { Base } from './Base';
import { AccountMixin } from './mixins/AccountMixin';
import { CartMixin } from './mixins/CartMixin';
import { ProductCatalogMixin } from './mixins/ProductCatalogMixin';
import { ProductRecommendationMixin } from './mixins/ProductRecommendationMixin';

/** The catalogue, cart and account of a commercetools project. */
export class CommercetoolsDataSource
  extends AccountMixin(CartMixin(ProductCatalogMixin(ProductRecommendationMixin(Base))))
  implements CommonDataSource {}
