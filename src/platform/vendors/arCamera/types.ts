/** The try-on camera. Each promise settles when the camera closes or fails to open. */
export interface ARCameraModule {
  startSnap(): Promise<void>;
  startSnapWithLens(lensId: string, lensGroupId?: string): Promise<void>;
}
