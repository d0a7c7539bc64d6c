interface Download {
  url: string;
  /** A file of this name is replaced. */
  fileName: string;
  headers: Record<string, string>;
  signal: AbortSignal;
}

export interface DownloadedFile {
  /** In bytes. */
  size: number;
  /** Offers the file to the apps that can show, print or keep it. */
  open(): Promise<void>;
}

/** Rejects when the server refuses, as when it cannot be reached. */
export type DownloadFile = (download: Download) => Promise<DownloadedFile>;
