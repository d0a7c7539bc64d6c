import type { CommerceDataSource } from '@/commerce/types';
import { AccountMixin } from './AccountMixin';
import { Base } from './Base';
import { CartMixin } from './CartMixin';

/** The mock with a cart, orders and accounts, all kept in memory, for an app that sells with no backend. */
export class MockShop extends AccountMixin(CartMixin(Base)) implements Partial<CommerceDataSource> {}
