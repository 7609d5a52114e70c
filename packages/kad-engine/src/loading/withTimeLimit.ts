/** Undefined when it takes longer. */
export async function withTimeLimit<Result>(running: Promise<Result>, ms: number): Promise<Result | undefined> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<undefined>((resolve) => {
    timer = setTimeout(resolve, ms, undefined);
  });
  try {
    // If `running` rejects first, the caller gets the rejection. When the limit wins, the work
    // itself goes on unobserved.
    return await Promise.race([running, limit]);
  } finally {
    clearTimeout(timer);
  }
}
