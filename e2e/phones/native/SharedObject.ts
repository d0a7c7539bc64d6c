type Listener = (payload?: unknown) => void;

/** The base of Expo's modules and of the native objects that they hand out. None of them ever sends an event. */
export class SharedObject {
  addListener(_name: string, _listener: Listener) {
    return { remove() {} };
  }

  removeListener() {}

  removeAllListeners() {}

  release() {}
}
