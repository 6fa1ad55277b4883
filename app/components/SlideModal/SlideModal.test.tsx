/*
 * Drives the sheet through its props with fake timers, and reads the result from the dialog role
 * and the hide callback.
 */
import { act, render, screen } from '@testing-library/react';
import { SlideModal } from './SlideModal';

const onHide = jest.fn();
const sheet = (showModal: boolean, dismissModal = false) => (
  <SlideModal label="Sheet" showModal={showModal} dismissModal={dismissModal} onHideCallback={onHide}>
    {null}
  </SlideModal>
);
/**
 * Inside `act`, so that state set by the timers is rendered before the next expectation.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const shown = () => screen.queryByRole('dialog') !== null;

// `onHide` is shared by the tests, so its calls are cleared for each count.
beforeEach(() => {
  jest.useFakeTimers();
  onHide.mockClear();
});

test('a sheet that may not show reports once that it is hidden', () => {
  render(sheet(false));
  expect(shown()).toBe(false);
  wait(3000);
  expect(shown()).toBe(false);
  expect(onHide).toHaveBeenCalledTimes(1);
});

test('a dismissed sheet goes while its owner still shows it', () => {
  const { rerender } = render(sheet(true));
  wait(3000);
  expect(shown()).toBe(true);
  expect(onHide).not.toHaveBeenCalled();
  rerender(sheet(true, true));
  wait(3000);
  expect(shown()).toBe(false);
  expect(onHide).toHaveBeenCalledTimes(1);
});
