/** Keeps `value` for the first taker, so that a screen which is drawn anew does not find it stale. */
export function handOver<Value>(value: Value): () => Value | undefined {
  let held: Value | undefined = value;
  return () => {
    const taken = held;
    held = undefined;
    return taken;
  };
}
