/*
 * The request hook starts a metric and leaves it on the config, which axios hands back with the
 * answer or error, where the response hooks find and stop it.
 */
import type { AxiosInstance, AxiosResponse, InternalAxiosRequestConfig } from 'axios';
import { type RequestMetric, startRequestMetric } from 'packages/platform/performance';

type Measured = InternalAxiosRequestConfig & { metadata?: { httpMetric?: RequestMetric } };

async function stop(answer: AxiosResponse): Promise<void> {
  const { metadata } = answer.config as Measured;
  // A missing or empty content type is passed as null.
  await metadata?.httpMetric?.stop(answer.status, String(answer.headers['content-type'] ?? '') || null);
}

const ignore = () => {};

/** Measures every request of a client. A failing monitor never changes what the client's caller sees. */
export function httpMetricInterceptor(client: AxiosInstance): void {
  client.interceptors.request.use(async (config: Measured) => {
    const metric = startRequestMetric(config.url ?? '', (config.method ?? 'get').toUpperCase());
    // A rejected start becomes undefined here, so the request still goes out, unmeasured.
    const httpMetric = await metric.catch(ignore);
    config.metadata = { ...config.metadata, httpMetric: httpMetric ?? undefined };
    return config;
  });
  client.interceptors.response.use(
    async (answer) => {
      await stop(answer).catch(ignore);
      return answer;
    },
    async (error) => {
      if (error?.response) await stop(error.response).catch(ignore);
      // Returning instead would turn the failure into a success for the caller.
      throw error;
    },
  );
}
