import { monitoring } from '@/platform/watchers';
import { endLoads, NEXT_TRY, untilLoaded } from './untilLoaded';

test('what fails is loaded again and reported once, until it is there or the member has gone', async () => {
  jest.useFakeTimers();
  const capture = jest.spyOn(monitoring, 'capture');
  const load = jest.fn().mockRejectedValue(new Error('away'));
  untilLoaded(load);
  await jest.advanceTimersByTimeAsync(2 * NEXT_TRY);
  expect([load.mock.calls.length, capture.mock.calls.length]).toEqual([3, 1]);

  load.mockResolvedValue(undefined);
  await jest.advanceTimersByTimeAsync(3 * NEXT_TRY);
  expect(load).toHaveBeenCalledTimes(4);

  load.mockResolvedValue(false);
  untilLoaded(load);
  endLoads();
  await jest.advanceTimersByTimeAsync(2 * NEXT_TRY);
  expect(load).toHaveBeenCalledTimes(5);
});
