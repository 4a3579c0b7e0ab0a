/*
 * Copies the live video to a canvas, scaled down, and lets jsqr search its pixels. Each look sets
 * the timer for the next when it is done, so two never overlap. The loop runs while there is an
 * onCode, and a new callback does not restart it.
 */
import { type RefObject, useEffect, useEffectEvent } from 'react';

const EVERY_MS = 150;
/** Codes are read as well from a small picture, and much faster. */
const WIDTH = 640;

/** Looks for codes in the live picture, for browsers that read none themselves. */
export function useCodes(video: RefObject<HTMLVideoElement | null>, onCode?: (text: string) => void): void {
  const tell = useEffectEvent((text: string) => onCode?.(text));
  const isLooking = onCode !== undefined;
  useEffect(() => {
    if (!isLooking) return;
    let isOver = false;
    let timer: ReturnType<typeof setTimeout>;
    const canvas = document.createElement('canvas');
    const pen = canvas.getContext('2d', { willReadFrequently: true })!;
    const look = async () => {
      const { default: readCode } = await import('jsqr');
      const { videoWidth, videoHeight } = video.current ?? {};
      // Cleanup during the import finds no new timer to clear; going on would start the loop
      // again.
      if (isOver) return;
      if (videoWidth && videoHeight) {
        canvas.width = Math.min(WIDTH, videoWidth);
        // Keeps the proportions: 1280 by 720 becomes 640 by 360. Narrower videos keep their size.
        canvas.height = Math.round((canvas.width * videoHeight) / videoWidth);
        pen.drawImage(video.current!, 0, 0, canvas.width, canvas.height);
        const { data, width, height } = pen.getImageData(0, 0, canvas.width, canvas.height);
        const text = readCode(data, width, height)?.data;
        if (text) tell(text);
      }
      timer = setTimeout(() => void look(), EVERY_MS);
    };
    void look();
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [isLooking, video]);
}
