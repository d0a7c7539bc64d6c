import { createNavigationContainerRef, DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentType, useEffect, useState } from 'react';
import { addListener } from './model/events';
import { getTree, useTree } from './model/store';
import { AppearanceContext, LoadFailureContext } from './views/appearance';
import { gestureListeners } from './views/gestureListeners';
import { Modal } from './views/Modal';
import { MODAL_ROUTE, TABS_ROUTE, toNavigatorState } from './views/navigatorState';
import { Overlays } from './views/Overlays';
import { StatusBarFrame } from './views/StatusBarFrame';
import { modalOptions, screenOptions } from './views/screenOptions';
import { Tabs } from './views/Tabs';
import type { LoadFailureProps, NavigationAppearance } from './views/types';
import { WindowNoteHost } from './WindowNote';

const { Navigator, Screen } = createNativeStackNavigator();
// Each screen paints its own ground, so that a see-through modal shows what lies under it.
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: 'transparent' } };
const documentTitle = { enabled: false };

function Navigators() {
  const [container] = useState(() => createNavigationContainerRef());
  const [initialState] = useState(() => toNavigatorState(getTree()));
  const modals = useTree((tree) => tree.modals);

  useEffect(() => {
    const follow = () => container.resetRoot(toNavigatorState(getTree()));
    // A first screen may have navigated from its own effect, which runs before this one.
    follow();
    return addListener('layoutChanged', follow);
  }, [container]);

  const optionsOfModal = ({ route }: { route: { key: string } }) => {
    const modal = modals.find(({ key }) => key === route.key);
    return modal ? modalOptions(modal, modal === modals[0]) : screenOptions(undefined);
  };

  return (
    <NavigationContainer
      ref={container}
      initialState={initialState}
      theme={theme}
      documentTitle={documentTitle}
    >
      <Navigator screenListeners={gestureListeners}>
        <Screen
          name={TABS_ROUTE}
          component={Tabs}
          options={{ ...screenOptions(undefined), animation: 'none' }}
        />
        <Screen name={MODAL_ROUTE} options={optionsOfModal}>
          {({ route }) => <Modal stackKey={route.key} />}
        </Screen>
      </Navigator>
    </NavigationContainer>
  );
}

interface NavigationRootProps {
  appearance: NavigationAppearance;
  /** Drawn in place of a screen whose code could not be loaded, or that threw while drawing. */
  LoadFailure: ComponentType<LoadFailureProps>;
}

/** Draws whatever the `Navigation` commands have put up. It needs a safe-area provider above it. */
export function NavigationRoot({ appearance, LoadFailure }: NavigationRootProps) {
  return (
    <AppearanceContext value={appearance}>
      <LoadFailureContext value={LoadFailure}>
        <StatusBarFrame>
          <Navigators />
          <WindowNoteHost />
          <Overlays />
        </StatusBarFrame>
      </LoadFailureContext>
    </AppearanceContext>
  );
}
