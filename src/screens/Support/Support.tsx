/*
 * Lists the support links: information pages, privacy choices, the store rating and account
 * deletion. Most rows are built by one helper that ties a translated title to a destination, while
 * privacy choices and rating run their own handlers. The rating can be started by its row or by
 * the route's query, and both ways end in the same function. Rows that do not apply become false
 * in the list handed to LinkList.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { LinkList } from '@/features/account/LinkList';
import { useFaqLink } from '@/features/account/useFaqLink';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { brandRules } from '@/foundation/brand/brandRules';
import { toAbout } from '@/foundation/destinations/account';
import type { Destination } from '@/foundation/destinations/destination';
import { toAccountDeletion, toFaq, toPrivacyNotice, toTermsOfUse } from '@/foundation/destinations/web';
import { logError } from '@/foundation/errors/logError';
import { reportFailure } from '@/foundation/errors/reportFailure';
import { keys, string } from '@/foundation/i18n/i18n';
import type { TranslationKey } from '@/foundation/i18n/types';
import { textSize } from '@/foundation/theme/textSize';
import { tellUnavailable } from '@/foundation/toast/tellUnavailable';
import { isIos } from '@/foundation/utils/os';
import { env } from '@/framework/env/env';
import { useRoutePath, useRouteQuery } from '@/framework/navigator/routeHooks';
import { useNavigator } from '@/framework/navigator/useNavigator';
import type { ScreenProps } from '@/framework/router/types';
import { useComponentDidAppear } from '@/platform/navigation/hooks';
import { rateApp } from '@/platform/storeReview/rateApp';
import { consent } from '@/platform/vendors/consent/consent';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';

const texts = keys.account.accountSupport;

/**
 * Needs both the consent library and its configuration. With either one absent the shopper gets
 * the unavailable message, and a rejected call goes to reportFailure.
 */
const handleOneTrustPreferenceCenter = () =>
  consent.isAvailable && env.app.onetrust
    ? void consent.showPreferenceCenter().catch(reportFailure)
    : tellUnavailable('privacyChoices');

/**
 * Each platform has its own store id, and the rating is offered only where the current platform's
 * id is set.
 */
const getStoreAppId = () => (isIos ? env.app.rateApp.iosStoreAppId : env.app.rateApp.androidStoreAppId);

const isRatingAvailable = () => Boolean(getStoreAppId());

function handleOpenRate(): void {
  const storeAppId = getStoreAppId();
  // The row is hidden without an id, but a link can still get here, so the check is repeated and
  // the request is dropped silently.
  if (!storeAppId) return;
  const action = Dynatrace.enterManualAction(string(keys.dtCustomActions.rateTheApp));
  rateApp(storeAppId).then(() => action.leaveAction(), logError);
}

/** A link can ask for the rating, which then starts at the first appearance only. */
function useRatingRequest(componentId: string) {
  // Only the presence of a value counts: openmodal is not compared with a name, so a non-empty
  // value of another kind starts the rating too.
  const { openmodal } = useRouteQuery();
  // A ref keeps the mark across renders without causing one. It belongs to this mounted screen, so
  // opening the screen anew allows another start.
  const hasStarted = useRef(false);

  useComponentDidAppear(componentId, () => {
    if (!openmodal || hasStarted.current) return;
    // Set before the rating starts, so an appearance that follows, such as coming back from
    // another screen, finds it already done.
    hasStarted.current = true;
    handleOpenRate();
  });
}

export function Support({ componentId }: ScreenProps) {
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'support', 'account');
  useRatingRequest(componentId);
  useFaqLink();
  const navigator = useNavigator();

  // The translated title serves twice, as the row's label and as the argument for the destination.
  // A caller can change it for the page alone: the terms row keeps its normal case while its page
  // gets the title in capitals.
  function page(key: TranslationKey, to: (title: string) => Destination) {
    const title = string(key);
    return { title, onPress: () => navigator.open(...to(title)) };
  }

  // The order here is the order handed to the list. A brand without a FAQ, or a platform without a
  // store id, leaves false in its place rather than a row.
  const supportLinksList = [
    brandRules.hasFaq && page(texts.faq, (title) => toFaq({ title: title.toUpperCase() })),
    page(texts.about, toAbout),
    page(texts.terms, (title) => toTermsOfUse(title.toUpperCase())),
    page(texts.privacy, (title) => toPrivacyNotice(title.toUpperCase())),
    {
      title: string(texts.dontSell),
      dtActionName: string(keys.dtCustomActions.doNotSell),
      onPress: handleOneTrustPreferenceCenter,
    },
    isRatingAvailable() && { title: string(texts.rateTheApp), onPress: handleOpenRate },
    page(texts.requestAccountDeletion, toAccountDeletion),
  ];

  return (
    <ScreenWrapper
      componentId={componentId}
      screenTitle={string(keys.screenTitles.support)}
      skipLoader
      scrollViewProps={{ contentContainerStyle: styles.list }}
    >
      <LinkList links={supportLinksList} rowStyle={styles.row} titleStyle={styles.title} />
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  list: { paddingVertical: 20 },
  row: { borderTopWidth: 0 },
  title: { fontSize: textSize.base, letterSpacing: 0.1 },
});
