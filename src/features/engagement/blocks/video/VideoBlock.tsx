/*
 * Plays a block's film either from a file in the video player or from an embedded page in a web
 * view. `VideoBlock` and `VideoOverlay` are thin wrappers around `Player`, and the second adds a
 * link and words over the picture. Whether a file plays is decided in one of two ways: a film that
 * follows a slide obeys `isActive`, and any other obeys the `paused` state. That state is shared
 * by the press handler, the player's own events and the scroll controller.
 */
import { memo, type ReactNode, useContext, useRef, useState } from 'react';
import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import type { InboxBlock, TextOverlay } from '@/commerce/records/engagement';
import { useLink } from '@/features/engagement/actions/useLink';
import { groundOf } from '@/features/engagement/blocks/groundOf';
import {
  availableWidth,
  contentFitOf,
  type Surroundings,
  toNumber,
} from '@/features/engagement/blocks/layout';
import { OverlayBox, overlayText } from '@/features/engagement/blocks/OverlayBox';
import { CardContext, EngagementContext } from '@/features/engagement/renderer/EngagementContext';
import { DISCOVER_PATH } from '@/foundation/destinations/stories';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { host } from '@/foundation/storefront/storefrontHost';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { useIsInView } from '@/platform/navigation/InViewContext';
import type { VideoHandle } from '@/platform/video/types';
import { Video } from '@/platform/video/Video';
import { WebView } from '@/platform/webView/WebView';
import { PlayControl } from './PlayControl';
import { useVideoAutoplayController } from './useVideoAutoplayController';
import { videoSource } from './videoSource';

const DEFAULT_HEIGHT = 200;

/**
 * Everything is optional, since editors supply these fields. Without a `source` nothing is drawn
 * at all.
 */
export interface VideoBlockProps extends Surroundings {
  source?: { src?: string; ratio?: number | string };
  style?: ViewStyle;
  autoPlay?: boolean;
  repeat?: boolean;
  muted?: boolean;
  resizeMode?: string;
  /** A press opens the system's player. */
  fullscreen?: boolean;
  /** The height of `style` wins over the ratio. */
  fixedHeight?: boolean;
  /** `innerHeight`, `isCarouselItem` and `isActive` are given by a carousel. */
  innerHeight?: number;
  isCarouselItem?: boolean;
  isActive?: boolean;
}

/**
 * The height is taken from the first that applies: `innerHeight`, the ratio, the height in
 * `style`, then 200. A width of 360 with a ratio of 1.5 gives 240. `fixedHeight` works by setting
 * the ratio to 0, which skips that step, as does a ratio that cannot be read.
 */
function frameSize(block: VideoBlockProps): ViewStyle {
  const width = availableWidth(block);
  const ratio = block.fixedHeight ? 0 : toNumber(block.source?.ratio);
  return {
    width,
    height: block.innerHeight || (ratio ? width / ratio : block.style?.height || DEFAULT_HEIGHT),
  };
}

interface PlayerProps {
  block: VideoBlockProps;
  /** The film plays exactly while it is the current slide, and has no control. */
  followsSlide?: boolean;
  /** What a press does in place of playing and stopping. */
  link?: { label?: string; open: () => void };
  /** Among the children. */
  words?: InboxBlock[];
  children?: ReactNode;
}

/**
 * Cards and carousel items get no press layer here, whatever link is passed. For the rest a link
 * takes precedence over playing and stopping.
 */
function Player({ block, followsSlide, link, words, children }: PlayerProps) {
  const { autoPlay = false, repeat = false, muted = false } = block;
  const { isCard } = useContext(CardContext);
  // A film that follows its slide is kept out of scroll control, so that only `isActive` decides
  // when it plays.
  const isScrollControlled = Boolean(useContext(EngagementContext).useScrollEventController && !followsSlide);
  const isScreenInView = useIsInView();
  const player = useRef<VideoHandle>(null);
  // Under scroll control even an automatic film starts paused, and the controller starts it once
  // it comes into sight. Without it `autoPlay` counts from the first render. The value is only a
  // starting point, so a later change of `autoPlay` does not reset it.
  const [paused, setPaused] = useState(isScrollControlled || !autoPlay);
  const { frame, handleContainerLayout } = useVideoAutoplayController({
    isScrollControlled,
    autoPlay,
    setPaused,
  });

  // Has to stay below the hooks, which must all run at each render even when there is no film.
  if (!block.source) return null;
  const source = videoSource(block.source.src);
  const standsAlone = !isCard && !block.isCarouselItem;
  // An embedded page takes the presses itself, unless words lie over it.
  const opener = standsAlone && (source?.kind !== 'embed' || link?.label) ? link : undefined;
  // With a link the control opens it, for a file or for a labelled embed. Without one, only a file
  // that stands alone and does not follow a slide can be played and stopped by a press.
  const hasControl = opener || (standsAlone && source?.kind === 'file' && !followsSlide);

  // In fullscreen mode the press leaves `paused` alone. `onFullscreenChange` sets it instead, so
  // the film plays once the system's player is open and is paused when it closes.
  const toggleVideo = () => {
    if (block.fullscreen) player.current?.presentFullscreen().catch(logError);
    else setPaused(!paused);
  };

  // `frameSize` comes last in the style list, so its width and height win over those in `style`,
  // while a background in `style` wins over the one from `groundOf`. `collapsable={false}` keeps a
  // native view for `frame` to refer to. The web view exists only while the screen is in view, so
  // leaving the screen removes it and ends its playback. `onEnd` pauses the state too, which
  // brings the play badge back where there is a control.
  return (
    <View style={block.containerStyle}>
      <View
        ref={frame}
        collapsable={false}
        onLayout={handleContainerLayout}
        style={[groundOf(words), block.style, frameSize(block)]}
      >
        {source?.kind === 'embed' && isScreenInView ? (
          <WebView
            // A web view names no page that embeds the film, and YouTube then refuses to play it.
            source={{ uri: source.uri, headers: { Referer: host } }}
            label={string(keys.accessibilityLabels.playVideo)}
          />
        ) : null}
        {source?.kind === 'file' ? (
          <Video
            ref={player}
            source={source.uri}
            paused={followsSlide ? !block.isActive : paused}
            repeat={repeat}
            muted={muted}
            contentFit={contentFitOf(block.resizeMode)}
            onEnd={() => setPaused(true)}
            // Only where a press plays it again.
            onStopped={hasControl && !opener ? () => setPaused(true) : undefined}
            onFullscreenChange={(isFullscreen) => setPaused(!isFullscreen)}
            style={StyleSheet.absoluteFill}
          />
        ) : null}
        {hasControl ? (
          <PlayControl
            paused={paused && !opener}
            label={opener?.label}
            onPress={opener?.open ?? toggleVideo}
          />
        ) : null}
        {opener ? (
          // The words follow the link too.
          <Pressable accessible={false} tabIndex={-1} onPress={opener.open} style={StyleSheet.absoluteFill}>
            {children}
          </Pressable>
        ) : (
          children
        )}
      </View>
    </View>
  );
}

/**
 * Passes no link, so a press can only play and stop.
 */
export const VideoBlock = memo(function VideoBlock(block: VideoBlockProps) {
  return <Player block={block} followsSlide={block.isCarouselItem} />;
});

/**
 * Words are handed to `Player` only when the overlay is enabled, so a switched-off overlay does
 * not cause a ground colour. If `useLink` gives no callback, `link` is falsy and the press falls
 * back to playing and stopping.
 */
export const VideoOverlay = memo(function VideoOverlay(
  block: VideoBlockProps & { link?: string; textOverlay?: TextOverlay },
) {
  const { textOverlay } = block;
  const open = useLink(block.link);
  // On this path the film follows `isActive` even outside a carousel, which also rules out scroll
  // control and the play and stop control.
  const isOnDiscover = useRoutePath() === DISCOVER_PATH;

  return (
    <Player
      block={block}
      followsSlide={block.isCarouselItem || isOnDiscover}
      words={textOverlay?.enabled ? textOverlay.items : undefined}
      link={open && { open, label: overlayText(textOverlay) }}
    >
      <OverlayBox textOverlay={textOverlay} host={block} fullWidth={textOverlay?.options?.fullWidth} />
    </Player>
  );
});
