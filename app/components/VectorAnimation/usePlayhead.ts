import { useEffect, useEffectEvent, useState } from 'react';
import { reducedMotion } from '@/platform/reducedMotion';
import { onBeat } from './clock';
import type { AnimationData } from './types';

interface Playing {
  source: AnimationData;
  autoPlay: boolean;
  loop: boolean;
  speed: number;
  onFinish?: () => void;
}

/** The frame to draw now. */
export function usePlayhead({ source, autoPlay, loop, speed, onFinish }: Playing): number {
  const { fr, ip: first, op: end } = source;
  const [frame, setFrame] = useState(first);
  const finish = useEffectEvent(() => {
    setFrame(end - 1);
    onFinish?.();
  });

  useEffect(() => {
    if (!autoPlay) return;
    const framesAt = (time: number) => Math.max(0, Math.floor((time / 1000) * fr * speed));
    // Loops share the clock's own time: all spinners are in step, and each frame is worked out once.
    if (loop) return onBeat((now) => setFrame(first + (framesAt(now) % (end - first))));

    const start = performance.now();
    const still = reducedMotion.current();
    const stop = onBeat((now) =>
      setFrame(still ? end - 1 : Math.min(first + framesAt(now - start), end - 1)),
    );
    // A hidden page gets no beats: only a timer is sure to bring the end.
    const timer = setTimeout(
      () => {
        stop();
        finish();
      },
      ((end - first) / fr / speed) * 1000,
    );
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, [fr, first, end, autoPlay, loop, speed]);

  return frame;
}
