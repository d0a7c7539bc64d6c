import qs from 'qs';

export type ProtocolValue = string | number | undefined;
export type ProtocolParameters = Record<string, ProtocolValue>;

/** Measurement-protocol parameters that can be written as query text. */
export class ParameterSet {
  constructor(public parameters: ProtocolParameters) {}

  set(extra: ProtocolParameters) {
    this.parameters = { ...this.parameters, ...extra };
  }

  replace(parameters: ProtocolParameters) {
    this.parameters = parameters;
  }

  toQueryString(): string {
    return qs.stringify(this.parameters);
  }
}

export class Experiment extends ParameterSet {
  constructor(id: string, variant: string) {
    super({ xid: id, xvar: variant });
  }
}

export class Hit extends ParameterSet {
  constructor(type: string, parameters: ProtocolParameters, experiment?: Experiment) {
    super({ t: type, ...parameters, ...experiment?.parameters });
  }
}

/** Waits in the client for the next hit. A later action replaces an earlier one of its kind. */
export class Action extends ParameterSet {
  constructor(
    readonly kind: 'product' | 'promotion' | 'traffic',
    parameters: ProtocolParameters,
  ) {
    super(parameters);
  }
}

/** Waits in the client for the next hit, numbered among the items of its kind. */
export class CollectedItem extends ParameterSet {
  constructor(
    readonly kind: 'product' | 'promo' | 'impression',
    parameters: ProtocolParameters,
  ) {
    super(parameters);
  }
}
