/*
 * Shows the full-screen modal in three forms: a title that is revealed by scrolling, a title that
 * stays, and a pair of buttons that leads to a second screen. The first two are made with
 * makeModal and opened through useModals. The third is registered by name and opened as a stack,
 * since it pushes another screen on top of itself. All three share a page whose content animates
 * in.
 */
import { useEffect } from 'react';
import { type ScrollViewProps, StyleSheet } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { FullScreenModal } from '@/components/FullScreenModal/FullScreenModal';
import { FullScreenModalButtons } from '@/components/FullScreenModal/FullScreenModalButtons';
import { FullScreenModalTopBar } from '@/components/FullScreenModal/FullScreenModalTopBar';
import { fullScreenModalOptions } from '@/components/FullScreenModal/fullScreenModalOptions';
import { modalAnimations } from '@/components/FullScreenModal/modalAnimations';
import { useModalContentAnimation } from '@/components/FullScreenModal/useModalContentAnimation';
import { TOP_BAR_HEIGHT } from '@/foundation/constants/layout';
import { useHeaderOpacityAnimation } from '@/foundation/hooks/useHeaderOpacityAnimation';
import { useTopBarHeight } from '@/foundation/hooks/useTopBarHeight';
import { keys, string } from '@/foundation/i18n/i18n';
import { doNothing } from '@/foundation/utils/noop';
import { type ModalProps, makeModal } from '@/framework/modals/makeModal';
import { useModals } from '@/framework/modals/useModals';
import { Navigation } from '@/platform/navigation/Navigation';
import { Section } from '@/screens/Foundations/Section';
import { OneText, SamplePage } from './SampleText';
import { fullScreen, showStackModal } from './stackModals';

const texts = keys.foundations.fullScreen;
const title = string(texts.title);

/**
 * The string is the registered name, the name given to showStackModal and the id that the push
 * below is aimed at, so these uses have to change together.
 */
const DOUBLE_CTA = 'FullScreenDoubleCtaModal';
/**
 * Component names are registered app-wide, so this must differ from the names used by the other
 * blocks.
 */
const SECOND_SCREEN = 'SecondScreen';

function RisingPage({ onScroll, marginTop }: Pick<ScrollViewProps, 'onScroll'> & { marginTop?: number }) {
  const { opacity, translateY, animateIn, animateOut } = useModalContentAnimation();
  // The entry animation runs on mount. Returning animateOut makes it the effect's cleanup, so it
  // runs on unmount, and also before a rerun if either function changes identity.
  useEffect(() => {
    animateIn();
    return animateOut;
  }, [animateIn, animateOut]);

  return <SamplePage onScroll={onScroll} style={{ marginTop, opacity, transform: [{ translateY }] }} />;
}

/**
 * Used by the reveal and persist modals, which pass a wrapped resolve so that the press event
 * doesn't become the modal's result.
 */
const CloseButton = ({ onPress }: { onPress: () => void }) => (
  <FullScreenModalButtons>
    <CTAButton text="Close" handleOnPress={onPress} />
  </FullScreenModalButtons>
);

function Reveal({ resolve }: ModalProps) {
  // Scrolling the page feeds handleScrollContent, and the values that come back colour the bar,
  // its border and its title. Without onScroll on the page the bar would not follow the content.
  const { handleScrollContent, customTopBarBg, headerOpacity, borderOpacity } = useHeaderOpacityAnimation();
  // The bar uses the overlay layout here, so the page makes its own room: the height from the hook
  // plus half the bar's. With heights of 40 and 60, for example, the margin would be 70.
  const statusBarHeight = useTopBarHeight();
  return (
    <FullScreenModal titleMode="reveal">
      <FullScreenModalTopBar
        titleMode="reveal"
        title={title}
        closeButtonHandler={resolve}
        useOverlayLayout
        animatedHeaderStyles={{ backgroundColor: customTopBarBg, borderBottomColor: borderOpacity }}
        animatedTextStyles={{ opacity: headerOpacity }}
      />
      <RisingPage onScroll={handleScrollContent} marginTop={statusBarHeight + TOP_BAR_HEIGHT / 2} />
      <CloseButton onPress={() => resolve()} />
    </FullScreenModal>
  );
}

/**
 * The title doesn't depend on scrolling here, so the page gets no scroll handler, and without the
 * overlay layout it gets no top margin either.
 */
const Persist = ({ resolve }: ModalProps) => (
  <FullScreenModal titleMode="persist">
    <FullScreenModalTopBar titleMode="persist" title={title} closeButtonHandler={resolve} showBottomBorder />
    <RisingPage />
    <CloseButton onPress={() => resolve()} />
  </FullScreenModal>
);

/**
 * Pushes onto the stack that holds the double-button modal, so that modal has to be open under the
 * DOUBLE_CTA id. A failed push is ignored.
 */
const pushSecondScreen = () =>
  Navigation.push(DOUBLE_CTA, {
    component: {
      id: SECOND_SCREEN,
      name: SECOND_SCREEN,
      options: fullScreenModalOptions('Second Screen', DOUBLE_CTA),
    },
  }).catch(doNothing);

/**
 * Has no top bar of its own in its content; Close resolves the modal, while Next leaves it in
 * place and pushes over it.
 */
const FullScreenDoubleCtaModal = ({ resolve }: ModalProps) => (
  <FullScreenModal titleMode="persist">
    <RisingPage />
    <FullScreenModalButtons layout="row">
      <CTAButton
        type={CTAButtonTypes.secondary}
        text="Close"
        style={styles.half}
        handleOnPress={() => resolve()}
      />
      <CTAButton text="Next" style={styles.half} handleOnPress={pushSecondScreen} />
    </FullScreenModalButtons>
  </FullScreenModal>
);

const SecondScreen = () => <OneText text={string(keys.monogramming.styleGuide.introText1)} />;

const FullScreenRevealModal = makeModal(Reveal, fullScreen(title, modalAnimations));
const FullScreenPersistModal = makeModal(Persist, fullScreen(title, modalAnimations));
// Both registrations run on import, ahead of the press that opens the first screen and the push
// that names the second.
Navigation.registerComponent(DOUBLE_CTA, () => FullScreenDoubleCtaModal);
Navigation.registerComponent(SECOND_SCREEN, () => SecondScreen);

export function FullScreenFoundationsComponent() {
  const { showModal } = useModals();
  // Kept in a variable because it is both the button's text and the title in the modal's options.
  const doubleCta = string(texts.doubleCta);
  return (
    <Section title={title}>
      <CTAButton
        text={string(texts.baseCta)}
        handleOnPress={() => void showModal(FullScreenRevealModal).catch(doNothing)}
      />
      <CTAButton
        text={string(texts.persistentCta)}
        handleOnPress={() => void showModal(FullScreenPersistModal).catch(doNothing)}
      />
      <CTAButton
        text={doubleCta}
        handleOnPress={() => showStackModal(DOUBLE_CTA, fullScreenModalOptions(doubleCta, DOUBLE_CTA))}
      />
    </Section>
  );
}

/**
 * Equal flex values split the row evenly between Close and Next, whatever the length of their
 * texts.
 */
const styles = StyleSheet.create({ half: { flex: 1 } });
