type Retries<Result> = {
  retryableFunction: () => Promise<Result>;
  isValidResponse: (result: Result | undefined) => boolean;
  maxRetries?: number;
  waitSeconds?: number;
};

export const waitFewSeconds = (seconds = 1) => new Promise<void>((resolve) => setTimeout(resolve, seconds * 1000));

/** Asks again and again, at least once, until there is a valid answer; a failure changes nothing. Gives the last answer. */
export async function fetchWithRetries<Result>({
  retryableFunction,
  isValidResponse,
  maxRetries = 10,
  waitSeconds,
}: Retries<Result>): Promise<Result | undefined> {
  let result: Result | undefined;
  for (let tries = 1; ; tries += 1) {
    result = await retryableFunction().catch(() => result);
    if (isValidResponse(result) || tries >= maxRetries) return result;
    await waitFewSeconds(waitSeconds);
  }
}
