/*
 * Alters the sandbox's answers as a careless editor might, and checks that each brand's content
 * pages still show their texts. The pages are opened in turn in one app, on both bundles.
 */
import { test } from '@playwright/test';
import { format } from 'date-fns/format';
import { appLink } from '@/e2e/support/appLink';
import { samples } from '@/sandbox/catalogue/samples';
import { alterMembers } from '@/testing/untidy/alterMembers';
import { onPhone } from './onPhone';

/** Numbers with quotes, names without, and dates as Americans write them. */
function mistype(value: unknown, member: string): unknown {
  // Comes before the check for engagement, so dates are rewritten wherever the member's name
  // matches, the rest only there.
  if (/\.date$|SubmissionTime$/.test(member)) return format(String(value), 'MMMM d, yyyy h:mm a');
  if (!member.includes('/engagement/')) return value;
  if (typeof value === 'number') return String(value);
  return /\.(name|accessibilityLabel)$/.test(member) ? 1967 : value;
}

const PAGES = {
  qm: {
    discover: /The Shirt That Goes Anywhere/,
    'discover/polo-shirt': /Two buttons/,
    'for-you': /Sign in/,
  },
  tamsel: {
    feed: /Borrowed, and Never Returned/,
    calendar: /\d:\d+:\d+/,
    [`shop/product/${samples.polo.id}/reviews`]: /\d\/\d+\/20\d\d/,
  },
};

for (const bundle of ['ios', 'android'] as const) {
  for (const brand of ['qm', 'tamsel'] as const) {
    test(
      `${brand}, ${bundle}: no page ends over what editors mistype`,
      onPhone({ bundle, brand }, async (phone, sandbox) => {
        sandbox.alterAnswers(alterMembers(mistype));
        // The answers change after the first launch, so the app is started anew to read them from
        // the beginning.
        const relaunched = phone.quit();
        await relaunched.find('tab', 'Account');
        for (const [path, shown] of Object.entries(PAGES[brand])) {
          await relaunched.openLink(appLink(path));
          await relaunched.see(shown);
        }
      }),
    );
  }
}
