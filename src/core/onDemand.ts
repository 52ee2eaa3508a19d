/** Code that comes when it is needed. Phones have all of it. */

type Load<Part> = () => Promise<Part>;

/** For what a learner asks for: a browser that can't get the code starts the page anew. */
export const onDemand = <Part>(load: Load<Part>): Load<Part> => load;

/** For what nobody waits for: the page stays as it is where the code doesn't come. */
export const inTime = <Part>(load: Load<Part>): Load<Part> => load;

/** What a browser does about code that the learner needs and it can't get. */
export const startAnew = async (failure: unknown): Promise<never> => {
  throw failure;
};
