/*
 * Plays the camera's stream in a video element, which the code reader, the lamp and takePicture
 * all share. One effect opens a stream for the lens and stops its tracks on cleanup; another
 * switches the lamp on whatever stream the element then holds. A picture is the current frame,
 * drawn on a canvas.
 */
import { useEffect, useImperativeHandle, useRef } from 'react';
import type { CameraProps } from './types';
import { useCodes } from './useCodes';

const size = { width: { ideal: 1920 }, height: { ideal: 1080 } };
const facing = { front: 'user', back: 'environment' };

/** The browser's form. It asks for as many dots as there are: on a small picture nobody can read an identity card. */
export function Camera({ ref, lens, isLampOn, onReady, onRefused, onCode }: CameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  useCodes(video, onCode);

  useEffect(() => {
    let isOver = false;
    let stream: MediaStream | undefined;
    const stop = () => {
      for (const track of stream?.getTracks() ?? []) track.stop();
    };
    const start = async () => {
      stream = await navigator.mediaDevices.getUserMedia({ video: { ...size, facingMode: facing[lens] } });
      // Cleanup may run while the browser is still asking, when there is no stream to stop yet.
      // One that comes late is stopped here, or the camera would stay on.
      if (isOver) stop();
      else video.current!.srcObject = stream;
    };
    start().catch(() => isOver || onRefused(true));
    return () => {
      isOver = true;
      stop();
    };
  }, [lens, onRefused]);

  useEffect(() => {
    const element = video.current;
    if (!element || !isLampOn) return;
    /** Few browsers know of a lamp. */
    const turn = (torch: boolean) => {
      const [track] = (element.srcObject as MediaStream | null)?.getVideoTracks() ?? [];
      track?.applyConstraints({ advanced: [{ torch } as MediaTrackConstraintSet] }).catch(() => {});
    };
    const turnOn = () => turn(true);
    turnOn();
    // The stream may come after this effect has run, and another lens brings a new one; each
    // starts to play and gets the lamp then.
    element.addEventListener('playing', turnOn);
    return () => {
      element.removeEventListener('playing', turnOn);
      turn(false);
    };
  }, [isLampOn]);

  useImperativeHandle(ref, () => ({
    takePicture: async () => {
      // This is the stream's own size, not that of the element on the screen. Both are 0 until the
      // video knows its size, so wait for onReady.
      const { videoWidth: width, videoHeight: height } = video.current!;
      const canvas = Object.assign(document.createElement('canvas'), { width, height });
      canvas.getContext('2d')!.drawImage(video.current!, 0, 0);
      return { uri: canvas.toDataURL('image/jpeg', 1), width, height };
    },
  }));

  return (
    <video
      ref={video}
      autoPlay
      playsInline
      muted
      onPlaying={onReady}
      style={{
        position: 'absolute',
        width: '100%',
        height: '100%',
        objectFit: 'cover',
        // People know themselves from the mirror; the picture that is taken shows them as others do.
        transform: lens === 'front' ? 'scaleX(-1)' : undefined,
      }}
    />
  );
}
