import { appState } from '../appState';

/** A connection that has moved nothing for so long is gone, whatever the device says. */
const LONGEST_SILENCE = 30_000;

/**
 * Calls `stop` when `heard` has not been called for too long. In the background a phone goes on sending and tells
 * nothing of it: that time does not count.
 */
export function watchSilence(stop: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  function heard(): void {
    clearTimeout(timer);
    if (appState.current() !== 'background') timer = setTimeout(stop, LONGEST_SILENCE);
  }
  const stopFollowing = appState.onChange(heard);
  heard();
  return {
    heard,
    end(): void {
      clearTimeout(timer);
      stopFollowing();
    },
  };
}
