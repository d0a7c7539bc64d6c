/*
 * Stacks the mixins into one base class, from the request layer outwards. Each mixin extends the
 * class inside its parentheses, so it can use or override what lies further in, and what `super`
 * reaches depends on this order.
 */
import { DemandwareBase } from './DemandwareBase';
import { AccountMixin } from './mixins/AccountMixin';
import { CartLinesMixin } from './mixins/CartLinesMixin';
import { CartMixin } from './mixins/CartMixin';
import { ContentMixin } from './mixins/ContentMixin';
import { OrderMixin } from './mixins/OrderMixin';
import { PaymentMixin } from './mixins/PaymentMixin';
import { ProductCatalogMixin } from './mixins/ProductCatalogMixin';
import { ProductListMixin } from './mixins/ProductListMixin';
import { ProductMixin } from './mixins/ProductMixin';
import { ShippingMixin } from './mixins/ShippingMixin';
import { StoreMixin } from './mixins/StoreMixin';

/**
 * `DemandwareBase` lies innermost, which gives the mixins above it the same helpers for sending
 * requests and reading documents.
 */
const Catalogue = ProductCatalogMixin(ProductMixin(DemandwareBase));
const Checkout = OrderMixin(PaymentMixin(ShippingMixin(CartLinesMixin(CartMixin(Catalogue)))));
const Customer = ProductListMixin(AccountMixin(Checkout));

/** The operations that `DataSource` and `CommerceCloudDataSource` share, one family per mixin. */
export abstract class ShopApiClient extends ContentMixin(StoreMixin(Customer)) {}
