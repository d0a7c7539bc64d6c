/*
 * Keeps visited scenes mounted and covers those that are not current, so their state survives a
 * change of page. A scene counts as in view only while it is current and the pager itself is in
 * view.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { InViewContext, useIsInView } from '@/platform/navigation/InViewContext';
import { Layer } from '@/platform/navigation/views/Layer';
import { QueryProvider } from '@/state/QueryProvider';

interface PagerProps<Key extends string> {
  sceneKeys: readonly Key[];
  current: Key;
  renderScene: (key: Key) => ReactNode;
}

/** Shows one scene at a time. Each mounts when it is first shown, and from then on keeps its place. */
export function Pager<Key extends string>({ sceneKeys, current, renderScene }: PagerProps<Key>) {
  const isInView = useIsInView();
  const [visited, setVisited] = useState([current]);
  // Setting state while rendering makes React render again at once, before anything is shown, so
  // the new scene is there from the start. The check keeps this from looping.
  if (!visited.includes(current)) setVisited([...visited, current]);

  return (
    <View style={styles.pager}>
      {sceneKeys
        .filter((key) => visited.includes(key))
        .map((key) => (
          <Layer key={key} covered={key !== current} hidden={key !== current}>
            <InViewContext value={isInView && key === current}>
              <QueryProvider>{renderScene(key)}</QueryProvider>
            </InViewContext>
          </Layer>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({ pager: { flex: 1 } });
