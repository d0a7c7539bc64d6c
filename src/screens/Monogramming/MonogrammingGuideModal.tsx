/*
 * Shows one of two guides in a full-screen modal: a style guide built from translated texts, or a
 * placement guide loaded from the storefront as a web page. Guide chooses between them by whether
 * it was given a placement template id. Both sit in the same top bar frame, whose close button
 * resolves the modal.
 */
import { Fragment } from 'react';
import { StyleSheet, Text } from 'react-native';
import { TopBarModalFrame } from '@/components/FullScreenModal/TopBarModalFrame';
import { LoopingSpinner } from '@/components/Loading/LoopingSpinner';
import { keys, string } from '@/foundation/i18n/i18n';
import { lockViewportScript } from '@/foundation/storefront/pageScripts';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { path } from '@/foundation/utils/path';
import { env } from '@/framework/env/env';
import { type ModalProps, makeModal } from '@/framework/modals/makeModal';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { WebView } from '@/platform/webView/WebView';

const { styleGuide, styleGuideTitle, placementGuideTitle } = keys.monogramming;

/**
 * The const assertion keeps the numbers as literal types, so `sectionTitle${format}` is checked
 * against the real translation keys. Format 3, for instance, reads sectionTitle3 and sectionText3.
 * Another number here needs both keys to exist.
 */
const FORMATS = [1, 2, 3, 4] as const;

/**
 * Runs inside the loaded page. After the viewport script, it adds a style sheet that removes the
 * body's spacing and gives figures an even 20px margin; the important flags let it win over the
 * page's ordinary rules. The function wrapper keeps the sheet variable out of the page's globals.
 */
const PLACEMENT_GUIDE_SCRIPT = `${lockViewportScript}
  (function () {
    var sheet = document.createElement('style');
    sheet.textContent =
      'body { margin: 0 !important; padding: 0 !important; } .content-asset figure { margin: 20px !important; }';
    document.head.appendChild(sheet);
  })();`;

function MonogrammingStyleGuide() {
  // The scroll view holds nothing but text, so tabIndex makes it focusable itself for someone
  // scrolling by keyboard. Each format's title is a heading, which lets a screen reader jump
  // between sections.
  return (
    <ScrollView tabIndex={0} contentContainerStyle={styles.texts}>
      <Text style={styles.introduction}>{string(styleGuide.introText1)}</Text>
      <Text style={styles.paragraph}>{string(styleGuide.introText2)}</Text>
      {FORMATS.map((format) => (
        <Fragment key={format}>
          <Text role="heading" style={styles.title}>
            {string(styleGuide[`sectionTitle${format}`])}
          </Text>
          <Text style={styles.paragraph}>{string(styleGuide[`sectionText${format}`])}</Text>
        </Fragment>
      ))}
    </ScrollView>
  );
}

/**
 * The id serves as both folder and file name: an id of sleeve would load
 * /sleeve/sleeve.html?format=ajax under the configured site.
 */
function MonogrammingPlacementGuide({ templateId }: { templateId: string }) {
  return (
    <WebView
      label={string(placementGuideTitle)}
      source={{ uri: env.app.siteName + path`/${templateId}/${templateId}.html?format=ajax` }}
      injectedJavaScript={PLACEMENT_GUIDE_SCRIPT}
      thirdPartyCookiesEnabled
      startInLoadingState
      renderLoading={() => <LoopingSpinner style={styles.loading} />}
      style={styles.page}
    />
  );
}

interface Props {
  /** Names the storefront's placement guide. Without it, the style guide shows. */
  placementTemplateId?: string;
}

/**
 * The title and the body test the same id, so they must change together or the bar would name the
 * wrong guide.
 */
function Guide({ placementTemplateId, resolve }: Props & ModalProps) {
  return (
    <TopBarModalFrame
      title={string(placementTemplateId ? placementGuideTitle : styleGuideTitle)}
      titleMode="persist"
      hideLeftActions={false}
      hideRightActions
      showBottomBorder
      closeButtonHandler={() => resolve()}
    >
      {placementTemplateId ? (
        <MonogrammingPlacementGuide templateId={placementTemplateId} />
      ) : (
        <MonogrammingStyleGuide />
      )}
    </TopBarModalFrame>
  );
}

/**
 * The void result means that closing the guide brings no answer back to the caller.
 */
export const MonogrammingGuideModal = makeModal<void, Props>(Guide, {
  presentationStyle: 'fullScreen',
  accessibilityLabel: string(keys.screenTitles.monogramming),
});

/**
 * The loading style covers the web view edge to edge with a background, so the page isn't seen
 * half drawn behind the spinner.
 */
const styles = StyleSheet.create({
  texts: { gap: 10, paddingHorizontal: 20, paddingVertical: 30 },
  introduction: fontStyle('large', { fontSize: textSize.heading, lineHeight: 28, letterSpacing: 0 }),
  title: fontStyle('base', {
    marginTop: 20,
    fontSize: textSize.label,
    letterSpacing: 1,
    textTransform: 'uppercase',
  }),
  paragraph: fontStyle('base', { fontWeight: '400', lineHeight: 22, letterSpacing: 0.2 }),
  page: { flex: 1 },
  loading: { position: 'absolute', inset: 0, backgroundColor: palette.systemBackgroundPrimary },
});
