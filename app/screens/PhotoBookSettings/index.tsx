import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormPage } from '@/components/FormPage';
import { MenuSection } from '@/components/Menu/MenuSection';
import { MenuSwitch } from '@/components/Menu/MenuSwitch';
import { useTable } from '@/components/theme/ThemeProvider';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { goBack } from '@/navigation/go';
import {
  getPhotoBookSettings,
  getPocketBookSettings,
  type PhotoBookImageSettings,
  updatePhotoBookSettings,
  updatePocketBookSettings,
} from '@/photoBooks/photoBooks/slice';
import { Block } from './Block';
import { NumberField } from './NumberField';
import { type Size, SizeFields } from './SizeFields';

const switches = {
  useOptimizedUploading: 'Use Optimized Uploading',
  useOptimizedThumbnails: 'Use Optimized Thumbnails',
  useThumbnails: 'Use Thumbnails',
} as const;

const sizeOf = ({ width, height }: Size = {}): Size => ({ width, height });

/** How photos for books are chosen, sent and shown. Home lays what the makers have set over it. */
export function PhotoBookSettings() {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(getPhotoBookSettings);
  const storedPocket = useAppSelector(getPocketBookSettings);
  const [book, setBook] = useState(sizeOf(stored));
  const [pocket, setPocket] = useState(sizeOf(storedPocket));
  const [maxPhotosToSelect, setMaximum] = useState(stored?.maxPhotosToSelect);
  const [flags, setFlags] = useState({
    useOptimizedThumbnails: stored?.useOptimizedThumbnails,
    useOptimizedUploading: stored?.useOptimizedUploading,
    useThumbnails: stored?.useThumbnails,
  });

  const store = (others: PhotoBookImageSettings) => {
    dispatch(updatePhotoBookSettings({ settings: { ...book, ...others } }));
    dispatch(updatePocketBookSettings({ settings: { ...pocket, ...others } }));
  };
  const save = () => {
    store({ maxPhotosToSelect, ...flags });
    goBack();
  };
  const resetMaximum = () => {
    store({});
    setMaximum(undefined);
  };
  const reset = (update: typeof updatePhotoBookSettings | typeof updatePocketBookSettings) => () => {
    dispatch(update({}));
    goBack();
  };
  return (
    <FormPage backgroundColor={useTable()['expanded-background-color-1']}>
      <View style={styles.blocks}>
        <MenuSection title="Upload/Downloading">
          {(Object.keys(switches) as (keyof typeof switches)[]).map((name) => (
            <MenuSwitch
              key={name}
              label={switches[name]}
              value={flags[name] ?? false}
              onChange={(isOn) => setFlags({ ...flags, [name]: isOn })}
            />
          ))}
        </MenuSection>
        <Block title="Max Photos to Select" onSave={save} onReset={resetMaximum}>
          <NumberField
            label="Max Photos"
            placeholder="set max count"
            value={maxPhotosToSelect}
            onChange={setMaximum}
          />
        </Block>
        <Block title="Photo Book Image Settings" onSave={save} onReset={reset(updatePhotoBookSettings)}>
          <SizeFields size={book} onChange={setBook} />
        </Block>
        <Block title="Pocket Book Image Settings" onSave={save} onReset={reset(updatePocketBookSettings)}>
          <SizeFields size={pocket} onChange={setPocket} />
        </Block>
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({ blocks: { gap: 24 } });
