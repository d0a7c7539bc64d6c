import { useContext } from 'react';
import { EngagementContext } from '@/features/engagement/renderer/EngagementContext';

/** The press handler of a block's link; nothing when it has none. */
export function useLink(link: string | undefined): (() => void) | undefined {
  const { handleAction } = useContext(EngagementContext);
  return link ? () => handleAction({ type: 'deep-link', value: link }) : undefined;
}
