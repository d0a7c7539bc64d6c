import type { Sandbox } from '@/sandbox/createSandbox';
import type { NativeField } from '@/testing/nativeText';
import type { Clock } from './Clock';
import type { Fonts } from './layout/Fonts';

export type OS = 'ios' | 'android';

/** The members of a native module that matter. Any other function of it does nothing. */
export type NativeModule = Record<string, unknown>;

export interface Screen {
  width: number;
  height: number;
  /** Pixels to a point. */
  scale: number;
  /** The system's setting for larger text. */
  fontScale: number;
  /** What the system's bars cover. */
  insets: { top: number; bottom: number; left: number; right: number };
}

/** What decides how the app is laid out. */
export interface Device {
  os: OS;
  screen: Screen;
  fonts: Fonts;
}

/** What the fakes of one phone share. */
export interface Hardware extends Device {
  clock: Clock;
  shop: Sandbox & { origin: string };
  /** Milliseconds by which each of the shop's answers comes late, as on a slow network. */
  answerDelay: number;
  storage: Map<string, string>;
  /** By keychain service, "/" and item name. */
  keychain: Map<string, string>;
  /** It has no window then, and so none of a window's measures. */
  isInBackground: boolean;
  /** VoiceOver or TalkBack is on. */
  hasScreenReader: boolean;
  /** The launcher's. On Android a change of it ends the app's window. */
  icon?: string;
  /** What the app has opened in others. */
  openedOutside: string[];
  /** No other app opens anything. */
  lacksOtherApps?: boolean;
  /** What the native driver moves without an end, at every frame. */
  loops: Set<number>;
  /** What a release build has compiled in. */
  settings?: object;
  /** Fails the run. */
  report(problem: string): void;
  /** Sends a device event to the app. */
  emit(name: string, payload: object): void;
}

export interface Point {
  x: number;
  y: number;
}

/** What a component sends to its native view: its style's members stand among the others. */
export interface Props extends NativeField {
  [name: string]: unknown;
  contentOffset?: Point;
  fontFamily?: string;
  fontSize?: number;
  fontStyle?: string;
  fontWeight?: string | number;
  letterSpacing?: number;
  lineHeight?: number;
}

export interface NativeView {
  tag: number;
  type: string;
  props: Props;
  children: NativeView[];
  /** React's own handle, to which events are addressed. */
  instance: unknown;
}
