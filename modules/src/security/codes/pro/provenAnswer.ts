import type { ProAnswer } from 'modules/pro/core/public';
import type { Answer } from 'packages/network';

export class CodesRefused extends Error {}

/** An answer that asks for codes again has carried nothing out: the ones that it got were wrong. */
export function provenAnswer<Result extends Answer<unknown>>(answer: Result): Result {
  const { data } = (answer.data ?? {}) as ProAnswer;
  if (data?.verification_level) throw new CodesRefused();
  return answer;
}
