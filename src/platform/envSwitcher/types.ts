export interface EnvironmentSwitcher {
  /** The environment that this run of the app was started in. */
  readonly envName: string;
  /** Takes effect at the next start. */
  setEnv(name: string): Promise<void>;
}
