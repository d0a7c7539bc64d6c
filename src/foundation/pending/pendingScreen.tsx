/*
 * Stands a plain notice in for a route's screen, under the title of the activated route. The title
 * is resolved after the first render, so the notice is drawn without one until then.
 */
import { useEffect, useState } from 'react';
import { logError } from '@/foundation/errors/logError';
import { NoticeScreen } from '@/foundation/navigation/NoticeScreen';
import { useActivatedRoute } from '@/framework/navigator/routeHooks';
import { resolveTitle } from '@/framework/router/resolveRoute';
import type { ScreenComponent, ScreenProps } from '@/framework/router/types';
import type { PendingFeature } from './pending';

function NotAvailable({ componentId }: ScreenProps) {
  const route = useActivatedRoute();
  const [title, setTitle] = useState<string>();

  useEffect(() => {
    // A title that fails to resolve is only logged; the notice stays up.
    if (route) resolveTitle(route).then(setTitle, logError);
  }, [route]);

  // With no route or no style, `undefined !== false` keeps `bare` true.
  return (
    <NoticeScreen
      componentId={componentId}
      bare={route?.topBarStyle?.visible !== false}
      title={title}
      heading="Not available"
      message="This part of the app is not available yet."
    />
  );
}

/**
 * One shared loader gives each pending route the same component, whatever its feature.
 */
const loadNotAvailable = async () => NotAvailable;

/** Stands in for a route's `loadComponent`. */
export function pendingScreen(_feature: PendingFeature): () => Promise<ScreenComponent> {
  return loadNotAvailable;
}
