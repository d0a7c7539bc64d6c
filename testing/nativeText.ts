export interface NativeField {
  maxLength?: number;
  secureTextEntry?: boolean;
  keyboardType?: string;
}

/** An iPhone's smart punctuation, which React Native cannot turn off. */
const curled = (text: string) =>
  text
    .replace(/(^|[\s(])'/g, '$1‘')
    .replace(/(^|[\s(])"/g, '$1“')
    .replaceAll("'", '’')
    .replaceAll('"', '”')
    .replaceAll('--', '—');

/** What the app hears of a text that somebody enters: the phone's own field has changed and cut it by then. */
export function nativeText(os: 'ios' | 'android', field: NativeField, text: string): string {
  const hasSmartPunctuation =
    os === 'ios' && !field.secureTextEntry && (field.keyboardType ?? 'default') === 'default';
  return (hasSmartPunctuation ? curled(text) : text).slice(0, field.maxLength);
}
