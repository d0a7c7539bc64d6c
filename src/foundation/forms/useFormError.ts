import { useState } from 'react';

/**
 * A form's error, and what sets it. It is about what was sent, and goes once that is changed, also while the answer is on its
 * way.
 */
export function useFormError<Sent>(current: Sent): [string, (text: string, about: Sent) => void] {
  const [error, setError] = useState<{ text: string; about: Sent }>();
  return [error && error.about === current ? error.text : '', (text, about) => setError({ text, about })];
}
