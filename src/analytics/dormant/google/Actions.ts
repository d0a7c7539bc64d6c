/*
 * Defines the actions that can accompany a hit, each fixing its own action name and mapping
 * readable arguments to protocol keys. Those of kind 'product' compete for one slot in the client,
 * so the last one set before a hit wins. PromoClick has its own kind and can travel beside a
 * product action.
 */
import { Action, type ProtocolValue } from './ParameterSet';

class Add extends Action {
  constructor() {
    super('product', { pa: 'add' });
  }
}

class Remove extends Action {
  constructor() {
    super('product', { pa: 'remove' });
  }
}

class Checkout extends Action {
  constructor(step?: ProtocolValue, option?: ProtocolValue) {
    super('product', { pa: 'checkout', cos: step, col: option });
  }
}

class CheckoutOption extends Action {
  constructor(step?: ProtocolValue, option?: ProtocolValue) {
    super('product', { pa: 'checkout_option', cos: step, col: option });
  }
}

class Click extends Action {
  constructor(list?: ProtocolValue) {
    super('product', { pa: 'click', pal: list });
  }
}

class Detail extends Action {
  constructor(list?: ProtocolValue) {
    super('product', { pa: 'detail', pal: list });
  }
}

class Purchase extends Action {
  /**
   * Tax comes before shipping here, while Hits.Transaction takes shipping first; swapping them
   * would still compile.
   */
  constructor(
    id: ProtocolValue,
    affiliation?: ProtocolValue,
    revenue?: ProtocolValue,
    tax?: ProtocolValue,
    shipping?: ProtocolValue,
    coupon?: ProtocolValue,
  ) {
    super('product', {
      pa: 'purchase',
      ti: id,
      ta: affiliation,
      tr: revenue,
      tt: tax,
      ts: shipping,
      tcc: coupon,
    });
  }
}

class Refund extends Action {
  constructor(id: ProtocolValue, nonInteraction?: boolean) {
    // The flag goes out as 1 or 0. An omitted flag stays undefined, which leaves the key out of
    // the query, whereas false sends ni=0.
    const ni = nonInteraction === undefined ? undefined : Number(nonInteraction);
    super('product', { pa: 'refund', ti: id, ni });
  }
}

class PromoClick extends Action {
  constructor() {
    super('promotion', { promoa: 'click' });
  }
}

export const Actions = { Add, Checkout, CheckoutOption, Click, Detail, PromoClick, Purchase, Refund, Remove };
