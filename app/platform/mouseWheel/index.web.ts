import type { MouseWheel } from './types';

/** A notch of a wheel is about 100. */
const PER_PIXEL = 0.002;
/** Browsers report two fingers that part as a held control key and small turns. */
const PER_PIXEL_OF_FINGERS = 0.01;

export const mouseWheel: MouseWheel = {
  listen(view, onTurn) {
    const element = view as unknown as HTMLElement;
    const hear = (event: WheelEvent) => {
      // The page would scroll or grow.
      event.preventDefault();
      const { left, top, width, height } = element.getBoundingClientRect();
      onTurn({
        zoom: Math.exp(-event.deltaY * (event.ctrlKey ? PER_PIXEL_OF_FINGERS : PER_PIXEL)),
        x: event.clientX - left - width / 2,
        y: event.clientY - top - height / 2,
      });
    };
    element.addEventListener('wheel', hear, { passive: false });
    return () => element.removeEventListener('wheel', hear);
  },
};
