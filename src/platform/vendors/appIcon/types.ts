export interface LauncherIcon {
  /** The native name of the icon in use; nothing while it is the one the app was installed with. */
  getIcon(): Promise<string | undefined>;
  setIcon(name: string): Promise<void>;
}
