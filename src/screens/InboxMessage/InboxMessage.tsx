/*
 * Shows one content card in full: picture, title, long text, an optional button bar and a floating
 * back button. InboxMessage finds the card by the id in the route data and decides between the
 * message, an empty frame while the cards load, and NotFound. InboxMessageComponent mounts only
 * with a card, and its effect then reports the card as seen and clicked and copies its text, if
 * any. CardImage fits the picture to the screen width once its size is known.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { BrazeHelper, type InboxContentCard } from '@/analytics/braze/BrazeHelper';
import { useContentCards } from '@/analytics/braze/useContentCards';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { IconButton } from '@/components/IconButton/IconButton';
import { NotFound } from '@/features/shell/NotFound';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { HIT_SLOP, SCREEN_WIDTH } from '@/foundation/constants/layout';
import type { InboxMessageRouteData } from '@/foundation/destinations/account';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { useRouteData } from '@/framework/navigator/routeHooks';
import { useNavigator } from '@/framework/navigator/useNavigator';
import type { ScreenProps } from '@/framework/router/types';
import { copyText } from '@/platform/clipboard/copyText';
import { awaited } from '@/platform/image/awaited';
import { Image } from '@/platform/image/Image';
import { useCloseScreen } from '@/platform/navigation/useCloseScreen';
import { BalancedText } from '@/platform/text/BalancedText';
import { useAppSelector } from '@/state/hooks';
import { getIsLoggedIn } from '@/state/selectors/account';

/**
 * Position and size of the back button. The area above the texts is at least 60 + 38 = 98 high, so
 * that the title starts below the button even without a picture.
 */
const BACK_TOP = 60;
const BACK_SIZE = 38;

/** Android tells the size of the picture as it was scaled, in whole pixels, and loads it again for each new height. */
const ROUNDING = 2;

/** As wide as the screen, and square until its own shape is known. */
function CardImage({ uri }: { uri: string }) {
  // A number is the height to draw, at first that of a square. Undefined means that loading
  // failed: the square returns, together with the `awaited` style.
  const [height, setHeight] = useState<number | undefined>(SCREEN_WIDTH);
  const fit = ({ width, height: own }: { width: number; height: number }) => {
    // Scales the height by the same factor as the width: 1080 by 607 on a screen 390 wide gives
    // 607 * 390 / 1080, about 219.2. A width of 0 would make the division useless, so it keeps the
    // square.
    const next = width > 0 ? (own * SCREEN_WIDTH) / width : SCREEN_WIDTH;
    // Returning the last height leaves the state unchanged, which ends the cycle of new height and
    // new load. After 219.2, a load of 1080 by 608 gives 219.6 and is ignored, while the first
    // step from 390 to 219.2 is far above the tolerance. After a failure there is no last height,
    // so the next one is taken as it is.
    setHeight((last) => (last !== undefined && Math.abs(next - last) < ROUNDING ? last : next));
  };
  return (
    <Image
      source={uri}
      style={[
        { width: SCREEN_WIDTH, height: height ?? SCREEN_WIDTH, backgroundColor: palette.imageBackground },
        height === undefined && awaited,
      ]}
      onLoad={({ source }) => fit(source)}
      onError={() => setHeight(undefined)}
    />
  );
}

function InboxMessageComponent({ card }: { card: InboxContentCard }) {
  const { id, image, title, longCardDescription, url, extras } = card;
  const textToCopy = extras.copy_to_clipboard;
  const navigator = useNavigator();
  const closeScreen = useCloseScreen();

  // Depends on the id and the text, not on the card object, so a new read that brings the same
  // card in a new object neither logs nor copies again. Copying isn't awaited, and its failure is
  // only logged.
  useEffect(() => {
    BrazeHelper.logContentCardImpression(id);
    BrazeHelper.logContentCardClicked(id);
    if (textToCopy) copyText(textToCopy).catch(logError);
  }, [id, textToCopy]);

  // The bar appears only for a card with a `url`. A non-empty `extras.route` then takes precedence
  // over that url as the target, and `extras.buttonText` over the standard label; `||` makes empty
  // strings fall back too. The back button comes last so that it is drawn above the scrolling
  // content.
  return (
    <>
      <ScrollView tabIndex={0} showsVerticalScrollIndicator={false}>
        <View style={styles.top}>{image ? <CardImage uri={image} /> : null}</View>
        <View style={styles.texts}>
          <BalancedText role="heading" style={styles.title}>
            {title}
          </BalancedText>
          <Text style={styles.body}>{longCardDescription.trim()}</Text>
        </View>
      </ScrollView>
      {url ? (
        <View style={styles.bar}>
          <CTAButton
            text={extras.buttonText || string(keys.inbox.ctaButton)}
            handleOnPress={() => navigator.open(extras.route || url)}
            style={styles.button}
          />
        </View>
      ) : null}
      <IconButton
        source={assetsImages.arrowBackIcon}
        label={string(keys.accessibilityLabels.back)}
        hitSlop={HIT_SLOP}
        onPress={() => void closeScreen()}
        style={styles.back}
        iconStyle={styles.backIcon}
      />
    </>
  );
}

/** One message of the inbox, which counts as read from here on. */
export function InboxMessage(props: ScreenProps) {
  const { cardId } = useRouteData<InboxMessageRouteData>();
  const cards = useContentCards();
  const card = cards?.find(({ id }) => id === cardId);
  // The SDK holds the last member's messages until another signs in.
  const isLoggedIn = useAppSelector(getIsLoggedIn);
  // Missing `cards` means that they are still loading, so NotFound has to wait until they are
  // there and lack the id. Signed-out users get it at once. The return stands after all hooks,
  // because React needs the same hooks on every render.
  if (!isLoggedIn || (cards && !card)) return <NotFound {...props} />;

  // The top bar is hidden, as the message brings its own back button. Until a card is found the
  // frame stays empty.
  return (
    <ScreenWrapper
      componentId={props.componentId}
      hideCustomTopBar
      skipLoader
      scroll={false}
      needInSafeArea={false}
    >
      {card && <InboxMessageComponent card={card} />}
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  top: { minHeight: BACK_TOP + BACK_SIZE },
  texts: { gap: 14, paddingHorizontal: 35, paddingVertical: 40 },
  title: fontStyle('large', { fontSize: textSize.greeting, lineHeight: 38, letterSpacing: 0 }),
  body: fontStyle('small', { fontSize: textSize.lead, lineHeight: 23, letterSpacing: 0.2 }),
  bar: {
    minHeight: 100,
    justifyContent: 'center',
    paddingHorizontal: 35,
    borderTopWidth: 1,
    borderColor: palette.dividerPrimary,
  },
  button: { borderRadius: 30 },
  // The disc keeps the white arrow in sight over a pale picture, or none.
  back: {
    position: 'absolute',
    top: BACK_TOP,
    left: 20,
    width: BACK_SIZE,
    height: BACK_SIZE,
    borderRadius: BACK_SIZE / 2,
    backgroundColor: palette.transparentBlack,
  },
  backIcon: { width: 22, height: 22, tintColor: palette.textButtonLabelPrimary },
});
