/*
 * Reports the view of a screen under its title, or its path where it has none. Finding the title
 * may fail as well, and is recorded like a failed report.
 */
import { recordFailure } from '@/platform/failures/recordFailure';
import { resolveTitle } from './resolveRoute';
import type { ActivatedRoute, RouteAnalytics } from './types';

export async function trackView(
  analytics: RouteAnalytics | undefined,
  route: ActivatedRoute,
  path = '',
): Promise<void> {
  if (!analytics || route.disableTracking) return;
  try {
    await analytics.screenview((await resolveTitle(route)) ?? path, { url: path });
  } catch (error) {
    // A lost report must not disturb the screen.
    recordFailure(error);
  }
}
