import { AccountMixin } from './AccountMixin';
import { Base } from './Base';
import { CartMixin } from './CartMixin';
import { ProductRecommendationMixin } from './ProductRecommendationMixin';

/** A commercetools project with its cart and accounts, for an app that sells through it. This one shows its catalogue. */
export class CommercetoolsShop extends AccountMixin(CartMixin(ProductRecommendationMixin(Base))) {}
