import type { RequestMetric } from './index';

/** The monitor's kit is for phones. */
export const startRequestMetric = async (_url: string, _method: string): Promise<RequestMetric | undefined> =>
  undefined;
