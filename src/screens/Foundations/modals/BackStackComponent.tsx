/*
 * Shows two full-screen modals that slide in from the right and have a back action in place of a
 * close button. One holds sample text with an animated title and a button that opens a further
 * screen; the other holds a web page. The modals are built and the further screen is registered
 * when the module loads, so they are ready before a button can be pressed.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { FullScreenModal } from '@/components/FullScreenModal/FullScreenModal';
import { FullScreenModalTopBar } from '@/components/FullScreenModal/FullScreenModalTopBar';
import { fullScreenBackStackModalOptions } from '@/components/FullScreenModal/fullScreenModalOptions';
import { slideInFromRightAnimation } from '@/components/FullScreenModal/modalAnimations';
import { useModalBackStackAnimation } from '@/components/FullScreenModal/useModalBackStackAnimation';
import { keys, string } from '@/foundation/i18n/i18n';
import { doNothing } from '@/foundation/utils/noop';
import { env } from '@/framework/env/env';
import { type ModalProps, makeModal } from '@/framework/modals/makeModal';
import { useModals } from '@/framework/modals/useModals';
import { Navigation } from '@/platform/navigation/Navigation';
import { WebView } from '@/platform/webView/WebView';
import { Section } from '@/screens/Foundations/Section';
import { OneText, SamplePage } from './SampleText';
import { fullScreen, showStackModal } from './stackModals';

const texts = keys.foundations.backStack;
/**
 * Both titles are read once at module load and serve as the button's text, the bar's title and the
 * title given to the modal options.
 */
const plainTitle = string(texts.backStack);
const webViewTitle = string(texts.backStackWebview);

/**
 * Registration and opening use this same string; if they differed, the name being opened would
 * have no component behind it.
 */
const SECOND_SCREEN = 'BackStackSizeChartWebView';
/**
 * Shared by both modals so that their bars match. The literal type from as const lets titleMode
 * fit the prop's set of allowed values.
 */
const BACK_BAR = {
  titleMode: 'persist',
  showLeftActions: true,
  hideCloseBtn: true,
  showBottomBorder: true,
} as const;
/**
 * Kept outside the component so that the web view gets the same source object on each render.
 */
const PAGE = { uri: env.app.privacyNoticeUrl };

const showSecondScreen = () =>
  showStackModal(SECOND_SCREEN, fullScreenBackStackModalOptions(string(texts.secondScreen), SECOND_SCREEN));

/**
 * The back action in the bar calls reject, so leaving this modal counts as a rejection and not as
 * a result.
 */
function BackStack({ reject }: ModalProps) {
  const { opacity, translateX, headerOpacity, titletranslateX, animateIn } = useModalBackStackAnimation();
  // Starts the entry animation after the first render, and again only if animateIn itself changes.
  // The hook's values drive the title in the bar and the page below it together.
  useEffect(animateIn, [animateIn]);

  return (
    <FullScreenModal titleMode="persist">
      <FullScreenModalTopBar
        {...BACK_BAR}
        title={plainTitle}
        closeButtonHandler={reject}
        animatedPersistTextStyles={{ opacity: headerOpacity, transform: [{ translateX: titletranslateX }] }}
      />
      <SamplePage style={{ opacity, transform: [{ translateX }] }}>
        <CTAButton text={string(texts.clickMe)} handleOnPress={showSecondScreen} />
      </SamplePage>
    </FullScreenModal>
  );
}

const BackStackWebView = ({ reject }: ModalProps) => (
  <FullScreenModal titleMode="persist">
    <FullScreenModalTopBar {...BACK_BAR} title={webViewTitle} closeButtonHandler={reject} />
    <WebView source={PAGE} label={webViewTitle} style={styles.page} />
  </FullScreenModal>
);

const SecondScreen = () => <OneText text={string(texts.secondScreen)} />;

/**
 * Made at module level, so the modal keeps its identity when the block renders again.
 */
const BackStackModal = makeModal(BackStack, fullScreen(plainTitle, slideInFromRightAnimation));
const BackStackWebViewModal = makeModal(
  BackStackWebView,
  fullScreen(webViewTitle, slideInFromRightAnimation),
);
// Registered on import under a name, because this screen is opened through showStackModal and not
// through makeModal.
Navigation.registerComponent(SECOND_SCREEN, () => SecondScreen);

/**
 * Both modals close by calling reject, so a rejection here is an ordinary way out and is
 * swallowed, not logged.
 */
export function BackStackComponent() {
  const { showModal } = useModals();
  return (
    <Section title={string(texts.title)} description={string(texts.description)}>
      <CTAButton text={plainTitle} handleOnPress={() => void showModal(BackStackModal).catch(doNothing)} />
      <CTAButton
        text={webViewTitle}
        handleOnPress={() => void showModal(BackStackWebViewModal).catch(doNothing)}
      />
    </Section>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
