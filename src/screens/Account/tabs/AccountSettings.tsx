/*
 * Assembles the rows of the account settings tab and hands them to a link list. Rows that open a
 * screen come from one local helper, which can report to analytics before it navigates; the others
 * carry their own press handler for the icon picker, the style quiz, sign-out or the camera. Brand
 * rules, feature flags and the environment name decide which optional rows are present. The rows
 * are rebuilt on each render, so their handlers see the current customer id.
 */
import { StyleSheet } from 'react-native';
import {
  accountProfileUpdateAnalyticsEvent,
  contactUsSubmissionAnalyticsEvent,
  customizeAppIconAnalyticsEvent,
} from '@/analytics/events/account';
import { type AccountLink, LinkList } from '@/features/account/LinkList';
import { useChangeAppIconModal } from '@/features/appIcon/useChangeAppIconModal';
import { useOpenAfterQuiz, useShowStyleQuiz } from '@/features/styleQuiz/useShowStyleQuiz';
import { brandRules } from '@/foundation/brand/brandRules';
import {
  toAccountPayments,
  toAccountPreferences,
  toAccountProfile,
  toAddressBook,
  toContactUs,
  toFoundations,
  toManagePassword,
  toSupport,
} from '@/foundation/destinations/account';
import type { Destination } from '@/foundation/destinations/destination';
import { toStores } from '@/foundation/destinations/stores';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { keys, string } from '@/foundation/i18n/i18n';
import type { TranslationKey } from '@/foundation/i18n/types';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { tellUnavailable } from '@/foundation/toast/tellUnavailable';
import { env } from '@/framework/env/env';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { recordFailure } from '@/platform/failures/recordFailure';
import { arCamera } from '@/platform/vendors/arCamera/arCamera';
import { logout } from '@/state/account/logout';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getCustomerId } from '@/state/selectors/account';

const texts = keys.account.accountSettings;
const touches = keys.dtCustomActions;

/**
 * Without the camera the user is told so and nothing starts. A failed start is recorded rather
 * than left as an unhandled rejection, and the void makes the handler return nothing to wait for.
 */
const onPressCameraKit = () =>
  arCamera.isAvailable ? void arCamera.start().catch(recordFailure) : tellUnavailable('lensCamera');

/** Gives the press handler of the settings' quiz row, where there is a quiz. */
function useStyleQuizSetting(): (() => Promise<void>) | undefined {
  // Names the settings tab as the place the quiz was started from. A route path of '/account'
  // gives '/account/settings', and a missing path gives '/settings' rather than
  // 'undefined/settings'.
  const currentScreenRoutePath = `${useRoutePath() ?? ''}/settings`;
  const showStyleQuiz = useShowStyleQuiz();
  const openAfterQuiz = useOpenAfterQuiz();

  // Passes undefined through when there is no quiz to show, which the caller uses to drop the row.
  // Otherwise the handler waits for the quiz to finish and opens the path it resolved with.
  return showStyleQuiz && (async () => openAfterQuiz((await showStyleQuiz({ currentScreenRoutePath })).path));
}

export function AccountSettings() {
  const dispatch = useAppDispatch();
  const navigator = useNavigator();
  const customerId = useAppSelector(getCustomerId);
  const showChangeAppIconModal = useChangeAppIconModal();
  const onPressStyleQuiz = useStyleQuizSetting();

  // The destination is passed as a function, so it is built at the press and not while the list
  // renders.
  const goToScreen = (
    key: TranslationKey,
    to: () => Destination,
    report?: (customerId?: string) => unknown,
  ): AccountLink => ({
    title: string(key),
    onPress() {
      // The report is started before navigation and not awaited, so slow analytics cannot hold up
      // the screen change. The customer id may be undefined.
      report?.(customerId);
      return navigator.open(...to());
    },
  });

  function onChangeAppIcon() {
    // Reported on the press itself, whether or not an icon is then chosen.
    void customizeAppIconAnalyticsEvent();
    return showChangeAppIconModal();
  }

  // A row whose condition fails leaves false or undefined in its slot instead of shortening the
  // array. The quiz row needs both permission, from the brand or the flag, and a handler. The
  // foundations row needs the camera brand and an environment name containing lower-case 'dev':
  // 'dev-2' passes, 'Dev' does not.
  const options = [
    goToScreen(texts.profile, toAccountProfile, accountProfileUpdateAnalyticsEvent),
    goToScreen(texts.accountPreferences, toAccountPreferences),
    { ...goToScreen(texts.addresses, toAddressBook), dtActionName: string(touches.addresses) },
    { ...goToScreen(texts.payments, toAccountPayments), dtActionName: string(touches.payments) },
    featureEnabled(Features.APP_ICONS) && {
      title: string(texts.customizeAppIcon),
      dtActionName: string(touches.customizeAppIcon),
      onPress: onChangeAppIcon,
    },
    (brandRules.hasStyleQuiz || featureEnabled(Features.STYLE_QUIZ)) &&
      onPressStyleQuiz && {
        title: string(texts.styleQuiz),
        dtActionName: string(touches.styleQuiz),
        onPress: onPressStyleQuiz,
      },
    !brandRules.hasStoresTab && goToScreen(keys.screenTitles.storesFind, toStores),
    goToScreen(keys.accountDetails.managePassword, toManagePassword),
    goToScreen(texts.support, toSupport),
    goToScreen(texts.contactUs, toContactUs, contactUsSubmissionAnalyticsEvent),
    {
      title: string(texts.signOut),
      onPress: () => logout(dispatch),
      titleStyles: styles.signOut,
      showArrow: false,
    },
    brandRules.hasLensCamera && { title: 'Launch Camera Kit', onPress: onPressCameraKit },
    brandRules.hasLensCamera &&
      env.app.envName.includes('dev') &&
      goToScreen(texts.foundations, toFoundations),
  ];

  return <LinkList links={options} rowStyle={styles.row} titleStyle={styles.title} />;
}

const styles = StyleSheet.create({
  row: { minHeight: 78, borderTopWidth: 0, borderBottomWidth: 1, borderColor: palette.separatorPrimary },
  title: { fontSize: textSize.base, letterSpacing: 0.1 },
  signOut: { color: palette.textTertiary },
});
