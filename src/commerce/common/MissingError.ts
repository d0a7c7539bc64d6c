/** The data source has no such thing. */
export class MissingError extends Error {}
