test('a window that is loaded while another one has the focus waits for it', () => {
  const focus = jest.spyOn(document, 'hasFocus').mockReturnValue(false);
  const { appState } = require('.') as typeof import('.');
  const listener = jest.fn();
  appState.onChange(listener);
  expect(appState.hasFocus()).toBe(false);
  focus.mockReturnValue(true);
  window.dispatchEvent(new Event('focus'));
  expect([appState.hasFocus(), listener.mock.calls.length]).toEqual([true, 1]);
});
