import { firstScreen } from './firstScreen';

export type OutsideKit<Kit> = {
  /** Passes something on; nobody waits for it, and nobody can act on its failure. */
  tell(call: (kit: Kit) => unknown): void;
  /** Asks for an answer, which is absent when the kit is off. */
  ask<Answer>(call: (kit: Kit) => Answer | Promise<Answer>): Promise<Answer | undefined>;
  /** Listens until the returned function is called. */
  listen(subscribe: (kit: Kit) => () => void): () => void;
};

/**
 * The kit of an outside service. It loads at its first call, but never before the first screen is up, or what else the
 * service has to wait for; calls made until then are carried out in their order. A kit that cannot start (its key is not set, its code did not arrive) stays off.
 */
export function outsideKit<Kit>(
  name: string,
  start: () => Kit | Promise<Kit>,
  earliest: Promise<unknown> = firstScreen,
): OutsideKit<Kit> {
  let started: Promise<Kit | undefined> | undefined;

  const startOnce = async () => {
    await earliest;
    try {
      return await start();
    } catch (reason) {
      // biome-ignore lint/suspicious/noConsole: the one line by which a developer learns why nothing arrives
      console.info(`${name} is off: ${reason instanceof Error ? reason.message : reason}`);
    }
  };
  const ask: OutsideKit<Kit>['ask'] = async (call) => {
    started ??= startOnce();
    const kit = await started;
    return kit === undefined ? undefined : call(kit);
  };
  const tell: OutsideKit<Kit>['tell'] = (call) => void ask(call).catch(() => {});
  const listen: OutsideKit<Kit>['listen'] = (subscribe) => {
    let isOver = false;
    let unsubscribe = () => {};
    tell((kit) => {
      if (!isOver) unsubscribe = subscribe(kit);
    });
    return () => {
      isOver = true;
      unsubscribe();
    };
  };
  return { ask, tell, listen };
}

/** The value of a setting that a kit cannot start without. */
export function required(name: string, value: string | undefined): string {
  if (!value) throw new Error(`${name} is not set`);
  return value;
}
