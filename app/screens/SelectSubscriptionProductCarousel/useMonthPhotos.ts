import { useEffect, useEffectEvent, useState } from 'react';
import { useReturn } from '@/core/appContext/useReturn';
import { getPhotosForMonthPreview, type PreviewPhoto } from '@/media/photoSelector/cameraRoll';
import { permissions } from '@/platform/permissions';

const SAMPLE = 25;

/** Some photos of the month, once the member has let the app see them. */
export function useMonthPhotos(month: number) {
  const [photos, setPhotos] = useState<PreviewPhoto[]>([]);
  const [phase, setPhase] = useState<'loading' | 'loaded' | 'denied'>('loading');
  const load = async () => {
    try {
      setPhotos(await getPhotosForMonthPreview(month, SAMPLE));
      setPhase('loaded');
    } catch (error) {
      setPhase((error as { code?: string }).code === 'E_PHOTO_LIBRARY_AUTH_DENIED' ? 'denied' : 'loaded');
    }
  };
  const open = useEffectEvent(async () => {
    if ((await permissions.checkMediaImages()) === 'denied') await permissions.requestMediaImages();
    await load();
  });
  useEffect(() => {
    open();
  }, []);
  // From the system's settings, perhaps.
  useReturn(() => phase === 'denied' && load());
  return { photos, phase };
}
