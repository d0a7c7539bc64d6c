import qs from 'qs';
import { env } from '@/framework/env/env';
import { QVNetwork } from '@/framework/network/QVNetwork';

/** The service may answer with a page. */
const network = new QVNetwork({ responseType: 'text' });

export interface Feedback {
  vid?: string;
  referrer?: string;
  /** The e-mail address, a line break and the visitor's text. */
  feedback: string;
}

export async function sendFeedback(
  propertyId: string | number | undefined,
  feedback: Feedback,
): Promise<void> {
  const { siteFeedbackURL } = env.app;
  if (!siteFeedbackURL) throw new Error('This build has no site-feedback service.');
  await network.post(
    `${siteFeedbackURL}/site_feedback/feedbacks/add`,
    qs.stringify({ Feedback: { property_id: propertyId, ...feedback } }),
    { headers: { 'content-type': 'application/x-www-form-urlencoded' } },
  );
}
