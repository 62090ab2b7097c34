/** An error as the server reports it. */
export interface ServerError {
  message?: string | null;
  /** Names the error for callers that act on it. */
  code?: string;
  [detail: string]: unknown;
}

/** How a request that went wrong is told: as a value, never by an exception. */
export interface Failure {
  /** Texts that may be shown. */
  errors: string[];
  /** The server's own records, if it has refused with any. Without them nobody knows. */
  errors_with_code?: ServerError[] | null;
  /** A change was sent and no answer came: it may or may not have been made. */
  isLost?: boolean;
  /** The user was asked whether to send it again, and has said no: he needs no word about it. */
  isDeclined?: boolean;
}

// biome-ignore lint/suspicious/noExplicitAny: the shape of an answer is known to the caller
export type AnyBody = any;

export interface ApiResponse<Data = AnyBody> extends Partial<Failure> {
  data?: Data;
  /** A fresh session token. */
  token?: string;
}

/** The answer to a `get` that was sent with an entity tag. */
export interface TaggedResponse<Body = AnyBody> extends Partial<Failure> {
  /** Empty when the server says that nothing has changed. */
  data?: Body;
  etagsMatch?: boolean;
  etag?: string;
}

/** An HTTP answer without the request that it belongs to, and so without its secrets. */
export interface HttpAnswer {
  status: number;
  statusText: string;
  headers: Record<string, unknown>;
  data: AnyBody;
}
