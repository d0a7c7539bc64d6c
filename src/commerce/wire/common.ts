/** The shop API wraps every collection in this; `data` is left out when the collection is empty. */
export interface ListResult<T> {
  count?: number;
  total?: number;
  data?: T[];
}

/** Attributes that the retailer added to a document. Their names always start with `c_`. */
export interface CustomAttributes {
  [name: `c_${string}`]: unknown;
}

export interface LinkDocument {
  address_id?: string;
  link?: string;
  title?: string;
}

/** The body of an error answer. */
export interface FaultDocument {
  fault?: {
    type?: string;
    message?: string;
    arguments?: { basketIds?: string; [name: string]: unknown };
  };
}
