/*
 * Reads a product's questions with a service built for each call, and rejects when reviews are not
 * configured.
 */
import { env } from '@/framework/env/env';
import { BazaarvoiceService } from './BazaarvoiceService';

export async function fetchReviewQuestions(ids: string) {
  const { bazaarvoice } = env.app.dataSource;
  if (!bazaarvoice) throw new Error('Reviews are switched off');
  return new BazaarvoiceService(bazaarvoice).fetchQuestions({ ids });
}
