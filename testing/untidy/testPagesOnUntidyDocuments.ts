import { sandbox } from '@/testing/sandbox';
import { alterMembers } from './alterMembers';
import { isNeeded, kinds } from './kinds';
import { openPages } from './openPages';

/** With the search for a culprit, which opens a page some ten times. */
const TIMEOUT_MS = 600_000;

/** Opens the pages, or only one, while every backend sends members so. Tells which have been changed. */
async function openWith(
  change: (value: unknown, member: string) => unknown,
  { page, only }: { page?: string; only?: string[] } = {},
) {
  globalThis.__TEST__.resetSandbox();
  const changed = new Set<string>();
  sandbox().alterAnswers(
    alterMembers((value, member) => {
      if (isNeeded(member) || (only && !only.includes(member))) return value;
      const other = change(value, member);
      if (other !== value) changed.add(member);
      return other;
    }),
  );
  return { faults: await openPages(page), changed: [...changed] };
}

/** Halves the changed members for as long as one half alone still brings the page's fault. */
async function findCulprits(
  page: string,
  changed: string[],
  change: (value: unknown, member: string) => unknown,
) {
  const isFaulty = async (only: string[]) => page in (await openWith(change, { page, only })).faults;
  if (await isFaulty([])) return ['none: it has the fault without any change'];
  let suspects = changed;
  while (suspects.length > 1) {
    const middle = Math.ceil(suspects.length / 2);
    const [first, second] = [suspects.slice(0, middle), suspects.slice(middle)];
    if (await isFaulty(first)) suspects = first;
    else if (await isFaulty(second)) suspects = second;
    else break;
  }
  return suspects;
}

/** React warns where the entries of a list have lost what tells them apart, and draws them all the same. */
const LOST_KEYS = /unique "key" prop/;

function hideExpectedWarnings() {
  const { error } = console;
  jest.spyOn(console, 'error').mockImplementation((...message) => {
    if (!LOST_KEYS.test(String(message[0]))) error(...message);
  });
}

export function testPagesOnUntidyDocuments(): void {
  beforeAll(hideExpectedWarnings);

  test.each(Object.entries(kinds))(
    'no page closes over %s',
    async (_kind, change) => {
      const { faults, changed } = await openWith(change);
      const [first] = Object.keys(faults);
      const culprits = first && (await findCulprits(first, changed, change));
      expect({ faults, culprits }).toEqual({ faults: {}, culprits: undefined });
    },
    TIMEOUT_MS,
  );
}
