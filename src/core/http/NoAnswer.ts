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
