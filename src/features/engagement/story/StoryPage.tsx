import { StyleSheet } from 'react-native';
import { EngagementComp } from '@/features/engagement/renderer/EngagementComp';
import { useScrollReport } from '@/features/engagement/renderer/useScrollReport';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import type { StoryRouteData } from '@/foundation/destinations/stories';
import { useHeaderOpacityAnimation } from '@/foundation/hooks/useHeaderOpacityAnimation';

interface Props {
  componentId: string;
  id: string;
  title: string | undefined;
  story: StoryRouteData;
  /** Publishes the scroll offset, by which the story's videos play. */
  reportsScroll?: boolean;
  hidesTopBar?: boolean;
  /** Called by the back button in place of leaving the screen. */
  onBackPress?: () => void;
}

/** A story under a floating top bar, which takes on its colour and title as the story scrolls. */
export function StoryPage({ componentId, id, title, story, reportsScroll = false, ...props }: Props) {
  const { json, name, discoverPath, backButton } = story;
  const { scrollAnimatedY, handleScrollContent, customTopBarBg, headerOpacity } = useHeaderOpacityAnimation();
  const reportScroll = useScrollReport(reportsScroll);

  return (
    <ScreenWrapper
      componentId={componentId}
      fullScreen
      needInSafeArea={false}
      screenTitle={title}
      headerComponentProps={{
        displayTitle: true,
        titleStyles: styles.title,
        animatedStyles: { backgroundColor: customTopBarBg, opacity: props.hidesTopBar ? 0 : 1 },
        animatedTextStyles: { opacity: headerOpacity },
        backButtonHandler: props.onBackPress,
      }}
      // iOS scrolls no field of several lines into the room that a smaller page leaves, as a poll's is.
      keyboardAvoidingViewProps={{ enabled: false }}
      scrollViewProps={{
        automaticallyAdjustKeyboardInsets: true,
        onScroll(event) {
          handleScrollContent(event);
          reportScroll(event);
        },
      }}
    >
      <EngagementComp
        noScrollView
        useScrollEventController={reportsScroll}
        {...{ json, id, name, discoverPath, backButton, scrollAnimatedY }}
      />
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({ title: { paddingHorizontal: 90, lineHeight: 18 } });
