import type { PropsWithChildren } from 'react';
import { useActionHandler } from '@/features/engagement/actions/useActionHandler';
import { useShallowMemo } from '@/foundation/hooks/useShallowMemo';
import { builtInBlocks } from './builtInBlocks';
import { registerBlocks } from './EngagementBlockRegistry';
import { EngagementContext, type EngagementContextValue } from './EngagementContext';

registerBlocks(builtInBlocks);

type Props = Partial<EngagementContextValue> & {
  /** Onboarding has no wardrobe to lead to. */
  fromOnboarding?: boolean;
};

/** What blocks need around them. `EngagementComp` brings its own; a screen that draws single blocks uses this. */
export function EngagementProvider({ fromOnboarding, children, ...settings }: PropsWithChildren<Props>) {
  const handleAction = useActionHandler(fromOnboarding);
  const value = useShallowMemo({ handleAction, ...settings, cardPosition: settings.cardPosition ?? 0 });

  return <EngagementContext value={value}>{children}</EngagementContext>;
}
