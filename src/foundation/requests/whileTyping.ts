interface EarlierQuery {
  queryKey: readonly unknown[];
}

/** What was found for a text stands in while the shopper types on, and for no other text. The key ends with the text. */
export const whileTyping =
  (text: string) =>
  <Found>(found: Found | undefined, earlier?: EarlierQuery): Found | undefined => {
    const foundFor = String(earlier?.queryKey.at(-1));
    return text.startsWith(foundFor) || foundFor.startsWith(text) ? found : undefined;
  };
