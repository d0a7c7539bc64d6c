/*
 * Fetches quiz recommendations into the store and reads them back as division groups, with loading
 * and failure states. An effect fetches when the customer, the content of the answers or the
 * sign-in state changes; the same function serves the retry button and the reconnection hook. The
 * failure is local state, while products and the loading flag live in the store.
 */
import { useEffect, useMemo, useState } from 'react';
import type { StyleQuizResults } from '@/commerce/records/customer';
import {
  DIVISION_QUESTION_CHOICE_SLUG_HOME,
  DIVISION_QUESTION_CHOICE_SLUG_KIDS,
  DIVISION_QUESTION_CHOICE_SLUG_MEN,
  DIVISION_QUESTION_CHOICE_SLUG_WOMEN,
  STYLE_QUESTION_CHOICE_STYLE_HOME,
  STYLE_QUESTION_CHOICE_STYLE_KIDS_BOY,
  STYLE_QUESTION_CHOICE_STYLE_KIDS_GIRL,
  STYLE_QUESTION_CHOICE_STYLE_MEN,
  STYLE_QUESTION_CHOICE_STYLE_WOMEN,
} from '@/features/styleQuiz/conversation/slugs';
import { recordFailure } from '@/platform/failures/recordFailure';
import { useReconnection } from '@/platform/network/useReconnection';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { fetchRecommendedStyleQuizProducts, setStyleQuizLoading } from '@/state/product/recommendations';
import { getCustomerId, getStyleQuizPreferences } from '@/state/selectors/account';
import { getSigningInProgress } from '@/state/selectors/global';
import { getRecommendedProductsSelector, getStyleQuizLoading } from '@/state/selectors/product';
import { getDivisionGroups } from './divisionGroups';

/**
 * Stands in for a guest's missing answers: all four divisions and the styles of each, with no
 * brand or interest.
 */
const DEFAULT_ANSWERS: StyleQuizResults = {
  division: [
    DIVISION_QUESTION_CHOICE_SLUG_MEN,
    DIVISION_QUESTION_CHOICE_SLUG_WOMEN,
    DIVISION_QUESTION_CHOICE_SLUG_KIDS,
    DIVISION_QUESTION_CHOICE_SLUG_HOME,
  ],
  style: [
    ...STYLE_QUESTION_CHOICE_STYLE_MEN,
    ...STYLE_QUESTION_CHOICE_STYLE_WOMEN,
    ...STYLE_QUESTION_CHOICE_STYLE_KIDS_BOY,
    ...STYLE_QUESTION_CHOICE_STYLE_KIDS_GIRL,
    ...STYLE_QUESTION_CHOICE_STYLE_HOME,
  ],
  brand: [],
  interests: [],
};

const getRecommended = getRecommendedProductsSelector('STYLE_QUIZ');

/** Keeps the store's recommendations in step with the shopper's quiz answers, and gives them by division. */
export function useStyleQuizProducts() {
  const dispatch = useAppDispatch();
  const customerId = useAppSelector(getCustomerId);
  const answers = useAppSelector(getStyleQuizPreferences);
  const isSigningIn = useAppSelector(getSigningInProgress);
  const products = useAppSelector(getRecommended)?.recommendations;
  const [failure, setFailure] = useState<unknown>();
  const hasFailed = failure !== undefined;
  // What is about to be fetched shows as loading from the start.
  const isDue = !products && !hasFailed && Boolean(answers || !customerId);
  // A signed-in customer without answers is not due, since nothing will be fetched for them and
  // the spinner would wait in vain.
  const isLoading = useAppSelector((state) => isDue || getStyleQuizLoading(state));
  // Compared as text, so that a new object with the same answers does not cause another fetch.
  const answersText = JSON.stringify(answers);

  function handleFetchStyleQuiz() {
    // Without answers, only a guest gets the defaults, and only once: else what the store holds stays.
    if (isSigningIn || (!answers && (customerId || products))) return;
    if (hasFailed) setFailure(undefined);
    setStyleQuizLoading(dispatch, true);
    fetchRecommendedStyleQuizProducts(dispatch, answers ?? DEFAULT_ANSWERS).catch((error) => {
      // Without this the spinner, which is drawn before the failure text, would go on hiding it.
      setStyleQuizLoading(dispatch, false);
      setFailure(error);
      recordFailure(error);
    });
  }

  // The arguments are not read. They only name what the effect reacts to, while the handler itself
  // works with the latest render's values.
  const follow = useEffectEvent((_customerId?: string, _answersText?: string) => handleFetchStyleQuiz());
  useEffect(() => {
    // Nothing is fetched during sign-in. Its end changes isSigningIn, which runs the effect again
    // with the customer then known.
    if (!isSigningIn) follow(customerId, answersText);
  }, [answersText, customerId, isSigningIn]);

  useReconnection(hasFailed, handleFetchStyleQuiz);

  const groups = useMemo(() => getDivisionGroups(products ?? [], answers?.division), [products, answers]);
  // The defaults do not count as answers, so a guest who sees products is still invited to create
  // a style.
  return { groups, hasAnswers: Boolean(answers), isLoading, failure, handleFetchStyleQuiz };
}
