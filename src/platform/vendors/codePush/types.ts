export interface UpdateMetadata {
  label: string;
  /** The key of the lane that the update came from. */
  deploymentKey: string;
}

interface UpdatePackage extends UpdateMetadata {
  downloadUrl: string;
  packageHash: string;
  appVersion: string;
  failedInstall: boolean;
  isMandatory: boolean;
  isPending: boolean;
  packageSize: number;
}

/** The native module that runs over-the-air updates of the app's script. */
export interface UpdateModule {
  codePushUpdateStateRunning: number;
  codePushUpdateStatePending: number;
  codePushInstallModeImmediate: number;
  /** Nothing when no update is in that state. */
  getUpdateMetadata(state: number): Promise<UpdateMetadata | undefined>;
  downloadUpdate(update: UpdatePackage, notifyProgress: boolean): Promise<UpdatePackage>;
  installUpdate(update: UpdatePackage, installMode: number, minimumBackgroundSeconds: number): Promise<void>;
  restartApp(onlyIfUpdateIsPending: boolean): Promise<void>;
}
