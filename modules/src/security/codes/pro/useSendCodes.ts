import type { ProAnswer, ProStepUpParams } from 'modules/pro/core/public';
import { type Answer, refusal, useFetch } from 'packages/network';
import { readAnswer } from 'packages/network/request';
import { type ProCodes, withCodes } from './withCodes';

/**
 * Sends the blocked request with its codes, for a screen that stays open for others: an answer that asks for codes again has
 * carried nothing out, as the ones that it got were wrong. `reason` says so.
 */
export function useSendCodes(params: ProStepUpParams, reason: string) {
  // What asks for codes again isn't what the request is answered with, so its form comes afterwards.
  const send = useFetch((codes: ProCodes) => ({ ...withCodes(params, codes), answer: undefined }));
  return async (codes: ProCodes): Promise<Answer<ProAnswer>> => {
    const answer = (await send(codes)) as Answer<ProAnswer>;
    if (answer.data?.data?.verification_level) throw refusal(reason);
    const { url, answer: data } = params.fetchParams;
    return readAnswer({ url, answer: data && { data } }, answer);
  };
}
