/**
 * Describes a crash reporter that is set up with one call.
 */
export interface CrashReporter {
  init(options: { dsn: string; tracesSampleRate: number }): void;
}
