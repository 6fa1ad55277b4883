import { fireEvent, render, screen } from '@testing-library/react';
import { NavigationPreviousButton } from './HeaderButtons';

test('a second tap on a back button, while its screen leaves, does not leave the next one too', () => {
  jest.useFakeTimers();
  const leave = jest.fn();
  const tapBack = () => fireEvent.click(screen.getByRole('button', { name: 'Back' }));
  const { rerender } = render(<NavigationPreviousButton key="shown" onPress={leave} />);
  tapBack();
  tapBack();
  rerender(<NavigationPreviousButton key="below" onPress={leave} />);
  tapBack();
  expect(leave).toHaveBeenCalledTimes(1);

  jest.advanceTimersByTime(600);
  tapBack();
  expect(leave).toHaveBeenCalledTimes(2);
});
