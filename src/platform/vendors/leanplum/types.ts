/**
 * Describes an analytics client that is started and then tracks events.
 */
export type LeanplumParameters = Record<string, unknown>;

export interface LeanplumClient {
  start(): void;
  track(
    name: string,
    value: number | undefined,
    info: string | undefined,
    parameters: LeanplumParameters,
  ): void;
}
