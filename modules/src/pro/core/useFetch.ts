import type { AxiosRequestConfig } from 'axios';
import { useAuthBoundStore } from 'packages/auth';
import { activeEnvironmentConfig } from 'packages/config';
import { appHeaders } from 'packages/network/call/appHeaders';
import { instance } from 'packages/network/outsideClient';
import { useCallback } from 'react';

const TIMEOUT_MS = 30_000;

/** Makes a function of a request's description that sends it to the Pro API. */
export const useFetch = <Args extends unknown[]>(factory: (...args: Args) => AxiosRequestConfig) =>
  useCallback(
    (...args: Args) => {
      const { url, method, data } = factory(...args);
      const headers = appHeaders(useAuthBoundStore.getState().jwt.jwt);
      const baseURL = activeEnvironmentConfig.PRO_API_BASE_URL;
      return instance.request({ baseURL, url, method, data, headers, timeout: TIMEOUT_MS });
    },
    [factory],
  );
