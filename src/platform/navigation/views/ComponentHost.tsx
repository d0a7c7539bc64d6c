import { memo, useContext, useEffect, useMemo } from 'react';
import { InViewContext } from '@/platform/navigation/InViewContext';
import { emit } from '@/platform/navigation/model/events';
import { getRegistration } from '@/platform/navigation/model/registry';
import { ScreenIdContext } from '@/platform/navigation/ScreenIdContext';
import { LoadFailureContext } from './appearance';
import { DrawingBoundary } from './DrawingBoundary';
import { useRegisteredComponent } from './useRegisteredComponent';

interface ComponentHostProps {
  id: string;
  name: string;
  props?: object;
  inView: boolean;
  /** Only a screen has room to say that it failed; an overlay or a bar's button is just left out. */
  isScreen?: boolean;
}

/** Stands after the component, whose own effects have then subscribed. */
function AppearanceReport({ id, name }: Pick<ComponentHostProps, 'id' | 'name'>) {
  useEffect(() => {
    const event = { componentId: id, componentName: name };
    emit('componentWillAppear', event);
    emit('componentDidAppear', event);
  }, [id, name]);
  return null;
}

/** Draws a registered component and reports its appearances. */
export const ComponentHost = memo(function ComponentHost({
  id,
  name,
  props,
  inView,
  isScreen,
}: ComponentHostProps) {
  const { Component, failure, retry } = useRegisteredComponent(name);
  const LoadFailure = useContext(LoadFailureContext);
  const hasAppeared = inView && Component !== undefined;

  // Here, since a component that is closed ends its subscriptions before anything after it is told.
  useEffect(() => {
    if (hasAppeared) return () => emit('componentDidDisappear', { componentId: id, componentName: name });
  }, [hasAppeared, id, name]);

  // Going out of view must not draw the whole screen again.
  const content = useMemo(
    () => Component && <Component {...props} componentId={id} />,
    [Component, props, id],
  );

  const renderFailure = (error: unknown, tryAgain: () => void) =>
    isScreen ? <LoadFailure componentId={id} error={error} retry={tryAgain} /> : null;

  if (failure) return renderFailure(failure.error, retry);
  if (!content) return getRegistration(name).placeholder;
  return (
    <DrawingBoundary inView={inView} renderFailure={renderFailure}>
      <ScreenIdContext value={id}>
        <InViewContext value={inView}>{content}</InViewContext>
      </ScreenIdContext>
      {inView ? <AppearanceReport id={id} name={name} /> : null}
    </DrawingBoundary>
  );
});
