/** The answer, or undefined when none has come within the limit (in milliseconds). A failure stays a failure. */
export async function withTimeLimit<Answer>(
  answer: Promise<Answer>,
  limit = 5_000,
): Promise<Answer | undefined> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const silence = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), limit);
  });
  try {
    return await Promise.race([answer, silence]);
  } finally {
    clearTimeout(timer);
  }
}
