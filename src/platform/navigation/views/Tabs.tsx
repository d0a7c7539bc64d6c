import { range } from 'es-toolkit/math/range';
import { memo, useState } from 'react';
import { useTree } from '@/platform/navigation/model/store';
import { TabFrame, TabsFrame } from './frames';
import { Stack } from './Stack';
import { TabBar } from './TabBar';

function TabStack({ index }: { index: number }) {
  const stack = useTree(({ tabs }) => tabs[index]);
  return stack ? <Stack key={stack.key} stack={stack} /> : null;
}

/** Drawn anew only when it comes or goes, and not with each screen that opens on one of the tabs. */
const Tab = memo(function Tab({ index, selected }: { index: number; selected: boolean }) {
  return (
    <TabFrame selected={selected}>
      <TabStack index={index} />
    </TabFrame>
  );
});

/** One root's tabs. Each mounts when it is first selected and stays from then on. */
export function Tabs() {
  const count = useTree(({ tabs }) => tabs.length);
  const selectedTab = useTree((tree) => tree.selectedTab);
  const [visited, setVisited] = useState([selectedTab]);
  if (!visited.includes(selectedTab)) setVisited([...visited, selectedTab]);

  return (
    <>
      <TabsFrame>
        {range(count).map((index) =>
          visited.includes(index) ? <Tab key={index} index={index} selected={index === selectedTab} /> : null,
        )}
      </TabsFrame>
      <TabBar />
    </>
  );
}
