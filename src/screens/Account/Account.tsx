import { StyleSheet, View } from 'react-native';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import type { ScreenProps } from '@/framework/router/types';
import { Image } from '@/platform/image/Image';
import { useCanPop } from '@/platform/navigation/hooks';
import { useAppSelector } from '@/state/hooks';
import { getIsLoggedIn } from '@/state/selectors/account';
import { GuestWelcome } from './GuestWelcome';
import { MemberWelcome } from './MemberWelcome';

/** The account tab's first screen: the way in for a guest, and the way out for a member. */
export function Account({ componentId }: ScreenProps) {
  const isLoggedIn = useAppSelector(getIsLoggedIn);
  const canPop = useCanPop(componentId);

  return (
    <ScreenWrapper
      componentId={componentId}
      screenTitle={string(keys.screenTitles.account)}
      skipLoader
      scroll={false}
      headerComponentProps={{ displayTitle: true, hideBackButton: !canPop }}
    >
      <View style={styles.page}>
        <Image
          source={isLoggedIn ? assetsImages.accountBackground : assetsImages.accountGuestBackground}
          contentFit="cover"
          style={StyleSheet.absoluteFill}
        />
        {isLoggedIn ? <MemberWelcome /> : <GuestWelcome />}
      </View>
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
});
