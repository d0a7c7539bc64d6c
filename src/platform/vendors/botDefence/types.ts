export interface BotDefence {
  /** To add to every commerce request. */
  getHeaders(): Promise<Record<string, string>>;
  /** Judges the body of a 403 answer. For a block the SDK shows its challenge and tells how that ended. */
  handleResponse(body: unknown): Promise<'NotPXBlock' | 'solved' | 'cancelled'>;
}
