import { type Form, type Formed, readerOf } from 'packages/network/form';
import { gather } from 'packages/utils/gather';
import { useEffect, useEffectEvent } from 'react';
import { K_PRO_WEBSOCKET_DEFAULT_THROTTLE_TIME } from '../constants';
import { futuresStream } from './futuresStream';
import { type ChannelMessage, spotStream } from './spotStream';

type Options<F> = {
  /** What the `data` of a message looks like. One that can't be read is left out. */
  form: F;
  enabled?: boolean;
  /** How long messages are gathered; 0 hands them over as they come. */
  throttleTimeMs?: number;
  /** Takes all messages since the last time, oldest first: one change of a store for all of them. */
  onMessages: (messages: ChannelMessage<Formed<F>>[]) => void;
};

function useChannels<const F extends Form>(
  read: typeof spotStream.read,
  channelNames: string[],
  { form, enabled = true, throttleTimeMs = K_PRO_WEBSOCKET_DEFAULT_THROTTLE_TIME, onMessages }: Options<F>,
) {
  const tell = useEffectEvent(onMessages);
  const names = channelNames.join();
  // A form written in place is another one each time; the channel must not begin anew for that.
  const readData = useEffectEvent((data: unknown) => readerOf(form)(data));
  useEffect(() => {
    if (!enabled) return;
    const { add, stop } = gather<ChannelMessage<Formed<F>>>(throttleTimeMs, (messages) => tell(messages));
    const ends = names.split(',').map((name) =>
      read(name, (message) => {
        const data = readData(message.data);
        if (data !== undefined) add({ ...message, data });
      }),
    );
    return () => {
      for (const end of ends) end();
      stop();
    };
  }, [read, names, enabled, throttleTimeMs]);
}

/** Reads a channel of the spot stream, which also carries what everybody may know of futures. */
export const useWebsocketChannel = <const F extends Form>({
  channelName,
  ...options
}: Options<F> & { channelName: string }) => useChannels(spotStream.read, [channelName], options);

export const useWebsocketChannelMulti = <const F extends Form>({
  channelNames,
  ...options
}: Options<F> & { channelNames: string[] }) => useChannels(spotStream.read, channelNames, options);

/** Reads one of the customer's own channels of the futures stream. */
export const useWebsocketChannelPerps = <const F extends Form>({
  channelName,
  ...options
}: Options<F> & { channelName: string }) => useChannels(futuresStream.read, [channelName], options);
