import axios, { type AxiosError, type AxiosInstance } from 'axios';

/** Android tells a time-out as a broken connection, with this text in place of an answer: customers would look for their Wi-Fi. */
const TIMED_OUT = 'timeout';

/** An HTTP client whose failures say the same on all devices. */
export function newClient(): AxiosInstance {
  const client = axios.create();
  client.interceptors.response.use(undefined, (error: AxiosError) => {
    if (error.code === 'ERR_NETWORK' && error.request?.responseText === TIMED_OUT) error.message = TIMED_OUT;
    throw error;
  });
  return client;
}
