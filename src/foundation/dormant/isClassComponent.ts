/*
 * Class components inherit from React's `Component`, so their prototype is an instance of it.
 */
import { Component, type ComponentClass, type ComponentType } from 'react';

export const isClassComponent = <Props>(
  component: ComponentType<Props>,
): component is ComponentClass<Props> => component.prototype instanceof Component;
