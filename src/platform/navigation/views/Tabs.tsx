import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useState } from 'react';
import { getTree, useTree } from '@/platform/navigation/model/store';
import { Layer } from './Layer';
import { Stack } from './Stack';
import { TabBar } from './TabBar';

const { Navigator, Screen } = createBottomTabNavigator();
const options = { headerShown: false };
const drawTabBar = () => <TabBar />;

/** One root's tabs. Each mounts when it is first selected and stays from then on. */
export function Tabs() {
  const [stackKeys] = useState(() => getTree().tabs.map(({ key }) => key));
  const covered = useTree((tree) => tree.modals.length > 0);
  if (stackKeys.length === 0) return null;

  return (
    <Layer covered={covered}>
      <Navigator backBehavior="none" screenOptions={options} tabBar={drawTabBar}>
        {stackKeys.map((key) => (
          <Screen key={key} name={key}>
            {() => <Stack stackKey={key} />}
          </Screen>
        ))}
      </Navigator>
    </Layer>
  );
}
