/*
 * Checks when an animation reports its end and how a keyed value is eased. Fake timers stand in
 * for real time, which moves only through `pass`. The animation has no layers, as its timing alone
 * matters here.
 */
import { act, render } from '@testing-library/react';
import { StrictMode } from 'react';
import { valueAt } from './property';
import type { AnimationData } from './types';
import { VectorAnimation } from './VectorAnimation';

const second: AnimationData = { fr: 60, ip: 0, op: 60, w: 10, h: 10, layers: [] };

const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test.each(['visible', 'hidden'])('an animation in a %s page ends once, and on time', (page) => {
  // The mock never calls back, as in a page that draws no frames, so the end must come without
  // one.
  if (page === 'hidden') jest.spyOn(globalThis, 'requestAnimationFrame').mockReturnValue(0);
  const onFinish = jest.fn();
  // Each render passes a new `onFinish`, which must not start the animation over, and `StrictMode`
  // runs effects twice, which must not end it twice.
  const drawn = (speed: number) => (
    <StrictMode>
      <VectorAnimation source={second} speed={speed} onFinish={() => onFinish()} />
    </StrictMode>
  );
  const { rerender } = render(drawn(2));
  // 60 frames at 60 a second and speed 2 take 500 ms, so 490 lies just before the end.
  pass(490);
  rerender(drawn(2));
  expect(onFinish).not.toHaveBeenCalled();
  pass(5000);
  rerender(drawn(2));
  pass(5000);
  expect(onFinish).toHaveBeenCalledTimes(1);
});

test('an animation that is taken away, or loops, does not end', () => {
  const onFinish = jest.fn();
  render(<VectorAnimation source={second} onFinish={onFinish} />).unmount();
  render(<VectorAnimation loop source={second} onFinish={onFinish} />);
  pass(5000);
  expect(onFinish).not.toHaveBeenCalled();
});

test.each([
  [0, [4, 0]],
  [10, [4, 0]],
  [15, [5, 2]],
  [20, [9, 10]],
  [30, [14, 20]],
  [99, [0, 0]],
])('a softly moving value at frame %i is %j', (frame, value) => {
  const soft = { o: { x: 0.5, y: 0 }, i: { x: 0.5, y: 1 } };
  const k = [
    { t: 10, s: [4, 0], ...soft },
    { t: 30, s: [14, 20], ...soft },
    { t: 40, s: [0, 0] },
  ];
  // Frame 20 is halfway between the keys at 10 and 30, and the symmetric easing gives half the way
  // there: 4 + 5 = 9 and 0 + 10 = 10.
  expect(valueAt({ a: 1, k }, frame).map(Math.round)).toEqual(value);
});
