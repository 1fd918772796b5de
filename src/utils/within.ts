/** What some work brings, or a failure once it has taken too long: what it brings later is ignored. */
export async function within<Result>(milliseconds: number, work: Promise<Result>) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('Timeout')), milliseconds);
  });
  try {
    return await Promise.race([work, tooLate]);
  } finally {
    clearTimeout(timer);
  }
}
