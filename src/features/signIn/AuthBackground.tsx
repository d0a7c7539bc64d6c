/*
 * Fills a view with a picture that is cropped to cover it, and draws the children after it and
 * therefore on top.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { Image } from '@/platform/image/Image';
import { SignInAndCreateAccountStyles as styles } from './SignInAndCreateAccountStyles';

export const AuthBackground = ({ children }: PropsWithChildren) => (
  <View style={styles.screenBackground}>
    <Image source={assetsImages.changeAppIconBg} contentFit="cover" style={StyleSheet.absoluteFill} />
    {children}
  </View>
);
