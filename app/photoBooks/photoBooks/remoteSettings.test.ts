import { store } from '@/core/store';
import { remoteConfig } from '@/platform/remoteConfig';
import { loadPhotoBookSettings } from './remoteSettings';

const load = async (values: Record<string, string>) => {
  jest.spyOn(remoteConfig, 'fetch').mockResolvedValue();
  jest.spyOn(remoteConfig, 'activate').mockResolvedValue(true as never);
  jest.spyOn(remoteConfig, 'text').mockImplementation((key) => values[key] ?? '');
  await store.dispatch(loadPhotoBookSettings());
  return store.getState().photoBooks;
};

test('the makers set sizes and the order of layouts; three switches stay on, and nonsense changes nothing', async () => {
  const settings = { width: 900, useThumbnails: false, useOptimizedUploading: false };
  const { photoBookSettings, templateOrdering } = await load({
    photobook_settings: JSON.stringify(settings),
    template_ordering: 'b, a ,c',
  });
  const on = { useThumbnails: true, useOptimizedUploading: true, useOptimizedThumbnails: true };
  expect(photoBookSettings).toEqual({ width: 900, ...on });
  expect(templateOrdering).toEqual(['b', 'a', 'c']);
  for (const nonsense of ['', '[1]', 'null', '{']) {
    expect((await load({ photobook_settings: nonsense })).photoBookSettings).toBe(photoBookSettings);
  }
});
