interface EarlierQuery {
  queryKey: readonly unknown[];
}

/** Whether one of the texts comes of typing on, or deleting, at the end of the other. */
export const isTypedOn = (text: string, earlier: string) =>
  text.startsWith(earlier) || earlier.startsWith(text);

/** What was found for a text stands in while the shopper types on, and for no other text. The key ends with the text. */
export const whileTyping =
  (text: string) =>
  <Found>(found: Found | undefined, earlier?: EarlierQuery): Found | undefined =>
    isTypedOn(text, String(earlier?.queryKey.at(-1))) ? found : undefined;
