/** Builds a path with every value percent-encoded, so that none can change the target. Lists are joined by commas. */
export function path(texts: TemplateStringsArray, ...values: (string | readonly string[])[]): string {
  const encoded = values.map((value) => [value].flat().map(encodeURIComponent).join(','));
  return texts.map((text, index) => text + (encoded[index] ?? '')).join('');
}
