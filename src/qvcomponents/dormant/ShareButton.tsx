/*
 * Draws a button that opens the platform's share sheet with the given content. When sharing fails
 * because it is unsupported, the URL is copied to the clipboard instead and an alert tells the
 * user how that went.
 */
import { memo, type ReactNode } from 'react';
import { Image, type ImageStyle, type StyleProp, StyleSheet, TouchableOpacity } from 'react-native';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { copyText } from '@/platform/clipboard/copyText';
import { share } from '@/platform/share/share';
import type { ShareContent } from '@/platform/share/types';
import { Alert } from '@/qvcomponents/Alert';
import { tr, trKeys } from '@/qvcomponents/translations';

const shareImage = require('@/assets/kit/share.png');

/**
 * Compared with the error's message as a whole, so it must match the text thrown by `share`
 * exactly or the clipboard fallback is never reached.
 */
const UNSUPPORTED = 'Share is not supported in this browser';

const texts = trKeys.keldane.shareButton;

interface ShareButtonProps {
  content: ShareContent;
  options?: { subject?: string; dialogTitle?: string };
  renderShareIcon?: () => ReactNode;
  /** The style of the default icon. */
  style?: StyleProp<ImageStyle>;
}

/**
 * A missing or empty URL leaves nothing to copy, so the user is told that sharing is not
 * supported. A rejected copy counts as `false` and ends in the same alert as a refused one.
 */
async function copyInstead(url: string | undefined) {
  if (!url) return Alert.alert(tr.string(texts.notSupported));
  const isCopied = await copyText(url).catch(() => false);
  Alert.alert(isCopied ? `${tr.string(texts.copied)}: ${url}` : tr.string(texts.notCopied));
}

export const ShareButton = memo(function ShareButton({ content, options, ...props }: ShareButtonProps) {
  const openSheet = async () => {
    // The defaults apply where the content's own field is undefined, so a title in `content` wins
    // over `dialogTitle`.
    const { title = options?.dialogTitle, subject = options?.subject } = content;
    try {
      await share({ ...content, title, subject });
    } catch (error) {
      // Any other failure ends here without an alert.
      if (error instanceof Error && error.message === UNSUPPORTED) await copyInstead(content.url);
    }
  };

  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={tr.string(texts.text)}
      hitSlop={HIT_SLOP}
      onPress={openSheet}
    >
      {props.renderShareIcon ? (
        props.renderShareIcon()
      ) : (
        <Image source={shareImage} style={[styles.icon, props.style]} />
      )}
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({ icon: { width: 19, height: 23 } });
