import { memo, useContext, useEffect, useMemo } from 'react';
import { InViewContext } from '@/platform/navigation/InViewContext';
import { emit } from '@/platform/navigation/model/events';
import { getRegistration } from '@/platform/navigation/model/registry';
import { LoadFailureContext } from './appearance';
import { useRegisteredComponent } from './useRegisteredComponent';

interface ComponentHostProps {
  id: string;
  name: string;
  props?: object;
  inView: boolean;
}

/** Draws a registered component and reports its appearances, once its own effects have subscribed. */
export const ComponentHost = memo(function ComponentHost({ id, name, props, inView }: ComponentHostProps) {
  const { Component, failure, retry } = useRegisteredComponent(name);
  const LoadFailure = useContext(LoadFailureContext);
  const hasAppeared = inView && Component !== undefined;

  useEffect(() => {
    if (!hasAppeared) return;
    const event = { componentId: id, componentName: name };
    emit('componentWillAppear', event);
    emit('componentDidAppear', event);
    return () => emit('componentDidDisappear', event);
  }, [hasAppeared, id, name]);

  // Going out of view must not draw the whole screen again.
  const content = useMemo(
    () => Component && <Component {...props} componentId={id} />,
    [Component, props, id],
  );

  if (failure) return <LoadFailure componentId={id} error={failure.error} retry={retry} />;
  return <InViewContext value={inView}>{content ?? getRegistration(name).placeholder}</InViewContext>;
});
