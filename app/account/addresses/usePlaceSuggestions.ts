import { useEffect, useState } from 'react';
import { buildConfig } from '@/platform/buildConfig';
import { placeSearch } from '@/platform/placeSearch';
import type { PlaceSuggestion } from '@/platform/placeSearch/types';

const TYPING_PAUSE = 300;
const SHORTEST_TEXT = 3;

/** The places that a typed text may mean; undefined while that is not known. */
export function usePlaceSuggestions(text: string): PlaceSuggestion[] | 'failed' | undefined {
  const [found, setFound] = useState<PlaceSuggestion[] | 'failed'>();
  const isLongEnough = text.trim().length >= SHORTEST_TEXT;
  useEffect(() => {
    if (!isLongEnough) {
      setFound(undefined);
      return;
    }
    let isWanted = true;
    const show = (answer: PlaceSuggestion[] | 'failed') => isWanted && setFound(answer);
    const timer = setTimeout(() => {
      placeSearch
        .suggest(text, { key: buildConfig.get('GOOGLE_PLACES_API_KEY'), language: 'en' })
        .then(show, () => show('failed'));
    }, TYPING_PAUSE);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [text, isLongEnough]);
  return found;
}
