import type { Page } from '@playwright/test';

/** The little that is read of React's tree. */
interface Fiber {
  child: Fiber | null;
  sibling: Fiber | null;
  alternate: Fiber | null;
  flags: number;
  memoizedProps?: { item?: { id: string }; gridItemDimensions?: unknown } | null;
}

declare const renderedTiles: Set<string>;

/**
 * Call before the launch. Listens to React as its developer tools do, and gives a function that tells
 * the products whose tiles were drawn, wholly or in part, since it was last called.
 */
export async function watchTileRenders(page: Page) {
  await page.addInitScript(() => {
    const PERFORMED_WORK = 1;
    const rendered = new Set<string>();

    function visit(fiber: Fiber, inTile?: string) {
      const props = fiber.memoizedProps;
      const tile = props?.gridItemDimensions ? props.item?.id : inTile;
      if (tile && fiber.flags & PERFORMED_WORK) rendered.add(tile);
      if (fiber.child === fiber.alternate?.child) return;
      for (let child = fiber.child; child; child = child.sibling) visit(child, tile);
    }

    Object.assign(window, {
      renderedTiles: rendered,
      __REACT_DEVTOOLS_GLOBAL_HOOK__: {
        supportsFiber: true,
        inject: () => 1,
        onCommitFiberRoot: (_renderer: number, root: { current: Fiber }) => visit(root.current),
      },
    });
  });

  return () =>
    page.evaluate(() => {
      const ids = [...renderedTiles];
      renderedTiles.clear();
      return ids;
    });
}
