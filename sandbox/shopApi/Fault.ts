/*
 * Defines the error that handlers throw to refuse a request, together with the version that is
 * written into response documents. The status and message go to Hono's own exception, and the type
 * and details are kept for the JSON body.
 */
import { HTTPException } from 'hono/http-exception';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

export const API_VERSION = '20.10';

/** A refusal, which Hono answers as the backend's `fault` document wherever it is thrown. */
export class Fault extends HTTPException {
  readonly type: string;
  private readonly details: Record<string, unknown> | undefined;

  constructor(
    status: ContentfulStatusCode,
    type: string,
    message: string,
    details?: Record<string, unknown>,
  ) {
    super(status, { message });
    this.type = type;
    this.details = details;
  }

  /**
   * Without details, `arguments` is undefined and JSON.stringify leaves it out.
   */
  override getResponse() {
    const fault = { type: this.type, message: this.message, arguments: this.details };
    return new Response(JSON.stringify({ _v: API_VERSION, fault }), {
      status: this.status,
      headers: { 'Content-Type': 'application/json' },
    });
  }
}
