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
