import { type QueryKey, useIsFetching, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { ChannelMessage } from './spotStream';

type Options<Answer, News> = {
  queryKey: QueryKey;
  /** Whether the channel tells its news right now. */
  isOpen: boolean;
  /**
   * What the answer is after a message; without the answer, news of a part of it change nothing. It may get the same
   * message twice, and an old one late.
   */
  change: (news: News, answer: Answer | undefined) => Answer | undefined;
  /** Whether each message says all that the answer does. */
  isWhole?: boolean;
};

/**
 * Keeps an answer of the exchange up to date by the news of a channel; returns what takes them. Whenever the channel opens
 * again the answer is read anew: nobody knows what has happened meanwhile.
 */
export function useLiveAnswer<Answer, News>({ queryKey, isOpen, change, isWhole = false }: Options<Answer, News>) {
  const queryClient = useQueryClient();
  const [name] = queryKey;
  const wasOpen = useRef(isOpen);
  useEffect(() => {
    if (isOpen && !wasOpen.current) void queryClient.invalidateQueries({ queryKey: [name] });
    wasOpen.current = isOpen;
  }, [queryClient, name, isOpen]);

  const apply = (news: News[]) =>
    queryClient.setQueryData<Answer>(queryKey, (answer) => news.reduce((latest, each) => change(each, latest), answer));

  // An answer that is on its way may be older than what comes before it.
  const early = useRef<News[]>([]);
  const isFetching = useIsFetching({ queryKey }) > 0;
  const applyEarly = useEffectEvent(() => {
    if (early.current.length) apply(early.current);
    early.current = [];
  });
  useEffect(() => {
    if (!isFetching) applyEarly();
  }, [isFetching]);

  return (messages: ChannelMessage<News>[]): void => {
    const news = messages.map(({ data }) => data);
    if (isWhole) void queryClient.cancelQueries({ queryKey });
    else if (queryClient.isFetching({ queryKey })) early.current.push(...news);
    apply(news);
  };
}
