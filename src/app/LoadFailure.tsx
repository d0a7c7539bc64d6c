import { useEffect } from 'react';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { NoticeScreen } from '@/foundation/navigation/NoticeScreen';
import { RetryButton } from '@/foundation/navigation/RetryButton';
import { VersionOverlay } from '@/framework/devMenu/VersionOverlay';
import { Navigation } from '@/platform/navigation/Navigation';
import type { LoadFailureProps } from '@/platform/navigation/views/types';

/** Shown in place of a screen whose code could not be loaded, or that threw while drawing. */
export function LoadFailure({ componentId, error, retry }: LoadFailureProps) {
  useEffect(() => logError(error), [error]);
  // A first tab that failed under its intro must not keep the shopper from the others.
  useEffect(() => Navigation.mergeOptions(componentId, { bottomTabs: { visible: true } }), [componentId]);

  return (
    // The overlay's menu tells a developer what has failed.
    <VersionOverlay>
      <NoticeScreen
        componentId={componentId}
        heading={string(keys.errors.error)}
        message={string(keys.errors.common)}
      >
        <RetryButton onPress={retry} />
      </NoticeScreen>
    </VersionOverlay>
  );
}
