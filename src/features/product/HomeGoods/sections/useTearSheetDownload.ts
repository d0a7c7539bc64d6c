/*
 * Downloads a tear sheet, reports the outcome for a while and opens the file. Downloading and
 * opening are separate steps: a finished file is parked in `unopened`, and `useWhenInView`
 * triggers the opening. Errors are logged here, so the component sees only a status.
 */
import { useState } from 'react';
import { toContentUri } from '@/commerce/products/gallery';
import { logError } from '@/foundation/errors/logError';
import { useOneAtATime } from '@/foundation/hooks/useOneAtATime';
import { useTimedFlag } from '@/foundation/hooks/useTimedFlag';
import { checkPermissionForDownloads } from '@/foundation/permissions/files';
import { downloadFile } from '@/platform/files/downloadFile';
import type { DownloadedFile } from '@/platform/files/types';
import { useWhenInView } from '@/platform/navigation/useWhenInView';

/**
 * In milliseconds, so one minute.
 */
const DOWNLOAD_TIMEOUT = 60_000;
const PDF_HEADERS = { Accept: 'application/pdf', 'Content-Type': 'application/pdf' };

async function downloadTearSheet(uri: string): Promise<DownloadedFile> {
  // The name is what follows the last slash, so an address ending in `/oak table` gives
  // `oak_table.pdf`.
  const url = toContentUri(uri);
  // The name comes from outside, and must stay one plain name in the folder.
  const fileName = `${url.slice(url.lastIndexOf('/') + 1).replace(/[^\w.~-]/g, '_')}.pdf`;
  const download = new AbortController();
  const timer = setTimeout(() => download.abort(), DOWNLOAD_TIMEOUT);
  try {
    // The `await` matters: without it, `finally` would run at once and clear the timer while the
    // download was still going.
    return await downloadFile({ url, fileName, headers: PDF_HEADERS, signal: download.signal });
  } finally {
    clearTimeout(timer);
  }
}

async function openFile(file: DownloadedFile) {
  // Without permission the file is left unopened and nothing is thrown.
  if (await checkPermissionForDownloads()) await file.open();
}

/** Downloads and opens a tear sheet. Its `status` shows for a few seconds. */
export function useTearSheetDownload() {
  const { isRunning, runAlone } = useOneAtATime();
  const [outcome, setOutcome] = useState<'success' | 'error'>();
  const [showsOutcome, setShowsOutcome] = useTimedFlag();
  const [unopened, setUnopened] = useState<DownloadedFile>();
  useWhenInView(unopened !== undefined, () => {
    // Cleared before opening, so the same file isn't opened again later.
    setUnopened(undefined);
    if (unopened) openFile(unopened).catch(logError);
  });

  const onDownloadSpecifications = (uri: string) =>
    runAlone(async () => {
      // Hides the last result before a new attempt begins.
      setShowsOutcome(false);
      // A failure is logged and becomes undefined, which the next line treats like an empty file:
      // both count as an error.
      const file = await downloadTearSheet(uri).catch((error) => void logError(error));
      setOutcome(file?.size ? 'success' : 'error');
      setShowsOutcome(true);
      if (file?.size) setUnopened(file);
    });

  // `outcome` keeps its value after the flag drops, so the flag alone decides whether a status is
  // shown.
  return {
    isDownloading: isRunning,
    status: showsOutcome ? outcome : undefined,
    onDownloadSpecifications,
  };
}
