import { clamp } from 'es-toolkit/math/clamp';
import { sum } from 'es-toolkit/math/sum';
import { pick } from 'es-toolkit/object/pick';
import { findRefusedProps } from '@/testing/findRefusedProps';
import { FieldTexts } from './FieldTexts';
import { completed } from './fakeModule';
import { IosWindow, isPresented, labelOf } from './IosWindow';
import type { Frame, Frames, Layout } from './layout/Layout';
import { SoftKeyboard } from './SoftKeyboard';
import type { Hardware, NativeView, Point, Props } from './types';
import { WebPages } from './WebPages';

/** The native side reads only the second name of each. Not all of React Native's components translate the first. */
const SPOKEN = [
  ['aria-label', 'accessibilityLabel'],
  ['aria-live', 'accessibilityLiveRegion'],
] as const;

type Measured = (...numbers: number[]) => void;

const NOWHERE = { x: 0, y: 0, width: 0, height: 0 };

const isText = ({ type }: NativeView) => type === 'RCTText' || type === 'RCTVirtualText';

const holdsControl = ({ props, children }: NativeView): boolean =>
  props.accessible === true || children.some(holdsControl);

const clone = (view: NativeView, children: NativeView[], changed?: Props): NativeView => ({
  ...view,
  children,
  props: changed ? { ...view.props, ...changed } : view.props,
});

/** The part of a view's transform that moves it. Scaling and turning are left out. */
function shiftOf({ props }: NativeView): Point {
  const steps: { translateX?: unknown; translateY?: unknown }[] = Array.isArray(props.transform)
    ? props.transform
    : [];
  return {
    x: sum(steps.map(({ translateX }) => Number(translateX) || 0)),
    y: sum(steps.map(({ translateY }) => Number(translateY) || 0)),
  };
}

const isShown = ({ type, props }: NativeView) =>
  props.display !== 'none' &&
  props.opacity !== 0 &&
  props.activityState !== 0 &&
  props.visible !== false &&
  !type.includes('InputAccessory');

/** The views that are painted within this one. Of the screens in a stack it is the last. */
export function shownChildren({ type, children }: NativeView): NativeView[] {
  const shown = children.filter(isShown);
  const front = type.endsWith('ScreenStack')
    ? shown.findLast((child) => child.type === 'RNSScreen')
    : undefined;
  return front ? shown.filter((child) => child.type !== front.type || child === front) : shown;
}

/** The tree of native views that React's renderer builds, and the events that those views send back. */
export class NativeViews {
  roots: NativeView[] = [];
  /** How many times React has changed them. */
  commits = 0;
  private mounted = new Map<number, { view: NativeView; parent?: NativeView }>();
  private frames?: Frames;
  /** How far each scrolling view has been scrolled. */
  private readonly offsets = new Map<number, Point>();
  /** The ends beyond which Android has left views. */
  private readonly left = new Map<number, string | undefined>();
  private readonly told = new Map<number, string>();
  private announcement = 0;
  private presented?: NativeView[];
  /** Hears of each event before the script does. */
  onEvent?: (tag: number, name: string, payload?: object) => void;
  private dispatch?: (instance: unknown, name: string, payload: object) => void;
  private readonly window?: IosWindow;
  readonly webPages: WebPages;
  readonly texts: FieldTexts;
  readonly keyboard: SoftKeyboard;
  private room = 0;

  constructor(
    private readonly hardware: Hardware,
    private readonly layout: Layout,
  ) {
    this.keyboard = new SoftKeyboard(hardware, this);
    if (hardware.os === 'ios') this.window = new IosWindow(hardware, this);
    this.webPages = new WebPages(hardware, this);
    this.texts = new FieldTexts(hardware, this);
  }

  /** The view as React has last drawn it, unless it has gone. */
  get(tag: number): NativeView | undefined {
    return this.mounted.get(tag)?.view;
  }

  parentOf({ tag }: NativeView): NativeView | undefined {
    return this.mounted.get(tag)?.parent;
  }

  dragSheet() {
    this.window?.dragSheet();
  }

  /** What lies over a view and takes the touches meant for it. */
  coverOf(view: NativeView): string | undefined {
    return this.window?.coverOf(view);
  }

  fire(view: NativeView, name: string, payload?: object) {
    this.hardware.clock.guard(() => {
      this.onEvent?.(view.tag, name, payload);
      this.dispatch?.(view.instance, name, { target: view.tag, ...payload });
    });
  }

  /** Sends an event from every view of a type. */
  tellAll(type: string, name: string, payload: object) {
    for (const { view } of this.mounted.values()) if (view.type === type) this.fire(view, name, payload);
  }

  private getFrames(): Frames {
    this.frames ??= this.layout.layOut(this.roots);
    return this.frames;
  }

  frameOf({ tag }: NativeView): Frame | undefined {
    return this.getFrames().get(tag);
  }

  offsetOf({ tag }: NativeView): Point {
    return this.offsets.get(tag) ?? NOWHERE;
  }

  /** Where a view stands on the screen. */
  placeOf(view: NativeView) {
    const own = this.frameOf(view);
    if (!own) return NOWHERE;
    const place = { x: 0, y: 0, width: own.width, height: own.height };
    for (let frame: Frame | undefined = own; frame; frame = frame.parent) {
      const offset = frame.parent ? this.offsetOf(frame.parent.view) : NOWHERE;
      const shift = shiftOf(frame.view);
      place.x += frame.x + shift.x - offset.x;
      place.y += frame.y + shift.y - offset.y;
    }
    return place;
  }

  private readonly measuring = {
    measure: (view: NativeView, done: Measured) => {
      const { x, y, width, height } = this.placeOf(view);
      const frame = this.frameOf(view) ?? NOWHERE;
      done(frame.x, frame.y, width, height, x, y);
    },
    measureInWindow: (view: NativeView, done: Measured) => {
      const { x, y, width, height } = this.placeOf(view);
      done(x, y, width, height);
    },
    /** Unlike the others, it passes over what has been scrolled or moved between the two. */
    measureLayout: (view: NativeView, ancestor: NativeView, failed: () => void, done: Measured) => {
      const { width, height } = this.frameOf(view) ?? NOWHERE;
      let frame = this.frameOf(view);
      let [x, y] = [0, 0];
      for (; frame && frame.view.tag !== ancestor.tag; frame = frame.parent) {
        x += frame.x;
        y += frame.y;
      }
      if (frame) done(x, y, width, height);
      else failed();
    },
  };

  readonly uiManager = completed({
    ...this.measuring,
    createNode: (tag: number, type: string, _root: number, props: Props | null, instance: unknown) =>
      ({ tag, type, props: props ?? {}, children: [], instance }) satisfies NativeView,
    cloneNodeWithNewChildren: (view: NativeView) => clone(view, []),
    cloneNodeWithNewProps: (view: NativeView, props: Props) => clone(view, [...view.children], props),
    cloneNodeWithNewChildrenAndProps: (view: NativeView, props: Props) => clone(view, [], props),
    createChildSet: () => [],
    appendChild: (parent: NativeView, child: NativeView) => parent.children.push(child),
    appendChildToSet: (set: NativeView[], child: NativeView) => set.push(child),
    completeRoot: (_root: number, views: NativeView[]) => this.mount(views),
    registerEventHandler: (dispatch: NativeViews['dispatch']) => {
      this.dispatch = dispatch;
    },
    dispatchCommand: (view: NativeView, command: string, args: unknown[]) => {
      const [x, y] = args;
      if (view.type === 'RNCWebView') this.webPages.command(view, command, args);
      if (command === 'scrollTo') this.scroll(view, { x: Number(x), y: Number(y) });
      if (command === 'scrollToEnd')
        this.scroll(view, { x: Number.POSITIVE_INFINITY, y: Number.POSITIVE_INFINITY });
      if (command === 'setTextAndSelection') this.texts.write(view, args);
      const field = this.get(view.tag);
      if (command === 'focus' && field) this.keyboard.focus(field);
      if (command === 'blur') this.keyboard.blur(view);
    },
    findShadowNodeByTag_DEPRECATED: (tag: number) => this.mounted.get(tag)?.view,
    unstable_DefaultEventPriority: 0,
    unstable_DiscreteEventPriority: 1,
    unstable_ContinuousEventPriority: 2,
    unstable_IdleEventPriority: 3,
    unstable_getCurrentEventPriority: () => 0,
  });

  /** What stands behind the DOM-like methods of a view's ref. */
  readonly domModule = {
    ...this.measuring,
    linkRootNode: () => ({ props: {}, children: [] }),
    getBoundingClientRect: (view: NativeView) => {
      const { x, y, width, height } = this.placeOf(view);
      return [x, y, width, height];
    },
    isConnected: ({ tag }: NativeView) => this.mounted.has(tag),
    getParentNode: ({ tag }: NativeView) => this.mounted.get(tag)?.parent?.instance,
    getChildNodes: () => [],
  };

  /** How much a scrolling view holds, and how far it can be scrolled. */
  private reachOf({ view, width, height }: Frame) {
    const content = view.children.map((child) => this.frameOf(child) ?? NOWHERE);
    const contentSize = {
      width: Math.max(0, ...content.map((child) => child.width)),
      height: Math.max(0, ...content.map((child) => child.height)),
    };
    const end = {
      x: Math.max(0, contentSize.width - width),
      y: Math.max(0, contentSize.height - height + this.coveredFootOf(view)),
    };
    return { contentSize, end };
  }

  /** The views that have been scrolled to where their content no longer reaches. */
  private strays(): NativeView[] {
    return [...this.offsets].flatMap(([tag, { x, y }]) => {
      const view = this.get(tag);
      const frame = view && this.frameOf(view);
      if (!frame || frame.width === 0) return [];
      const { end } = this.reachOf(frame);
      return x > end.x + 1 || y > end.y + 1 ? [view] : [];
    });
  }

  /** Whether a view lies on a tab or under a screen for which Android has taken it out of the window. */
  private isDetached(view: NativeView): boolean {
    const parent = this.parentOf(view);
    if (!parent) return false;
    const above =
      parent.type === 'RNSScreenStack' ? parent.children.slice(parent.children.indexOf(view) + 1) : [];
    const isCovered = above.some(
      ({ type, props }) => /^RNS(Modal)?Screen$/.test(type) && props.stackPresentation !== 'transparentModal',
    );
    return view.props.activityState === 0 || isCovered || this.isDetached(parent);
  }

  /**
   * Follows content that has got shorter. Android does so only once, where that scrolls up and down, and only in the window.
   */
  private pullBack() {
    for (const view of this.strays()) {
      const frame = this.frameOf(view);
      const end = frame && JSON.stringify(this.reachOf(frame).end);
      const isLeft =
        view.type === 'AndroidHorizontalScrollView' ||
        this.left.get(view.tag) === end ||
        this.isDetached(view);
      if (this.hardware.os === 'android' && isLeft) this.left.set(view.tag, end);
      else this.scroll(view, this.offsetOf(view));
    }
  }

  /** Lists that show nothing, or less than they could, until they are touched. */
  findStrays(): string[] {
    return this.strays()
      .filter((view) => !this.isDetached(view))
      .map((view) => `A list stands beyond its end: ${view.props.testID ?? labelOf(view)}`);
  }

  /** Scrolls as far as the content reaches. */
  scroll(view: NativeView, to: Point) {
    const frame = this.frameOf(view);
    if (!frame) return;
    const { contentSize, end } = this.reachOf(frame);
    const contentOffset = { x: clamp(to.x, 0, end.x), y: clamp(to.y, 0, end.y) };
    this.offsets.set(view.tag, contentOffset);
    const event = { contentOffset, contentSize, layoutMeasurement: pick(frame, ['width', 'height']) };
    this.hardware.clock.later(() => {
      this.fire(view, 'topScroll', event);
      this.fire(view, 'topMomentumScrollEnd', event);
    });
  }

  /** How much of a scrolling view the keyboard covers where an iPhone lets the content scroll on by as much. */
  private coveredFootOf(view: NativeView): number {
    if (this.hardware.os === 'android' || !view.props.automaticallyAdjustKeyboardInsets) return 0;
    const { y, height } = this.placeOf(view);
    return Math.max(0, y + height - this.keyboard.top);
  }

  private scrollersAround(view: NativeView): NativeView[] {
    const scrollers: NativeView[] = [];
    for (let frame = this.frameOf(view)?.parent; frame; frame = frame.parent)
      if (frame.view.type.includes('ScrollView')) scrollers.push(frame.view);
    return scrollers;
  }

  /** How high the view is, above the keyboard, that a field scrolls in. */
  private roomOf(field: NativeView): number {
    const [scroller] = this.scrollersAround(field);
    return scroller ? this.placeOf(scroller).height - this.coveredFootOf(scroller) : 0;
  }

  /** Both systems scroll a field just into the view around it, so that it stands at its edge. */
  reveal(field: NativeView) {
    this.room = this.roomOf(field);
    let inner = field;
    for (const scroller of this.scrollersAround(field)) {
      const [target, frame, { x, y }] = [
        this.placeOf(inner),
        this.placeOf(scroller),
        this.offsetOf(scroller),
      ];
      const foot = frame.y + frame.height - this.coveredFootOf(scroller);
      const distance = Math.max(target.y + target.height - foot, Math.min(0, target.y - frame.y));
      if (distance !== 0) this.scroll(scroller, { x, y: y + distance });
      inner = scroller;
    }
  }

  /** Once the keyboard has made a page lower, the field with the focus comes back into sight, unless it had been scrolled away. */
  private followKeyboard() {
    const { field } = this.keyboard;
    const [scroller] = field ? this.scrollersAround(field) : [];
    if (!field || !scroller || this.roomOf(field) === this.room) return;
    const [{ y, height }, frame] = [this.placeOf(field), this.placeOf(scroller)];
    if (y < frame.y + this.room && y + height > frame.y) this.reveal(field);
    else this.room = this.roomOf(field);
  }

  /** The scroll view around a view. */
  scrollerOf(view: NativeView): NativeView {
    let frame = this.frameOf(view);
    while (frame && !frame.view.type.includes('ScrollView')) frame = frame.parent;
    if (!frame) throw new Error(`Nothing scrolls ${view.type}`);
    return frame.view;
  }

  /** Drags the row around a view, as a finger does that lets go without a fling. Android leaves the rest to the app. */
  drag(view: NativeView, distance: number): NativeView {
    const row = this.scrollerOf(view);
    const eventAt = (contentOffset: Point) => ({
      contentOffset,
      contentSize: pick(this.frameOf(row.children[0] ?? row) ?? NOWHERE, ['width', 'height']),
      velocity: { x: 0, y: 0 },
    });
    const from = this.offsetOf(row);
    this.fire(row, 'topScrollBeginDrag', eventAt(from));
    this.scroll(row, { x: from.x + distance, y: from.y });
    this.fire(row, 'topScrollEndDrag', eventAt(this.offsetOf(row)));
    return row;
  }

  private mount(roots: NativeView[]) {
    const before = this.mounted;
    this.commits++;
    this.roots = roots;
    this.frames = undefined;
    this.hardware.clock.cancel(this.announcement);
    this.announcement = this.hardware.clock.later(() => this.announceLayout());
    this.mounted = new Map();
    const added: NativeView[] = [];
    const presented: NativeView[] = [];

    const visit = (view: NativeView, parent?: NativeView) => {
      this.mounted.set(view.tag, { view, parent });
      const previous = before.get(view.tag)?.view;
      if (view.props !== previous?.props) this.check(view, parent);
      const { contentOffset } = view.props;
      if (contentOffset && contentOffset !== previous?.props.contentOffset)
        this.offsets.set(view.tag, contentOffset);
      if (view.type === 'RNCWebView') this.webPages.draw(view, previous);
      if (!previous) added.push(view);
      for (const child of view.children) visit(child, view);
      if (isPresented(view)) presented.push(view);
    };
    for (const root of roots) visit(root);
    // All that one task of the script has changed is put up together, and before the next task, whatever that is.
    if (!this.presented) setImmediate(() => this.present());
    this.presented = presented;
    // A phone hands over the events of a frame together.
    this.hardware.clock.later(() => {
      for (const view of added) this.announce(view);
    });
  }

  private present() {
    const views = this.presented ?? [];
    this.presented = undefined;
    this.window?.update(views);
  }

  /** Tells each view that wants to know it where it stands, when that has changed. */
  private announceLayout() {
    const { field } = this.keyboard;
    // An iPhone's field gives up the focus once a screen covers it or another tab is shown.
    if (this.window && field && this.isDetached(field)) this.keyboard.blur(field);
    this.pullBack();
    this.followKeyboard();
    for (const [tag, { view, x, y, width, height }] of this.getFrames()) {
      if (!view.props.onLayout) continue;
      const place = [x, y, width, height].join();
      if (this.told.get(tag) === place) continue;
      this.told.set(tag, place);
      this.fire(view, 'topLayout', { layout: { x, y, width, height } });
    }
  }

  private announce(view: NativeView) {
    if (!this.mounted.has(view.tag)) return;
    if (view.type.includes('ModalHostView') && !this.window) this.fire(view, 'topShow');
    if (view.type.includes('MapView')) this.fire(view, 'topMapReady');
    if (view.props.autoFocus) this.keyboard.focus(view);
    if (view.type.includes('ExpoImage')) this.fire(view, 'topLoad', { source: { width: 100, height: 100 } });
  }

  /** Whether a view lies on a screen that is covered or on another tab. */
  isOutOfView({ tag, props }: NativeView): boolean {
    const parent = this.mounted.get(tag)?.parent;
    return (
      props.activityState === 0 ||
      props.importantForAccessibility === 'no-hide-descendants' ||
      props.accessibilityElementsHidden === true ||
      (parent !== undefined && this.isOutOfView(parent))
    );
  }

  /** What a browser forgives and a phone does not. */
  private check(view: NativeView, parent?: NativeView) {
    const { type, props } = view;
    const { os, report } = this.hardware;
    if (os === 'android' && type.includes('ModalHostView') && props.visible !== false) {
      if (parent && this.isOutOfView(parent)) report('A modal opens over where the shopper has gone');
    }
    if (type === 'RCTRawText' && !parent?.type.includes('Text'))
      report(`Text outside <Text>: "${props.text}"`);
    if (props.fontSize === 0) report(`${type} has the font size 0`);
    // It takes the other capitals away on iOS; `capitalizeWords` does not.
    if (props.textTransform === 'capitalize') report(`${type} has the style textTransform: 'capitalize'`);
    if (os === 'ios' && props.snapToOffsets && props.disableIntervalMomentum)
      report(
        `${type} would let a fling pass its next stop, as iOS heeds disableIntervalMomentum only beside snapToInterval`,
      );
    for (const [name, nativeName] of SPOKEN) {
      if (props[name] && !props[nativeName]) report(`${type} passes over ${name}="${props[name]}"`);
    }
    if (type.includes('ImageView') && props.accessibilityLabel && !props.accessible)
      report(`No screen reader finds the picture "${props.accessibilityLabel}"`);
    if (os === 'android' && props.accessible === false && props.focusable === true)
      report(`TalkBack stops at ${type}, which is not accessible but can be pressed`);
    // React Native takes the web's "address-line2" for the town, and "address-line1" for the state.
    if (os === 'android' && /^postal-address-(locality|region)$/.test(String(props.autoComplete)))
      report(`Android fills in the ${props.autoComplete} as "${props.accessibilityLabel}"`);
    // A sentence is one thing to them, of which iOS tells apart only its words, and Android only its links.
    const role = props.role ?? props.accessibilityRole;
    if (
      type === 'RCTVirtualText' &&
      props.isPressable &&
      role !== 'link' &&
      (os === 'android' || role !== 'button')
    )
      report(`No screen reader finds the ${role} "${props.accessibilityLabel}" in its sentence`);
    if (os === 'ios' && parent && isText(parent) && !isText(view) && holdsControl(view))
      report(`VoiceOver does not find the control "${props.accessibilityLabel}" in its sentence`);
    for (const refusal of findRefusedProps(type, props)) report(refusal);
    for (const [name, value] of Object.entries(props)) {
      if (typeof value === 'number' && !Number.isFinite(value)) report(`${type} has the ${name} ${value}`);
    }
  }
}
