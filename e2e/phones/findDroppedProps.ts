import { uniq } from 'es-toolkit/array/uniq';
import type { NativeView, Props } from './native/types';

/** The little that is read of React's tree. */
interface Fiber {
  return: Fiber | null;
  child: Fiber | null;
  sibling: Fiber | null;
  type: unknown;
  memoizedProps: Props | null;
  /** Of a native view's element, that view; of the root, the tree that is shown. */
  stateNode: { node?: NativeView; current?: Fiber } | null;
}

const stateIs =
  (name: string) =>
  ({ props }: NativeView, value: unknown) =>
    Object(props.accessibilityState)[name] === value;

/** What a screen reader or a keyboard is to know of a component, and how a native view is told. */
const TOLD: Record<string, (view: NativeView, value: unknown) => boolean> = {
  role: ({ type, props }, value) =>
    props.role === value ||
    props.accessibilityRole === value ||
    // TalkBack finds nothing in a sentence but links.
    (type === 'RCTVirtualText' && props.role === 'link'),
  'aria-label': ({ props }, value) => props.accessibilityLabel === value,
  'aria-hidden': ({ props, children }) =>
    props.accessibilityElementsHidden === true ||
    props.importantForAccessibility === 'no-hide-descendants' ||
    (props.accessible === false && children.length === 0),
  'aria-busy': stateIs('busy'),
  'aria-checked': stateIs('checked'),
  'aria-disabled': stateIs('disabled'),
  'aria-expanded': stateIs('expanded'),
  'aria-selected': stateIs('selected'),
  tabIndex: ({ props }, value) => value === 0 || props.focusable === false,
};

const nameOf = ({ type }: Fiber): string => {
  const { displayName, name, render } = Object(type);
  return displayName || name || render?.name || '';
};

function rootOf(fiber: Fiber): Fiber {
  let top = fiber;
  while (top.return) top = top.return;
  return top.stateNode?.current ?? top;
}

/**
 * What a component was told for screen readers, and none of its native views has heard. Not all of React Native's components
 * hand everything on, though they do in a browser.
 */
export function findDroppedProps(roots: NativeView[]): string[] {
  const faults: string[] = [];

  /** Gives the native views within. */
  function visit(fiber: Fiber, isInControl = false): NativeView[] {
    const { node } = fiber.stateNode ?? {};
    const isControl = isInControl || node?.props.accessible === true;
    const within: NativeView[] = [];
    for (let child = fiber.child; child; child = child.sibling) within.push(...visit(child, isControl));
    if (node) return [node, ...within];
    // A sheet has a name only in a browser.
    if (within[0] && !/ModalHostView|FullWindowOverlay/.test(within[0].type)) {
      for (const [name, isTold] of Object.entries(TOLD)) {
        const value = fiber.memoizedProps?.[name];
        // A control is one thing to a screen reader, which finds nothing within.
        if (isInControl && name === 'aria-hidden') continue;
        if (value && !within.some((view) => isTold(view, value)))
          faults.push(`${nameOf(fiber)} drops ${name}="${value}"`);
      }
    }
    return within;
  }

  for (const { instance } of roots) if (instance) visit(rootOf(instance as Fiber));
  return uniq(faults);
}
