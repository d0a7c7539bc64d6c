/**
 * Takes null members and entries out, and gives the same value. In place, as building it anew would take several times as
 * long as the parsing did. A launch has some 20,000 values, so it is called for what may hold a null alone.
 */
export function removeNulls<Value>(value: Value): Value {
  if (Array.isArray(value)) {
    let kept = 0;
    for (const entry of value) {
      if (entry === null) continue;
      if (typeof entry === 'object') removeNulls(entry);
      value[kept++] = entry;
    }
    value.length = kept;
  } else if (typeof value === 'object' && value !== null) {
    for (const name in value) {
      const member = value[name];
      if (member === null) delete value[name];
      else if (typeof member === 'object') removeNulls(member);
    }
  }
  return value;
}

/** Reads a backend's JSON. Some backends send null for what is empty, others leave it out: here it is always left out. */
export const parseDocument = (text: string) => removeNulls(JSON.parse(text));
