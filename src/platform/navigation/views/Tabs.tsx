import { useState } from 'react';
import { useTree } from '@/platform/navigation/model/store';
import { TabFrame, TabsFrame } from './frames';
import { Stack } from './Stack';
import { TabBar } from './TabBar';

/** One root's tabs. Each mounts when it is first selected and stays from then on. */
export function Tabs() {
  const tabs = useTree((tree) => tree.tabs);
  const selectedTab = useTree((tree) => tree.selectedTab);
  const [visited, setVisited] = useState([selectedTab]);
  if (!visited.includes(selectedTab)) setVisited([...visited, selectedTab]);

  return (
    <>
      <TabsFrame>
        {tabs.map((stack, index) =>
          visited.includes(index) ? (
            <TabFrame key={stack.key} selected={index === selectedTab}>
              <Stack stack={stack} />
            </TabFrame>
          ) : null,
        )}
      </TabsFrame>
      <TabBar />
    </>
  );
}
