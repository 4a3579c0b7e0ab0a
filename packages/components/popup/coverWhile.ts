import { PopupLoadingService } from './PopupLoadingService';

const ignore = () => {};

/** Covers the app until `work` has ended, whatever comes of it. */
export async function coverWhile<Result>(work: () => Promise<Result>): Promise<Result> {
  await PopupLoadingService.show().catch(ignore);
  try {
    return await work();
  } finally {
    await PopupLoadingService.hide().catch(ignore);
  }
}
