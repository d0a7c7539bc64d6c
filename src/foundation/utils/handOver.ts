const FRESH_MS = 3000;

/**
 * Keeps what was asked for at a press until the screen that it opens takes it. There is nothing for a
 * second taker, or a late one: it asks anew.
 */
export function handOver<Value>(value: Value): () => Value | undefined {
  const deadline = Date.now() + FRESH_MS;
  let held: Value | undefined = value;
  return () => {
    const taken = Date.now() < deadline ? held : undefined;
    held = undefined;
    return taken;
  };
}
