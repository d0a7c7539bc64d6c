import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { memo, useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Presenter } from '@/platform/modal/Presenter';
import { useTree } from '@/platform/navigation/model/store';
import { allComponents, allStacks, isInView, isUncovered } from '@/platform/navigation/model/tree';
import { Navigation } from '@/platform/navigation/Navigation';
import { CloseScreenContext } from '@/platform/navigation/useCloseScreen';
import { AppearanceContext } from './appearance';
import { ComponentHost } from './ComponentHost';
import { gestureListeners } from './gestureListeners';
import { Insets } from './Insets';
import { Layer } from './Layer';
import { SCREEN_ROUTE } from './navigatorState';
import { screenOptions } from './screenOptions';
import { TopBar } from './TopBar';
import { useLastDefined } from './useLastDefined';

const { Navigator, Screen } = createNativeStackNavigator();

const StackScreen = memo(function StackScreen({ nodeKey }: { nodeKey: string }) {
  const appearance = useContext(AppearanceContext);
  const node = useLastDefined(useTree((tree) => allComponents(tree).find(({ key }) => key === nodeKey)));
  const inView = useTree((tree) => isInView(tree, nodeKey));
  const uncovered = useTree((tree) => isUncovered(tree, nodeKey));
  const inModal = useTree(({ modals }) =>
    modals.some(({ children }) => children.some(({ key }) => key === nodeKey)),
  );
  const underModal = useTree(({ modals }) => modals.at(-1)?.children.every(({ key }) => key !== nodeKey));
  const [close] = useState(() => () => Navigation.close(nodeKey));
  if (!node) return null;

  const { topBar, bottomTabs, layout, modalPresentationStyle } = node.options;
  const hasTopBar = topBar !== undefined && topBar.visible !== false;
  const standsOnTabs = !inModal && bottomTabs?.visible !== false && !bottomTabs?.drawBehind;
  const backgroundColor =
    layout?.componentBackgroundColor ??
    (modalPresentationStyle === 'overCurrentContext'
      ? undefined
      : (layout?.backgroundColor ?? appearance.backgroundColor));

  return (
    <Layer covered={!uncovered} hidden={!uncovered}>
      <View style={[styles.fill, { backgroundColor }]}>
        {hasTopBar ? <TopBar componentId={node.id} options={topBar} /> : null}
        <View style={styles.fill}>
          <Insets topCleared={hasTopBar && !topBar.drawBehind} bottomCleared={standsOnTabs}>
            <Presenter isCovered={underModal}>
              <CloseScreenContext value={close}>
                <ComponentHost id={node.id} name={node.name} props={node.props} inView={inView} isScreen />
              </CloseScreenContext>
            </Presenter>
          </Insets>
        </View>
      </View>
    </Layer>
  );
});

/** The screens of one tab or one modal. */
export function Stack({ stackKey }: { stackKey: string }) {
  const screens = useTree((tree) => allStacks(tree).find(({ key }) => key === stackKey)?.children);

  return (
    <Navigator
      screenListeners={gestureListeners}
      screenOptions={({ route }) => screenOptions(screens?.find(({ key }) => key === route.key))}
    >
      <Screen name={SCREEN_ROUTE}>{({ route }) => <StackScreen nodeKey={route.key} />}</Screen>
    </Navigator>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
