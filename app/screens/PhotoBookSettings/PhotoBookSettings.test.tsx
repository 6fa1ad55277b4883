import { fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { store } from '@/core/store';
import { PhotoBookSettings } from '.';

const settings = () => {
  const { photoBookSettings, pocketBookSettings } = store.getState().photoBooks;
  return { photoBookSettings, pocketBookSettings };
};
const type = (name: string, texts: string[]) => {
  for (const [place, value] of texts.entries()) {
    fireEvent.change(screen.getAllByRole('textbox', { name })[place]!, { target: { value } });
  }
};
const press = (name: string, place: number) =>
  fireEvent.click(screen.getAllByRole('button', { name })[place]!);

test('what is typed is kept for both kinds of books, and each block is reset alone', () => {
  render(
    <Provider store={store}>
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <PhotoBookSettings />
      </SafeAreaInsetsContext>
    </Provider>,
  );
  const flags = { useOptimizedThumbnails: true, useOptimizedUploading: true, useThumbnails: false };
  type('Max Photos', ['40 or so']);
  type('Width', ['900', 'many']);
  fireEvent.click(screen.getByRole('switch', { name: 'Use Thumbnails' }));
  press('Save', 0);
  expect(settings()).toEqual({
    photoBookSettings: { width: 900, height: 1500, maxPhotosToSelect: 40, ...flags },
    pocketBookSettings: { maxPhotosToSelect: 40, ...flags },
  });

  press('Reset', 0);
  expect(settings()).toEqual({ photoBookSettings: { width: 900, height: 1500 }, pocketBookSettings: {} });
  press('Reset', 1);
  expect(settings()).toEqual({ photoBookSettings: undefined, pocketBookSettings: {} });
});
