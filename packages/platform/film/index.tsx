import LottieView, { type AnimationObject } from 'lottie-react-native';
import { steadyNow } from 'packages/utils/steadyNow';
import { type ComponentRef, useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { filmLength } from './filmLength';
import type { FilmProps } from './types';

export { filmLength } from './filmLength';

/** The player is part of the app. */
export const loadFilmPlayer = async () => {};

/** A vector film that fills the view around it. */
export function Film({ film, isPlaying, onEnd, onUnreadable }: FilmProps) {
  const player = useRef<ComponentRef<typeof LottieView>>(null);
  const startedAt = useRef(0);

  useEffect(() => {
    if (!isPlaying) return player.current?.pause();
    startedAt.current = steadyNow();
    // By itself it would go on where it was stopped.
    player.current?.reset();
    player.current?.play();
  }, [isPlaying]);

  const finish = (isCancelled: boolean) => {
    // Where animations are switched off, Android shows the last picture at once and calls that the end.
    const hasRun = steadyNow() - startedAt.current > (filmLength(film) ?? 0) / 2;
    if (!isCancelled && hasRun) onEnd?.();
  };

  return (
    <LottieView
      ref={player}
      source={film as AnimationObject}
      loop={false}
      resizeMode="cover"
      style={StyleSheet.absoluteFill}
      onAnimationFinish={finish}
      onAnimationFailure={onUnreadable}
    />
  );
}
