/** The try-on camera. Each promise settles when the camera closes or fails to open. */
export interface ARCameraModule {
  /** Whether the SDK is linked into this build. */
  isAvailable: boolean;
  startSnap(): Promise<void>;
  startSnapWithLens(lensId: string, lensGroupId?: string): Promise<void>;
}
