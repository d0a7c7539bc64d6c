import type { CommonDataSource } from '@/commerce/common/CommonDataSource';
import { Base } from './Base';
import { AccountMixin } from './mixins/AccountMixin';
import { CartMixin } from './mixins/CartMixin';
import { ProductCatalogMixin } from './mixins/ProductCatalogMixin';

/** Answers from fixtures and keeps its cart, orders and accounts in memory, so the app can run with no backend. */
export class MockCommerceDataSource
  extends AccountMixin(CartMixin(ProductCatalogMixin(Base)))
  implements CommonDataSource {}
