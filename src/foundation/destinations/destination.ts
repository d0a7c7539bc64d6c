/** A path with its route data, in the order that the navigator takes them: `navigator.open(...toProduct(id))`. */
export type Destination = readonly [path: string, data?: object];
