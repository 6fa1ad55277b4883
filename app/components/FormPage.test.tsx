/*
 * Renders a form with the keyboard reported as open and adds up the bottom margins around its
 * text, to pin how much room the page leaves free below.
 */
import { render, screen } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { keyboard } from '@/platform/keyboard';
import { FormPage } from './FormPage';
import { PrimaryText } from './Text/PrimaryText';

test('a form reaches down to the keyboard, which stands on the bar of the system', () => {
  jest.spyOn(keyboard, 'onHeight').mockImplementation((tell) => {
    tell(300);
    return () => {};
  });
  render(
    <SafeAreaInsetsContext value={{ top: 24, right: 0, bottom: 48, left: 0 }}>
      <FormPage>
        <PrimaryText>words</PrimaryText>
      </FormPage>
    </SafeAreaInsetsContext>,
  );
  let leftFree = 0;
  for (let view: Element | null = screen.getByText('words'); view; view = view.parentElement) {
    // `parseFloat` gives NaN for an empty margin, which then counts as 0.
    leftFree += Number.parseFloat(getComputedStyle(view).marginBottom) || 0;
  }
  // 300 for the keyboard and 48 for the bar, each held once.
  expect(leftFree).toBe(348);
});
