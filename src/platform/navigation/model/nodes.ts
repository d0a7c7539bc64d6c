/*
 * Turns layouts into the nodes of the tree, each with a fresh key that also serves as its id when
 * the layout gives none. Options are combined here, once, so a node carries its final set from the
 * start.
 */
import type { ComponentLayout, Options, StackLayout } from '@/platform/navigation/types';
import { uniqueId } from '@/platform/utils/uniqueId';
import { combineOptions } from './options';
import { getRegistration } from './registry';
import type { ComponentNode, StackNode } from './tree';

let defaultOptions: Options = {};

/**
 * Replaces the earlier defaults whole, and reaches only components created afterwards.
 */
export function setDefaultOptions(options: Options): void {
  defaultOptions = options;
}

/**
 * The later source wins: defaults, the stack's options, those registered under the name, the
 * layout's own. Throws when the name is not registered.
 */
export function createComponentNode({ component }: ComponentLayout, inherited?: Options): ComponentNode {
  const { name, id, passProps = {}, options } = component;
  const key = uniqueId('component-');
  return {
    key,
    id: id ?? key,
    name,
    props: passProps,
    options: combineOptions(defaultOptions, inherited, getRegistration(name).options, options),
  };
}

export function createStackNode({ stack }: StackLayout, inherited?: Options): StackNode {
  if (stack.children.length === 0) throw new Error('A stack needs a first screen');
  const key = uniqueId('stack-');
  const options = combineOptions(inherited, stack.options);
  return {
    key,
    id: stack.id ?? key,
    options,
    children: stack.children.map((child) => createComponentNode(child, options)),
  };
}
