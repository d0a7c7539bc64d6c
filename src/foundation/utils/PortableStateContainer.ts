/** Holds one value that screens share and that redraws nothing when it changes. */
export class PortableStateContainer<T> {
  constructor(public value: T) {}
}
