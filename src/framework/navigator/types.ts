import type { Destination } from '@/foundation/destinations/destination';
import type { Location, LocationDescriptor } from '@/framework/router/location';
import type { ActivatedRoute, ScreenProps } from '@/framework/router/types';

export interface RouteScreenProps extends ScreenProps {
  activatedRoute?: ActivatedRoute;
}

/**
 * Opens screens by path. Its functions are bound, so they may be handed on, and they never reject. A screen that is
 * ready only after the shopper has reached another one does not open.
 */
export interface Navigator {
  /** Shows the path's screen in its own tab, or on the selected tab when it belongs to none. */
  open(to: LocationDescriptor, data?: object): Promise<void>;
  /** Like `open`, once it is known where to. Until then the screen in front shows that it is waiting. */
  openWhenReady(coming: Promise<Destination | undefined>): Promise<void>;
  /**
   * Puts the path's screen over that one, where it waits for a shopper who has gone to another tab. Tells whether that
   * screen was still there.
   */
  openOver(screenId: string, to: LocationDescriptor, data?: object): Promise<boolean>;
  /** Puts the path's screen on top of the selected tab. */
  push(to: LocationDescriptor, data?: object): Promise<void>;
  /** Closes the top screen of the selected tab. */
  pop(): Promise<void>;
  listen(listener: (location: Location) => void): () => void;
  observeLoading(listener: (loading: boolean) => void): () => void;
  /** Calls `resolver` with the activated route before each screen of that route id is made. */
  registerResolver(id: string, resolver: (route: ActivatedRoute) => void): void;
  /** Where the top screen of the selected tab is. */
  readonly location: Location;
  /** The index of the selected tab. */
  readonly activeStack?: number;
  readonly stacks: { children: Location[] }[];
}
