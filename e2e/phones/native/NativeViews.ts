import { completed } from './fakeModule';
import type { Hardware } from './types';

export const WINDOW = { width: 390, height: 844 };

type Props = Record<string, unknown>;

/** The native side reads only the second name of each. Not all of React Native's components translate the first. */
const SPOKEN = [
  ['aria-label', 'accessibilityLabel'],
  ['aria-live', 'accessibilityLiveRegion'],
] as const;

export interface NativeView {
  tag: number;
  type: string;
  props: Props;
  children: NativeView[];
  /** React's own handle, to which events are addressed. */
  instance: unknown;
}

type Measured = (...numbers: number[]) => void;

/** There is no layout: a view is as large as it says, and otherwise of a plausible size. */
function sizeOf({ type, props: { width, height, flex } }: NativeView) {
  const fills = flex || type.includes('Scroll');
  return {
    width: typeof width === 'number' ? width : WINDOW.width,
    height: typeof height === 'number' ? height : fills ? WINDOW.height : 200,
  };
}

const rectOf = (view: NativeView) => [0, 0, sizeOf(view).width, sizeOf(view).height];

const measuring = {
  measure: (view: NativeView, done: Measured) => done(...rectOf(view), 0, 0),
  measureInWindow: (view: NativeView, done: Measured) => done(...rectOf(view)),
  measureLayout: (view: NativeView, _other: unknown, _failed: unknown, done: Measured) =>
    done(...rectOf(view)),
};

const clone = (view: NativeView, children: NativeView[], changed?: Props): NativeView => ({
  ...view,
  children,
  props: changed ? { ...view.props, ...changed } : view.props,
});

/** The tree of native views that React's renderer builds, and the events that those views send back. */
export class NativeViews {
  roots: NativeView[] = [];
  private mounted = new Map<number, { view: NativeView; parent?: NativeView }>();
  private dispatch?: (instance: unknown, name: string, payload: object) => void;

  constructor(private readonly hardware: Hardware) {}

  fire(view: NativeView, name: string, payload?: object) {
    this.hardware.clock.guard(() => this.dispatch?.(view.instance, name, { target: view.tag, ...payload }));
  }

  readonly uiManager = completed({
    ...measuring,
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
    findShadowNodeByTag_DEPRECATED: (tag: number) => this.mounted.get(tag)?.view,
    unstable_DefaultEventPriority: 0,
    unstable_DiscreteEventPriority: 1,
    unstable_ContinuousEventPriority: 2,
    unstable_IdleEventPriority: 3,
    unstable_getCurrentEventPriority: () => 0,
  });

  /** What stands behind the DOM-like methods of a view's ref. */
  readonly domModule = {
    ...measuring,
    linkRootNode: () => ({ props: {}, children: [] }),
    getBoundingClientRect: rectOf,
    isConnected: () => true,
    getParentNode: ({ tag }: NativeView) => this.mounted.get(tag)?.parent?.instance,
    getChildNodes: () => [],
  };

  private mount(roots: NativeView[]) {
    const before = this.mounted;
    this.roots = roots;
    this.mounted = new Map();

    const visit = (view: NativeView, parent?: NativeView) => {
      this.mounted.set(view.tag, { view, parent });
      const previous = before.get(view.tag)?.view;
      if (view.props !== previous?.props) this.check(view, parent);
      if (!previous) this.hardware.clock.later(() => this.announce(view));
      else if (view.type.includes('ModalHostView') && previous.props.visible && !view.props.visible)
        this.hardware.clock.later(() => this.fire(view, 'topDismiss'), 30);
      for (const child of view.children) visit(child, view);
    };
    for (const root of roots) visit(root);
  }

  private announce(view: NativeView) {
    if (!this.mounted.has(view.tag)) return;
    if (view.props.onLayout) this.fire(view, 'topLayout', { layout: { x: 0, y: 0, ...sizeOf(view) } });
    if (view.type.includes('ModalHostView')) this.fire(view, 'topShow');
    if (view.type.includes('ExpoImage')) this.fire(view, 'topLoad', { source: { width: 100, height: 100 } });
  }

  /** What a browser forgives and a phone does not. */
  private check({ type, props }: NativeView, parent?: NativeView) {
    const { report } = this.hardware;
    if (type === 'RCTRawText' && !parent?.type.includes('Text'))
      report(`Text outside <Text>: "${props.text}"`);
    if (props.fontSize === 0) report(`${type} has the font size 0`);
    for (const [name, nativeName] of SPOKEN) {
      if (props[name] && !props[nativeName]) report(`${type} passes over ${name}="${props[name]}"`);
    }
    if (type.includes('ImageView') && props.accessibilityLabel && !props.accessible)
      report(`No screen reader finds the picture "${props.accessibilityLabel}"`);
    for (const [name, value] of Object.entries(props)) {
      if (typeof value === 'number' && !Number.isFinite(value)) report(`${type} has the ${name} ${value}`);
    }
  }
}
