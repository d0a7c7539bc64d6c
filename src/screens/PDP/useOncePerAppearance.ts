/*
 * Brings together an appearance and a subject, which may come in either order. An appearance sets
 * `isPending`; the report or a disappearance clears it.
 */
import { useEffect, useRef } from 'react';
import { useComponentDidAppear, useComponentDidDisappear } from '@/platform/navigation/hooks';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';

/** Calls `report` once each time the screen appears, as soon as there is a `subject` too. */
export function useOncePerAppearance<T>(
  componentId: string,
  subject: T | undefined,
  report: (subject: T) => void,
): void {
  const isPending = useRef(false);

  const reportIfDue = (current: T | undefined) => {
    if (!isPending.current || current === undefined) return;
    // Cleared before the call, so a subject that changes during the same appearance is not
    // reported again.
    isPending.current = false;
    report(current);
  };

  useComponentDidAppear(componentId, () => {
    isPending.current = true;
    reportIfDue(subject);
  });
  useComponentDidDisappear(componentId, () => {
    isPending.current = false;
  });

  const onSubjectChange = useEffectEvent(reportIfDue);
  useEffect(() => onSubjectChange(subject), [subject]);
}
