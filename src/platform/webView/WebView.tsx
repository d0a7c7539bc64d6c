import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { recordFailure } from '@/platform/failures/recordFailure';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { openOutside } from './mayLoad';
import { PageFailure } from './PageFailure';
import { PageView } from './PageView';
import type { WebViewProps } from './types';

/** No other app opens these. Where one has no host, an iPhone takes it for a file and crashes. */
const LOADED_BY_PAGES = /^(https?|about|data|blob|javascript|file):/i;

/** A web page's address as a browser would read it, without what was typed or copied around and into it. */
function readPageAddress(uri: string): string | undefined {
  if (!/^\s*https?:\/\/[^/]/i.test(uri)) return undefined;
  try {
    return new URL(uri).href;
  } catch {
    return undefined;
  }
}

async function openInItsApp(uri: string): Promise<void> {
  const isForApp = /^[a-z][a-z\d+.-]*:/i.test(uri) && !LOADED_BY_PAGES.test(uri);
  if (!isForApp) throw new Error(`This is no web page's address: ${uri}`);
  await openOutside(uri);
}

/** Stands in for a page when the address is none. */
function OtherAddress({ uri, style, onOpenOutside, onError, onLoadEnd }: WebViewProps & { uri: string }) {
  const [hasFailed, setHasFailed] = useState(false);

  const open = useEffectEvent(() => {
    openInItsApp(uri).then(onOpenOutside, (error) => {
      recordFailure(error);
      setHasFailed(true);
      onError?.({ url: uri, description: String(error) });
      onLoadEnd?.({ url: uri });
    });
  });
  useEffect(() => open(), []);

  return <View style={[styles.view, style]}>{hasFailed && <PageFailure needsPress retry={open} />}</View>;
}

/**
 * A web page inside the app. Its address may have been written by hand, so it is read here, for both systems. Another
 * `generation` builds the page's view anew, for the settings that are read only then.
 */
export function WebView({ generation, ...props }: WebViewProps & { generation?: number }) {
  const { source } = props;
  if (!('uri' in source)) return <PageView key={generation} {...props} />;

  const uri = readPageAddress(source.uri);
  if (uri) return <PageView key={generation} {...props} source={{ ...source, uri }} />;
  return <OtherAddress key={source.uri} {...props} uri={source.uri.trim()} />;
}

const styles = StyleSheet.create({ view: { flex: 1 } });
