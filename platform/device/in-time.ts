/** Passes an answer on, and rejects when it takes too long: some services of phones never answer. */
export async function inTime<Answer>(
  answer: Answer | PromiseLike<Answer>,
  milliseconds = 3000,
): Promise<Answer> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('No answer in time')), milliseconds);
  });
  try {
    // It goes on listening to both, so that a failure which comes too late isn't an uncaught one.
    return await Promise.race([answer, late]);
  } finally {
    clearTimeout(timer);
  }
}
