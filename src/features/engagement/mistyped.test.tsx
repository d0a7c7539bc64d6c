/*
 * Draws the sandbox's stories with mistyped values and expects no refusals and no recorded
 * failures. Each row of the table is one kind of mistake, put into the answers before the fetch,
 * and only under `.content.`. Faults are gathered by title, so one run shows all the stories that
 * have them.
 */
import { act } from '@testing-library/react-native';
import { fetchEngagementInbox } from '@/commerce/engagement/fetchEngagementInbox';
import { recentFailures } from '@/platform/failures/recordFailure';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { alterMembers } from '@/testing/untidy/alterMembers';
import { findRefusals } from '@/testing/untidy/findRefusals';
import { EngagementComp } from './renderer/EngagementComp';

/**
 * Matches the end of a member's path: `.title` counts, `.titleStyle` does not.
 */
const TEXTS = /\.(text|name|title|value|accessibilityLabel|fontFamily|overflow|textAlign|color)$/;

it.each<[string, (value: unknown, member: string) => unknown]>([
  ['a number as a text', (value) => (typeof value === 'number' ? String(value) : value)],
  ['points with their unit', (value) => (typeof value === 'number' ? `${value}px` : value)],
  ['a share for a number', (value) => (typeof value === 'number' ? `${value}%` : value)],
  ['a word for a number', (value) => (typeof value === 'number' ? 'large' : value)],
  ['a record for a number', (value) => (typeof value === 'number' ? { odd: value } : value)],
  ['a number for a text', (value, member) => (TEXTS.test(member) ? 1967 : value)],
])('no phone refuses a story in which somebody has typed %s', async (_what, mistype) => {
  sandbox().alterAnswers(
    alterMembers((value, member) => (member.includes('.content.') ? mistype(value, member) : value)),
  );
  const stories = await fetchEngagementInbox({});
  // Without stories the loop would find no faults and the test would pass for nothing.
  expect(stories.length).toBeGreaterThan(20);

  const faults: Record<string, unknown[]> = {};
  for (const { title = '', content } of stories) {
    const blocks = [content, content?.story].flatMap((part) => part?.private_blocks ?? []);
    const { unmount } = renderWithApp(<EngagementComp noScrollView json={{ private_blocks: blocks }} />);
    // Lets pending effects and promises settle before the search.
    await act(async () => {});
    const found = findRefusals();
    if (found.length > 0) faults[title] = found;
    unmount();
  }
  expect({ faults, failures: recentFailures() }).toEqual({ faults: {}, failures: [] });
});
