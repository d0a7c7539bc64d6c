import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { asTyped, type FieldKind, isEchoed, readField, type TypedText } from '@/foundation/forms/fieldKinds';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import type { FormTextInputProps } from './types';

/**
 * What a field shows: while it has the focus what was typed there, as each change from the app ends a dictation or a word in
 * progress. It is the form's value once the field is left, or as soon as the form has another one than was read.
 */
export function useTyping(
  kind: FieldKind,
  { value, maxLength, trimValueOnEventChangText, onFilled }: FormTextInputProps,
) {
  const [isFocused, setFocused] = useState(false);
  const [typed, setTyped] = useState<TypedText>();
  const current = isFocused && typed?.value === value ? typed : undefined;
  const shown = current ? current.shown : value;

  // Of the quick keys that a busy phone tells of together, each follows the one before.
  const before = useRef(asTyped());
  useLayoutEffect(() => {
    before.current = current ?? asTyped(value);
  });

  // A phone may report one text twice, also once the form has made another of it or the field has been left.
  const latest = useRef(asTyped());

  const tellFilled = useEffectEvent(({ shown: text, surplus }: TypedText) => {
    if (text.length === maxLength) onFilled?.(surplus);
  });
  useEffect(() => {
    if (current) tellFilled(current);
  }, [current]);

  /** Stops the typing in a full field. Earlier it would also cut short what a phone fills in, which is for the form to judge. */
  function getNativeLimit(): number | undefined {
    if (maxLength === undefined || isEchoed(kind)) return undefined;
    const { length } = shown ?? '';
    // An iPhone has one sign for three full stops.
    const room = maxLength - (value ?? '').trim().length + (shown ?? '').trim().length;
    return kind === 'message' || (isFocused && room <= length) ? Math.max(room, length) : undefined;
  }

  return {
    isFocused,
    shown,
    nativeLimit: getNativeLimit(),

    read(arrived: string): TypedText {
      const isRepeated = !isEchoed(kind) && arrived === latest.current.arrived;
      const next = isRepeated ? latest.current : readField(kind, arrived, before.current, maxLength);
      if (trimValueOnEventChangText) next.value = next.value.trim();
      before.current = next;
      latest.current = next;
      setTyped(next);
      return next;
    },

    followFocus(hasFocus: boolean) {
      setFocused(hasFocus);
      setTyped(undefined);
    },
  };
}
