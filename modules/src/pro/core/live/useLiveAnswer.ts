import { type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import type { ChannelMessage } from './spotStream';

type Options<Answer, News> = {
  queryKey: QueryKey;
  /** Whether the channel tells its news right now. */
  isOpen: boolean;
  /** What the answer is after a message; without the answer, news of a part of it change nothing. */
  change: (news: News, answer: Answer | undefined) => Answer | undefined;
  /** Whether each message says all that the answer does. */
  isWhole?: boolean;
};

/**
 * Keeps an answer of the exchange up to date by the news of a channel; returns what takes them. Each time that the channel
 * opens the answer is read anew: nobody knows what has happened before.
 */
export function useLiveAnswer<Answer, News>({ queryKey, isOpen, change, isWhole = false }: Options<Answer, News>) {
  const queryClient = useQueryClient();
  const [name] = queryKey;
  useEffect(() => {
    if (isOpen) void queryClient.invalidateQueries({ queryKey: [name] });
  }, [queryClient, name, isOpen]);

  return (messages: ChannelMessage<News>[]) => {
    // An answer that is on its way may be older than the news.
    if (isWhole) void queryClient.cancelQueries({ queryKey });
    else if (queryClient.isFetching({ queryKey })) void queryClient.invalidateQueries({ queryKey });
    queryClient.setQueryData<Answer>(queryKey, (answer) =>
      messages.reduce((latest, { data }) => change(data, latest), answer),
    );
  };
}
