import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { CompatImage } from '@/components/CompatImage';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { refreshCachedImage } from './operations';
import { selectCachedImage } from './slice';

/** Fills its box with a photo, named by its path in the file storage or by its "file://" address. */
export function StaticPhoto({ content }: { content: string }) {
  const dispatch = useAppDispatch();
  const cached = useAppSelector((state) => selectCachedImage(state, content)?.cachedReference);
  const isFile = content.startsWith('file://');
  useEffect(() => {
    if (!isFile) dispatch(refreshCachedImage(content));
  }, [content, isFile, dispatch]);
  const uri = isFile ? content : cached;
  return uri ? <CompatImage source={{ uri }} style={StyleSheet.absoluteFill} resizeMode="cover" /> : null;
}
