import { type ReactNode, useEffect, useRef } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { cacheImage } from './operations';
import { type CachedImage as CachedImageEntry, cachedImageFailed, selectCachedImage } from './slice';

interface CachedImageProps {
  /** A web address, a path in the file storage, or the "file://" address of what is on this device already. */
  identifier: string;
  /** Of the image that takes its place when it cannot be had. */
  fallbackIdentifier?: string;
  children: (image: {
    loading: boolean;
    cachedimage?: CachedImageEntry;
    onImageLoadFailure: () => void;
  }) => ReactNode;
}

/** Lets its child draw an image of which this device keeps a copy. */
export function CachedImage({ identifier, fallbackIdentifier = '', children }: CachedImageProps) {
  const dispatch = useAppDispatch();
  const isFile = identifier.startsWith('file://');
  const kept = useAppSelector(
    (state) => selectCachedImage(state, identifier) ?? selectCachedImage(state, fallbackIdentifier),
  );
  const hasRetried = useRef(false);
  useEffect(() => {
    if (!isFile) dispatch(cacheImage(identifier, fallbackIdentifier));
  }, [identifier, fallbackIdentifier, isFile, dispatch]);

  /** The system may have removed the copy. One that cannot be drawn twice is no picture. */
  const onImageLoadFailure = () => {
    if (!kept || hasRetried.current) return;
    hasRetried.current = true;
    dispatch(cachedImageFailed({ identifier: kept.identifier, error: 'The copy cannot be drawn' }));
    dispatch(cacheImage(identifier, fallbackIdentifier));
  };
  const cachedimage = isFile ? { identifier, cachedReference: identifier } : kept;
  return children({ loading: !cachedimage, cachedimage, onImageLoadFailure });
}
