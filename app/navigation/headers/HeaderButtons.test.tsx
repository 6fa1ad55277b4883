import { fireEvent, render, screen } from '@testing-library/react';
import { NavigationCloseButton, NavigationPreviousButton } from './HeaderButtons';

beforeAll(() => jest.useFakeTimers());
// No test meets the last press of the one before.
afterEach(() => jest.advanceTimersByTime(1000));

test.each([
  ['back', NavigationPreviousButton],
  ['close', NavigationCloseButton],
])('a second tap on a %s button, while its screen leaves, does not leave the next one too', (_, Button) => {
  const leave = jest.fn();
  const tap = () => fireEvent.click(screen.getByRole('button'));
  const { rerender } = render(<Button key="shown" onPress={leave} />);
  tap();
  tap();
  rerender(<Button key="below" onPress={leave} />);
  tap();
  expect(leave).toHaveBeenCalledTimes(1);

  jest.advanceTimersByTime(600);
  tap();
  expect(leave).toHaveBeenCalledTimes(2);
});
