/**
 * Browsers put the cursor at the end of a text that the app has changed. This keeps its distance from there, as
 * iPhones do. It is called with what the field holds while somebody types.
 */
export function keepCursor(typed: string): void {
  const field = document.activeElement;
  const isText = field instanceof HTMLInputElement || field instanceof HTMLTextAreaElement;
  // A field for e-mail addresses tells no place.
  if (!isText || field.selectionEnd === null || field.value !== typed) return;

  const distance = typed.length - field.selectionEnd;
  queueMicrotask(() => {
    if (field.value === typed) return;
    const place = Math.max(0, field.value.length - distance);
    field.setSelectionRange(place, place);
  });
}
