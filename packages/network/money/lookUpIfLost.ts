import { explain } from '../errors/reasonOf';
import { tellFailure } from '../errors/tellFailure';
import { isAnswerLost } from './isAnswerLost';
import { find } from './moveMoney';

/**
 * For a change that moves no money, sent with `isLookedUp`: where its answer is lost, `look` finds what it has done, and
 * gives nothing as long as there is no trace of it. Only then has it failed, and the customer is told.
 */
export async function lookUpIfLost<Result>(
  change: Promise<Result>,
  look: () => Promise<Result | undefined>,
): Promise<Result> {
  try {
    return await change;
  } catch (error) {
    if (!isAnswerLost(error)) throw error;
    const found = await find(look);
    if (found !== undefined) return found;
    tellFailure(error, explain(error) ?? '');
    throw error;
  }
}
