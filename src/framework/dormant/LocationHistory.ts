import type { Navigator } from '@/framework/navigator/types';
import {
  type Location,
  type LocationDescriptor,
  normalizeLocationDescriptor,
  stringifyLocation,
} from '@/framework/router/location';
import { Navigation } from '@/platform/navigation/Navigation';

/** The selected tab's screens as a browser's history, for an app that goes through them in both directions. */
export class LocationHistory {
  /** How the location was reached. */
  action: 'PUSH' | 'POP' | 'REPLACE' = 'POP';
  /** What `go` has closed, nearest first. Any other change of location forgets it. */
  private ahead: Location[] = [];
  private readonly blocks = new Set<symbol>();

  constructor(private readonly navigator: Navigator) {
    let { location: previous } = navigator;
    navigator.listen((location) => {
      this.action = this.entries.includes(previous) ? 'PUSH' : 'POP';
      this.ahead = [];
      previous = location;
    });
  }

  get length(): number {
    return this.entries.length;
  }

  async push(to: LocationDescriptor, data?: object): Promise<void> {
    if (this.blocks.size === 0) await this.navigator.push(to, data);
  }

  /** Like `push`, but the top screen goes, unless it is its tab's first. */
  async replace(to: LocationDescriptor, data?: object): Promise<void> {
    const { location } = this.navigator;
    const { stacks, selectedIndex } = Navigation.getTabs();
    await this.push(to, data);
    if (this.navigator.location === location) return;
    await Navigation.pop(stacks[selectedIndex]?.at(-1) ?? '');
    this.action = 'REPLACE';
  }

  /** Closes that many screens when negative, and reopens that many of those so closed when positive. */
  async go(steps: number): Promise<void> {
    for (let step = 0; step < Math.abs(steps); step++) await (steps < 0 ? this.goBack() : this.goForward());
  }

  async goBack(): Promise<void> {
    if (this.length <= 1) return;
    const ahead = [this.navigator.location, ...this.ahead];
    await this.navigator.pop();
    this.ahead = ahead;
  }

  async goForward(): Promise<void> {
    const [next, ...ahead] = this.ahead;
    if (!next) return;
    await this.push(next);
    this.ahead = ahead;
  }

  /** Nothing is pushed until the returned function is called. */
  block(): () => void {
    const block = Symbol('block');
    this.blocks.add(block);
    return () => void this.blocks.delete(block);
  }

  createHref(to: LocationDescriptor): string {
    return stringifyLocation(normalizeLocationDescriptor(to));
  }

  /** Names the screen in front. */
  updateTitle(text: string): void {
    const { stacks, selectedIndex } = Navigation.getTabs();
    Navigation.mergeOptions(stacks[selectedIndex]?.at(-1) ?? '', { topBar: { title: { text } } });
  }

  private get entries(): Location[] {
    return this.navigator.stacks[this.navigator.activeStack ?? 0]?.children ?? [];
  }
}
