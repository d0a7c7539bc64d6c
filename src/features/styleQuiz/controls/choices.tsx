/*
 * Offers the choices of a quiz question in three layouts: a column of buttons, a wrapping grid and
 * a sideways slider. All take the same props and report a press through `onPressChoice` with the
 * choice and the question's id, while the selection comes in with `choicesData`. The buttons pass
 * the promise on, so that they can show they are busy; the tiles only log a failure.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Identifier, PressChoice, VorerozivoroChoice } from '@/features/styleQuiz/conversation/types';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { logError } from '@/foundation/errors/logError';
import { useDebouncedCallback } from '@/foundation/hooks/useDebouncedCallback';
import { MultiCarousel } from '@/qvcomponents/MultiCarousel/MultiCarousel';
import type { CarouselController } from '@/qvcomponents/MultiCarousel/useCarouselPages';
import { ChoiceTile } from './ChoiceTile';
import { VorerozivoroActionButtons } from './VorerozivoroActionButtons';

const SMALL_TILE = { width: 140, height: 175 };
const LARGE_TILE = { width: 158, height: 198 };
/**
 * A large tile with its margins: 158 + 2 * 4 = 166. It must change along with `LARGE_TILE` and the
 * margin in `slide`.
 */
const SLIDE_WIDTH = 166;
/**
 * A screen 390 wide holds floor(390 / 166) = 2 whole slides. The minimum of 1 keeps the division
 * in `goToStart` from dividing by zero.
 */
const SLIDES_PER_PAGE = Math.max(1, Math.floor(SCREEN_WIDTH / SLIDE_WIDTH));
/** The carousel hands its controller over again once it has measured itself. */
const MEASURING_MS = 80;

interface ChoicesProps {
  choicesData: VorerozivoroChoice[];
  questionId: Identifier;
  onPressChoice: PressChoice;
  hideTitle?: boolean;
  vorerozivoroDataUpdating: boolean;
}

/**
 * A null description becomes undefined to fit the button's prop, and the button then shows its
 * standard label.
 */
export const VorerozivoroButtonsChoices = ({ choicesData, questionId, ...props }: ChoicesProps) => (
  <View style={styles.buttons}>
    {choicesData.map((choice) => (
      <VorerozivoroActionButtons
        key={choice.choice}
        primaryButtonText={choice.description ?? undefined}
        vorerozivoroDataUpdating={props.vorerozivoroDataUpdating}
        handlePressPrimaryButton={() => props.onPressChoice(choice, questionId)}
        containerStyles={styles.button}
      />
    ))}
  </View>
);

export function VorerozivoroMultiSelectChoices({ choicesData, questionId, ...props }: ChoicesProps) {
  // One or two choices get large tiles, which side by side take 2 * (158 + 2 * 4) = 332. Below a
  // screen width of 340 they use the small size.
  const isSmallSet = choicesData.length <= 2;
  return (
    <View style={[styles.grid, isSmallSet && styles.smallSet]}>
      {choicesData.map((choice) => (
        <ChoiceTile
          key={choice.choice}
          choice={choice}
          hideTitle={props.hideTitle}
          titleSize={32}
          style={isSmallSet ? styles.smallSetTile : styles.gridTile}
          onPress={() => props.onPressChoice(choice, questionId).catch(logError)}
        />
      ))}
    </View>
  );
}

/** Opens with an earlier selection as the second slide in view. */
export function VorerozivoroSliderChoices({ choicesData, questionId, ...props }: ChoicesProps) {
  // Worked out once, so later presses do not move the row. The first choice is passed over because
  // no slide precedes it: with 0 and 3 selected this is 3. It is -1 when no later choice is
  // selected.
  const [startIndex] = useState(() => choicesData.findIndex(({ selected }, index) => index > 0 && selected));
  // For -1 or 1 the row already stands where it should, so the jump counts as done. A ref is
  // enough, since changing it needs no new render.
  const isAtStart = useRef(startIndex < 2);

  // Each new controller restarts the wait, so the jump uses the latest one. `goTo` counts in
  // pages: with two slides to a page, a start of 3 gives (3 - 1) / 2 = 1. The flag is set before
  // the jump, so controllers handed over later do not pull the row back from where the shopper has
  // scrolled.
  const goToStart = useDebouncedCallback(({ goTo }: CarouselController) => {
    isAtStart.current = true;
    goTo((startIndex - 1) / SLIDES_PER_PAGE, { animated: false }).catch(logError);
  }, MEASURING_MS);

  return (
    <MultiCarousel
      hidePageIndicator
      data={choicesData}
      itemWidth={SLIDE_WIDTH}
      keyExtractor={({ choice }) => String(choice)}
      carouselController={(controller) => isAtStart.current || goToStart(controller)}
      style={[styles.slider, choicesData.length === 1 && styles.singleSlide]}
      contentContainerStyle={styles.slides}
      renderItem={({ item }) => (
        <ChoiceTile
          choice={item}
          hideTitle={props.hideTitle}
          titleSize={30}
          style={styles.slide}
          onPress={() => props.onPressChoice(item, questionId).catch(logError)}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  buttons: { gap: 16, marginVertical: 45 },
  button: { width: 217 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', marginVertical: 30 },
  gridTile: { ...SMALL_TILE, margin: 6 },
  smallSet: { marginVertical: 45 },
  smallSetTile: { ...(SCREEN_WIDTH < 340 ? SMALL_TILE : LARGE_TILE), margin: 4 },
  slider: { marginVertical: 50 },
  singleSlide: { alignItems: 'flex-start', paddingHorizontal: 16 },
  slides: { paddingHorizontal: 16 },
  slide: { ...LARGE_TILE, marginHorizontal: 4 },
});
