/*
 * Maps readable constructor arguments to the protocol's short keys for hits, collected items and
 * traffic sources. The base class a type extends decides how it is used: a Hit is sent, while a
 * CollectedItem or Action waits in the client until a hit carries it. Optional arguments left
 * undefined remain as keys here and vanish when the query text is written. Callers reach the
 * classes through the exported Hits object.
 */
import { Action, CollectedItem, type Experiment, Hit, type ProtocolValue } from './ParameterSet';

/**
 * Within this module the name hides the platform's global Event.
 */
class Event extends Hit {
  constructor(
    category: ProtocolValue,
    action: ProtocolValue,
    label?: ProtocolValue,
    value?: ProtocolValue,
    experiment?: Experiment,
  ) {
    // With 'Home', 'click' and 'Hero' the query reads t=event&ec=Home&ea=click&el=Hero, without
    // ev. A value of 0 would still be sent.
    super('event', { ec: category, ea: action, el: label, ev: value }, experiment);
  }
}

class Exception extends Hit {
  constructor(description: ProtocolValue, fatal?: ProtocolValue) {
    super('exception', { exd: description, exf: fatal });
  }
}

class Item extends Hit {
  constructor(
    transactionId: ProtocolValue,
    name: ProtocolValue,
    price?: ProtocolValue,
    quantity?: ProtocolValue,
    code?: ProtocolValue,
    variation?: ProtocolValue,
    currency?: ProtocolValue,
    experiment?: Experiment,
  ) {
    // The transaction ID uses the same key, ti, as Transaction, which ties an item to its order.
    super(
      'item',
      { ti: transactionId, in: name, ip: price, iq: quantity, ic: code, iv: variation, cu: currency },
      experiment,
    );
  }
}

class PageView extends Hit {
  constructor(host: ProtocolValue, path: ProtocolValue, title?: ProtocolValue, experiment?: Experiment) {
    // The experiment's xid and xvar are merged after these fields by Hit; without an experiment
    // nothing is added.
    super('pageview', { dh: host, dp: path, dt: title }, experiment);
  }
}

class ScreenView extends Hit {
  constructor(
    appName: ProtocolValue,
    screenName: ProtocolValue,
    appVersion?: ProtocolValue,
    appId?: ProtocolValue,
    installerId?: ProtocolValue,
    experiment?: Experiment,
  ) {
    // The screen name goes into cd, while the keys starting with 'a' describe the app.
    super(
      'screenview',
      { an: appName, cd: screenName, av: appVersion, aid: appId, aiid: installerId },
      experiment,
    );
  }
}

class Social extends Hit {
  constructor(action: ProtocolValue, network: ProtocolValue, target: ProtocolValue, experiment?: Experiment) {
    super('social', { sa: action, sn: network, st: target }, experiment);
  }
}

class Timing extends Hit {
  constructor(
    category: ProtocolValue,
    variable: ProtocolValue,
    time: ProtocolValue,
    label?: ProtocolValue,
    experiment?: Experiment,
  ) {
    super('timing', { utc: category, utv: variable, utt: time, utl: label }, experiment);
  }
}

/**
 * Shipping precedes tax in this argument list, the reverse of Actions.Purchase, so positional
 * arguments cannot be copied from one to the other.
 */
class Transaction extends Hit {
  constructor(
    id: ProtocolValue,
    affiliation?: ProtocolValue,
    revenue?: ProtocolValue,
    shipping?: ProtocolValue,
    tax?: ProtocolValue,
    currency?: ProtocolValue,
    experiment?: Experiment,
  ) {
    super(
      'transaction',
      { ti: id, ta: affiliation, tr: revenue, ts: shipping, tt: tax, cu: currency },
      experiment,
    );
  }
}

class Product extends CollectedItem {
  constructor(
    id: ProtocolValue,
    name?: ProtocolValue,
    brand?: ProtocolValue,
    category?: ProtocolValue,
    variant?: ProtocolValue,
    coupon?: ProtocolValue,
    price?: ProtocolValue,
    quantity?: ProtocolValue,
    position?: ProtocolValue,
  ) {
    // Keys carry no number yet. The client adds it when sending, so cc on the first product
    // becomes pr1cc and cannot collide with the cc of a traffic source.
    super('product', {
      id,
      nm: name,
      br: brand,
      ca: category,
      va: variant,
      cc: coupon,
      pr: price,
      qt: quantity,
      ps: position,
    });
  }
}

/**
 * The promotion's click is a separate action; this item alone says which promotion was shown.
 */
class Promo extends CollectedItem {
  constructor(id: ProtocolValue, name?: ProtocolValue, creative?: ProtocolValue, position?: ProtocolValue) {
    super('promo', { id, nm: name, cr: creative, ps: position });
  }
}

class Impression extends CollectedItem {
  constructor(
    id: ProtocolValue,
    name?: ProtocolValue,
    list?: ProtocolValue,
    brand?: ProtocolValue,
    category?: ProtocolValue,
    variant?: ProtocolValue,
    position?: ProtocolValue,
    price?: ProtocolValue,
  ) {
    // The client strips list from the fields and sends it once per group as the list's name, so
    // impressions with the same list share one il number.
    super('impression', {
      list,
      id,
      nm: name,
      br: brand,
      ca: category,
      va: variant,
      ps: position,
      pr: price,
    });
  }
}

/**
 * Expands to six keys, utm_id to utm_content, so a misspelt key fails to compile.
 */
type UtmKey = `utm_${'id' | 'source' | 'medium' | 'campaign' | 'term' | 'content'}`;

/**
 * An Action although exported among the hits: it must be given to the client's set, not its send.
 */
class TrafficSource extends Action {
  constructor(utm: Partial<Record<UtmKey, string>>) {
    super('traffic', {
      ci: utm.utm_id,
      cs: utm.utm_source,
      cm: utm.utm_medium,
      cn: utm.utm_campaign,
      ck: utm.utm_term,
      cc: utm.utm_content,
    });
  }
}

export const Hits = {
  Event,
  Exception,
  Impression,
  Item,
  PageView,
  Product,
  Promo,
  ScreenView,
  Social,
  Timing,
  TrafficSource,
  Transaction,
};
