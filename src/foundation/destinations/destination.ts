/** A path with its route data, in the order that the navigator takes them: `navigator.open(...toProduct(id))`. */
export type Destination = readonly [path: string, data?: object];

/** A template whose values are percent-encoded, so that none of them can change the shape of the path. */
export const path = (texts: TemplateStringsArray, ...values: string[]): string =>
  String.raw({ raw: texts }, ...values.map(encodeURIComponent));
