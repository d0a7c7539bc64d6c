import { useRef } from 'react';

/** Takes a blank at the end off at once, and puts it back with the next letter: "Mary Ann" is two words. */
export function useTrimmedTyping(value = ''): (text: string) => string {
  const endedInBlank = useRef(false);

  return (text) => {
    const isNextLetter = endedInBlank.current && text.length === value.length + 1 && text.startsWith(value);
    const typed = isNextLetter ? `${value} ${text.slice(-1)}` : text;
    endedInBlank.current = /\S\s$/.test(typed);
    return typed.trim();
  };
}
