/*
 * Asks the server for the address of the introduction video and hands on only the id in it, with
 * no snackbar if that fails.
 */
import { request, useFetch, useQuery } from 'packages/network';
import { text } from 'packages/network/form';
import { videoIdIn } from 'packages/platform/embeddedPage/videoAddress';

const fetchIntroVideo = () =>
  request({
    url: '/v3/user/dictionary/introduction_video_url',
    showSnackbarOnError: false,
    answer: { data: { value: text } },
  });

/** The video that explains futures; nothing while there is none. */
export function useIntroVideoId(): string | undefined {
  const fetch = useFetch(fetchIntroVideo);
  const { data } = useQuery({
    queryKey: ['introduction_video_url'],
    queryFn: async () => (await fetch()).data.data.value,
  });
  // Undefined while loading, after a failed first load and for an empty address alike.
  return data ? videoIdIn(data) : undefined;
}
