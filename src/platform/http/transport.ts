import { isExpoGo } from '@/platform/expoGo/isExpoGo';
import { cookieStore } from './cookieStore';
import { readAnswer } from './readAnswer';
import type { Transport } from './types';

export const transport: Transport = async (url, { useCookies, ...request }) => {
  // Given a Cookie header as well, iOS joins the store's to it with a comma, and Android replaces it.
  const leavesCookiesToSystem = useCookies && request.headers.cookie === undefined;
  const answer = await readAnswer(
    await fetch(url, { ...request, credentials: leavesCookiesToSystem ? 'include' : 'omit' }),
  );

  if (useCookies && (!leavesCookiesToSystem || isExpoGo)) {
    for (const setCookie of answer.setCookies) await cookieStore.setFromResponse(answer.url, setCookie);
  }
  return answer;
};
