import type { DotLottie } from '@lottiefiles/dotlottie-web';
import { useEffect, useRef } from 'react';
import type { FilmProps } from './types';

export { filmLength } from './filmLength';

type Player = typeof DotLottie;

let player: Promise<Player> | undefined;

/** Before the first film: half a megabyte of script and two of machine code, which nothing else needs. */
export function loadFilmPlayer(): Promise<Player> {
  player ??= load().catch((reason) => {
    player = undefined;
    throw reason;
  });
  return player;
}

async function load(): Promise<Player> {
  const file: string = require('@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm');
  const [kit, answer] = await Promise.all([import('@lottiefiles/dotlottie-web'), fetch(file)]);
  if (!answer.ok) throw new Error(`The film player answers ${answer.status}`);
  // Handed over as it came: when the kit itself can't fetch it, it runs what a stranger's server sends.
  kit.DotLottie.setWasmUrl(URL.createObjectURL(await answer.blob()));
  return kit.DotLottie;
}

/** The browser's form, painted on a canvas. */
export function Film({ film, isPlaying, onEnd, onUnreadable }: FilmProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const current = useRef<{ player?: DotLottie }>({});
  const latest = useRef({ isPlaying, onEnd, onUnreadable });
  useEffect(() => {
    latest.current = { isPlaying, onEnd, onUnreadable };
  });

  useEffect(() => {
    const own: { player?: DotLottie; isOver?: boolean } = {};
    current.current = own;
    const open = async () => {
      const Kit = await loadFilmPlayer();
      if (own.isOver) return;
      const opened = new Kit({
        canvas: canvas.current!,
        data: film as Record<string, unknown>,
        layout: { fit: 'cover' },
        renderConfig: { autoResize: true },
      });
      opened.addEventListener('load', () => {
        // A player can only be destroyed once it has loaded.
        if (own.isOver) return opened.destroy();
        own.player = opened;
        if (latest.current.isPlaying) opened.play();
      });
      opened.addEventListener('complete', () => latest.current.onEnd?.());
      opened.addEventListener('loadError', () => latest.current.onUnreadable?.());
    };
    open().catch(() => own.isOver || latest.current.onUnreadable?.());
    return () => {
      own.isOver = true;
      own.player?.destroy();
    };
  }, [film]);

  useEffect(() => {
    const { player: opened } = current.current;
    if (!isPlaying) return opened?.pause();
    opened?.stop();
    opened?.play();
  }, [isPlaying]);

  return <canvas ref={canvas} aria-hidden style={{ position: 'absolute', width: '100%', height: '100%' }} />;
}
