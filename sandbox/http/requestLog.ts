export interface LoggedRequest {
  /** The method that the request stands for, after any method override. */
  method: string;
  path: string;
  /** Path and query. */
  url: string;
  headers: Record<string, string>;
  body: string;
  /** Missing while the request is under way, and when its answer never left. */
  status?: number;
}

export function describeRequest(request: Request, headers: Headers, body: string): LoggedRequest {
  const { pathname, search } = new URL(request.url);
  return {
    method: (headers.get('x-dw-http-method-override') ?? request.method).toUpperCase(),
    path: pathname,
    url: pathname + search,
    headers: Object.fromEntries(headers),
    body,
  };
}

/** Leaves out the query and the value at fault, which can be secret. */
export async function describeRefusal({ method, path }: LoggedRequest, refusal: Response): Promise<string> {
  const answer = await refusal
    .clone()
    .json()
    .catch(() => undefined);
  const message = (answer?.fault ?? answer?.error ?? answer)?.message?.replace(
    /, but the final value was: .*/s,
    '',
  );
  return [`${method} ${path} answered ${refusal.status}`, message].filter(Boolean).join(': ');
}
