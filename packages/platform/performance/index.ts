import { outsideKit } from '../outsideKit';

export type RequestMetric = { stop: (status: number, contentType: string | null) => Promise<void> };

type Monitor = typeof import('@react-native-firebase/perf');

let monitor: Monitor | undefined;
const kit = outsideKit('The performance monitor', async () => {
  monitor = await import('@react-native-firebase/perf');
});

/** Starts the clock for one request. Those sent before the monitor is up go unmeasured: none ever waits for it. */
export async function startRequestMetric(url: string, method: string): Promise<RequestMetric | undefined> {
  if (!monitor) {
    kit.tell(() => {});
    return;
  }
  const metric = monitor.httpMetric(monitor.getPerformance(), url, method as Parameters<Monitor['httpMetric']>[2]);
  await metric.start();
  return {
    async stop(status, contentType) {
      metric.setHttpResponseCode(status);
      metric.setResponseContentType(contentType);
      await metric.stop();
    },
  };
}
