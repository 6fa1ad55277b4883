import { watchSilence } from './silence';

const visibility = jest.spyOn(document, 'visibilityState', 'get');

function turn(state: DocumentVisibilityState): void {
  visibility.mockReturnValue(state);
  document.dispatchEvent(new Event('visibilitychange'));
}

test('a silent upload is stopped, but not for what it could not tell in the background', () => {
  jest.useFakeTimers();
  const stop = jest.fn();
  watchSilence(stop);
  jest.advanceTimersByTime(29_000);
  turn('hidden');
  jest.advanceTimersByTime(600_000);
  turn('visible');
  jest.advanceTimersByTime(29_000);
  expect(stop).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1000);
  expect(stop).toHaveBeenCalled();
});
