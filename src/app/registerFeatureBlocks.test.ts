/*
 * Compares the block names that occur in the sample content with the names that the renderer
 * knows, built-in or registered.
 */
import { composeBlocks } from '@/features/engagement/carousels/composer/composeBlocks';
import { builtInBlocks } from '@/features/engagement/renderer/builtInBlocks';
import { EngagementBlockRegistry } from '@/features/engagement/renderer/EngagementBlockRegistry';
import { publishedContent } from '@/sandbox/engagement/content/publishedContent';
import { registerFeatureBlocks } from './registerFeatureBlocks';

// `TodaysEdit` and the three polls are registered only if their data sources exist, so the known
// names depend on the environment.
test('the sample content uses every block that the app can draw, and no other', () => {
  registerFeatureBlocks();
  const { pages, messages } = publishedContent('http://localhost');
  const content = messages.map(({ id, category, content }) => ({ id, category, ...content }));
  const categories = pages.map((page) => ({ ...page }));
  const blocks = composeBlocks({ tab: { id: 'all', title: 'All', categories }, content });

  // Searching the JSON text finds types at any depth, such as blocks nested in others.
  const used = JSON.stringify([blocks, content]).matchAll(/"private_type":"(\w+)"/g);
  const known = [...Object.keys(builtInBlocks), ...EngagementBlockRegistry.keys()];
  // Sets drop repeats and sorting removes order, so a name missing on either side fails.
  expect([...new Set(Array.from(used, ([, type]) => type))].sort()).toEqual([...new Set(known)].sort());
});
