/**
 * Hears of errors that nobody catches until the monitor is there; the returned function says that it is. An error may end
 * the app, so it waits for the monitor, and then goes the same way as any later one.
 */
export function holdEarlyErrors(startMonitor: () => Promise<unknown>): () => void {
  const endApp = ErrorUtils.getGlobalHandler();
  let isOver = false;
  ErrorUtils.setGlobalHandler(async (error, isFatal) => {
    // The monitor writes its report, and then calls the handler that was there before its own: this one.
    if (isOver) return endApp(error, isFatal);
    await startMonitor().catch(() => {});
    isOver = true;
    ErrorUtils.getGlobalHandler()(error, isFatal);
  });
  return () => {
    isOver = true;
  };
}
