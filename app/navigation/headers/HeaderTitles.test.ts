import { titleText } from './HeaderTitles';

test.each([
  ['app_navigation:TabBar.cart.label', 'Cart'],
  ['Rome: the first day', 'Rome: the first day'],
])('the title "%s" reads "%s"', (title, text) => {
  expect(titleText(title)).toBe(text);
});
