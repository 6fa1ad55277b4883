import { fireEvent, render, screen } from '@testing-library/react';
import { NavigationPreviousButton } from './HeaderButtons';

test('a second tap on a back button, while its screen leaves, does not leave the next one too', () => {
  const leave = jest.fn();
  render(<NavigationPreviousButton onPress={leave} />);
  const back = screen.getByRole('button', { name: 'Back' });
  fireEvent.click(back);
  fireEvent.click(back);
  expect(leave).toHaveBeenCalledTimes(1);
});
