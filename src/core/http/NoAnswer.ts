/** The school hasn't answered, or with something that says nothing. */
export class NoAnswer extends Error {
  constructor(
    message?: string,
    /** What happened. An `Error` of older browsers keeps no `cause`. */
    readonly reason?: unknown,
  ) {
    super(message);
  }
}

/** The server has answered, but with something else, such as a page that tells of a fault. */
export class NoEnvelope extends NoAnswer {}

/** What was sent and not answered may have gone through all the same. */
export class UnansweredChange extends NoAnswer {
  /** Looks at the school for what it has done. */
  find?: () => Promise<unknown>;
  /** What that has found. */
  found?: unknown;
  /** The last look: whether it has gone through, or undefined when nobody could tell. */
  look?: Promise<boolean | undefined>;
}
