import type { ProAnswer } from 'modules/pro/core/public';
import { type Answer, refusal } from 'packages/network';

/** An answer that asks for codes again has carried nothing out: the ones that it got were wrong, as `reason` says. */
export function provenAnswer<Result extends Answer<unknown>>(answer: Result, reason: string): Result {
  const { data } = (answer.data ?? {}) as ProAnswer;
  if (data?.verification_level) throw refusal(reason);
  return answer;
}
