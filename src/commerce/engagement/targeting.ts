/*
 * Describes a customer as the list of profile attributes that an inbox is matched against. The
 * account is first cut down to an `InboxFetchInput`, and `getAttributes` turns that into a fixed
 * set of string attributes followed by one boolean attribute for each customer group. Without an
 * account the string attributes are still all sent, holding their defaults.
 */
import type { CustomerAccount, StyleQuizResults } from '@/commerce/records/customer';
import { env } from '@/framework/env/env';
import type { ProfileAttribute } from './wire';

/** Whom an inbox is for. A guest's is empty. */
export interface InboxFetchInput {
  login?: string;
  styleQuizResults?: StyleQuizResults;
  gender?: number;
  c_activeEmployee?: boolean;
  customerGroups?: string[];
}

export const convertIAccountToInboxFetch = (account?: CustomerAccount | null): InboxFetchInput => ({
  login: account?.login,
  styleQuizResults: account?.c_vorerozivoroStyleQuiz,
  gender: account?.gender,
  c_activeEmployee: account?.c_activeEmployee,
  customerGroups: account?.c_customerGroup,
});

// The API matches by substring, so "male" and "men" get a prefix that "female" and "women" lack.
const GENDERS = new Map([
  [1, 'onlymale'],
  [2, 'female'],
  [3, 'onlygender'],
  [4, 'transgender'],
  [5, 'non-binary'],
  [6, 'dont-identify'],
  [7, 'prefer-not-say'],
  [8, 'custom'],
]);

/**
 * The pattern is anchored, so "men-shoes" becomes "onlymen-shoes" while "women" stays as it is. A
 * missing list gives the text "[]".
 */
const slugList = (slugs?: string[]) =>
  JSON.stringify((slugs ?? []).map((slug) => slug.replace(/^men/, 'onlymen')));

const STORE_ENVIRONMENTS = ['qm_adhoc', 'qm_prod', 'ru_vizad', 'tamsel_adhoc', 'tamsel_prod', 'tamsel_store'];

/**
 * A gender that is missing or not in the map is sent as an empty text, since 0 is not a key there.
 * Customer groups become keys whose value is `true`, so a group that the customer is not in is
 * absent rather than false.
 */
export function getAttributes(input: InboxFetchInput): ProfileAttribute[] {
  const quiz = input.styleQuizResults;
  const texts = {
    Gender: GENDERS.get(input.gender ?? 0) ?? '',
    activeEmployee: input.c_activeEmployee ? 'yes' : 'no',
    vorerozivoroDivision: slugList(quiz?.division),
    vorerozivoroBrand: slugList(quiz?.brand),
    vorerozivoroStyle: slugList(quiz?.style),
    vorerozivoroInterests: slugList(quiz?.interests),
    envName: STORE_ENVIRONMENTS.includes(env.app.envName) ? 'store' : 'dev',
  };
  return [
    ...Object.entries(texts).map(([key, value]): ProfileAttribute => ({ key, value, type: 'string' })),
    ...(input.customerGroups ?? []).map((key): ProfileAttribute => ({ key, value: true, type: 'boolean' })),
  ];
}
