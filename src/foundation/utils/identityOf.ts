const numbers = new WeakMap<object, number>();
let last = 0;

/** A number of the object's own, for the key of a query that must ask again for a new object, even an equal one. */
export function identityOf(thing: object): number {
  const number = numbers.get(thing) ?? ++last;
  numbers.set(thing, number);
  return number;
}
