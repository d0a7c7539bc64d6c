import { useRef } from 'react';
import { announce } from '@/platform/accessibility/announce';
import { useWhenInView } from '@/platform/navigation/useWhenInView';

/** Says each message but the first, which belongs to the screen as the shopper has found it. */
export function useChangeAnnouncement(message: string, say = announce): void {
  const said = useRef(message);

  useWhenInView(message, () => {
    if (said.current !== message) say(message);
    said.current = message;
  });
}
