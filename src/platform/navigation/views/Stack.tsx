/*
 * Draws a stack's nodes as framed screens, each with an optional top bar, insets and the component
 * itself. A screen looks up its own place in the tree by node key: whether it is in view, covered
 * or under a modal. When its life changes, an ordinary screen remounts its component, while a
 * screen in a modal closes itself.
 */
import { memo, useContext, useEffect } from 'react';
import { Presenter } from '@/platform/modal/Presenter';
import { useTree } from '@/platform/navigation/model/store';
import { type ComponentNode, isInView, isUncovered, type StackNode } from '@/platform/navigation/model/tree';
import { OwnScreenContext } from '@/platform/navigation/OwnScreenContext';
import { AppearanceContext } from './appearance';
import { ComponentHost } from './ComponentHost';
import { ScreenFrame, StackFrame } from './frames';
import { Insets } from './Insets';
import { TopBar } from './TopBar';
import { useLife } from './useLife';

interface StackScreenProps {
  node: ComponentNode;
  inModal?: boolean;
}

const StackScreen = memo(function StackScreen({ node, inModal }: StackScreenProps) {
  const { key, id, name, props, options } = node;
  const appearance = useContext(AppearanceContext);
  const inView = useTree((tree) => isInView(tree, key));
  const covered = useTree((tree) => !isUncovered(tree, key));
  // True for a screen outside the topmost modal, false for one inside it, and undefined while no
  // modal is open.
  const underModal = useTree(({ modals }) => modals.at(-1)?.children.every((child) => child.key !== key));
  const { life, ownScreen } = useLife(node);
  // A modal answers to its opener, which has started afresh.
  useEffect(() => {
    if (inModal && life > 0) void ownScreen.close();
  }, [inModal, life, ownScreen]);

  const { topBar, bottomTabs, layout, modalPresentationStyle } = options;
  // A topBar given without a visible value is shown; only a missing one or an explicit false
  // leaves it out.
  const hasTopBar = topBar !== undefined && topBar.visible !== false;
  // A tab bar drawn behind takes no space from the screen, so the bottom then does not count as
  // cleared.
  const standsOnTabs = !inModal && bottomTabs?.visible !== false && !bottomTabs?.drawBehind;
  // The component's own colour wins even over the current context. Without one, overCurrentContext
  // gets no colour at all, so that what lies beneath shows through.
  const backgroundColor =
    layout?.componentBackgroundColor ??
    (modalPresentationStyle === 'overCurrentContext'
      ? undefined
      : (layout?.backgroundColor ?? appearance.backgroundColor));

  return (
    <ScreenFrame
      nodeKey={key}
      options={options}
      covered={covered}
      hidden={covered}
      backgroundColor={backgroundColor}
    >
      {hasTopBar ? <TopBar componentId={id} options={topBar} /> : null}
      <Insets topCleared={hasTopBar && !topBar.drawBehind} bottomCleared={standsOnTabs}>
        <Presenter isCovered={underModal}>
          <OwnScreenContext value={ownScreen}>
            <ComponentHost
              key={inModal ? undefined : life}
              id={id}
              name={name}
              props={props}
              inView={inView}
              isScreen
            />
          </OwnScreenContext>
        </Presenter>
      </Insets>
    </ScreenFrame>
  );
});

interface StackProps {
  stack: StackNode;
  inModal?: boolean;
}

/** The screens of one tab or one modal. */
export const Stack = memo(function Stack({ stack, inModal }: StackProps) {
  return (
    <StackFrame>
      {stack.children.map((node) => (
        <StackScreen key={node.key} node={node} inModal={inModal} />
      ))}
    </StackFrame>
  );
});
