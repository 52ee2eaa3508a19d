/** The school hasn't answered, or with something that says nothing. `cause` is what happened. */
export class NoAnswer extends Error {}

/** The server has answered, but with something else, such as a page that tells of a fault. */
export class NoEnvelope extends NoAnswer {}

/** What was sent and not answered may have gone through all the same. */
export class UnansweredChange extends NoAnswer {}
