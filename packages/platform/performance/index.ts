export type RequestMetric = { stop: (status: number, contentType: string | null) => Promise<unknown> };

/** Starts the clock for one request of the performance monitor. */
export async function startRequestMetric(url: string, method: string): Promise<RequestMetric | undefined> {
  const { getPerformance, httpMetric } = await import('@react-native-firebase/perf');
  const metric = httpMetric(getPerformance(), url, method as Parameters<typeof httpMetric>[2]);
  await metric.start();
  return {
    async stop(status, contentType) {
      metric.setHttpResponseCode(status);
      metric.setResponseContentType(contentType);
      await metric.stop();
    },
  };
}
