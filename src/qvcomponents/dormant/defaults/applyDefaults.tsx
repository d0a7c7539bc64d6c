/*
 * Wraps a component so that each render merges the defaults with the caller's props. Class
 * components get a class wrapper that keeps a ref and forwards `setValue`; others get a plain
 * function.
 */
import { Component, type ComponentClass, type ComponentType, type FunctionComponent } from 'react';
import { mergeProps } from './mergeProps';

/**
 * Arrow functions have no `prototype`, hence the optional chaining.
 */
function isStateless<Props>(component: ComponentType<Props>): component is FunctionComponent<Props> {
  return !component.prototype?.render;
}

function wrapClass<Props extends object>(
  defaults: Partial<Props> | undefined,
  Wrapped: ComponentClass<Props>,
) {
  return class ProjectWrapperComponent extends Component<Props> {
    comp: (Component<Props> & { setValue?: (value: unknown) => void }) | null = null;

    setValue(value: unknown) {
      this.comp?.setValue?.(value);
    }

    /**
     * As a field it stays the same function between renders, so React does not detach and reattach
     * the ref each time.
     */
    private readonly keepInstance = (instance: Component<Props> | null) => {
      this.comp = instance;
    };

    override render() {
      return <Wrapped {...mergeProps<Props>(defaults, this.props)} ref={this.keepInstance} />;
    }
  };
}

/** A component that draws `Wrapped` with a project's default properties. */
export function applyDefaults<Props extends object>(
  defaults: Partial<Props> | undefined,
  Wrapped: ComponentType<Props>,
): ComponentType<Props> {
  if (!isStateless(Wrapped)) return wrapClass(defaults, Wrapped);
  return function ProjectWrapperComponent(props: Props) {
    return <Wrapped {...mergeProps(defaults, props)} />;
  };
}
