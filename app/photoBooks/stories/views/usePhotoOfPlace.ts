import { useEffect, useEffectEvent, useState } from 'react';
import { pictures } from '@/platform/pictures';
import type { PictureSize } from '@/platform/pictures/types';
import type { StoryElement } from '../types';

interface PhotoSource {
  /** Brings the photo from the storage; its file comes with the element then. */
  fetch: (elementId: string, reference: string) => Promise<unknown>;
  /** For a photo that the storage lacks, in this size. */
  onChosen: (uri: string, size: PictureSize | undefined) => void;
}

/** Sees to it that the photo of a place is on this device and in the storage. Its size is known when it can be drawn. */
export function usePhotoOfPlace({ id, uri, content }: StoryElement, { fetch, onChosen }: PhotoSource) {
  const [found, setFound] = useState<{ uri: string; size: PictureSize }>();
  const [failure, setFailure] = useState<unknown>();
  const [attempt, setAttempt] = useState(1);

  const measure = useEffectEvent(async (file: string): Promise<PictureSize | undefined> => {
    try {
      return await pictures.size(file);
    } catch {
      if (!content) return undefined;
      await fetch(id, content);
      return pictures.size(file);
    }
  });
  const find = useEffectEvent(async (isWanted: () => boolean) => {
    try {
      if (!uri) return content && (await fetch(id, content));
      const size = await measure(uri);
      if (!isWanted()) return;
      if (size) setFound({ uri, size });
      if (!content) onChosen(uri, size);
    } catch (error) {
      if (isWanted()) setFailure(error);
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another file, or another attempt
  useEffect(() => {
    let isWanted = true;
    setFailure(undefined);
    find(() => isWanted);
    return () => {
      isWanted = false;
    };
  }, [uri, Boolean(uri || content), attempt]);

  return {
    size: found?.uri === uri ? found?.size : undefined,
    failure,
    retry: () => setAttempt(attempt + 1),
  };
}
