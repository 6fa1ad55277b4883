import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { FlatList } from 'react-native';
import { trackEvent } from '@/core/analytics/tracker';
import { useAppDispatch } from '@/core/store/hooks';
import { go } from '@/navigation/go';
import type { LayoutTemplate } from '@/photoBooks/layouts/types';
import { createPageFromTemplate } from '@/photoBooks/model/building';
import type { Entry } from '@/photoBooks/pageList/PhotoBookPageList';
import { photoBookPagesAdded } from '@/photoBooks/photoBooks/slice';
import type { PhotoBookPage } from '@/photoBooks/photoBooks/types';

/** Lets the member choose the layout of a new spread, and opens it. Afterwards the list shows where it is. */
export function useAddingSpread(photoBookId: string, open: (page: PhotoBookPage) => void) {
  const dispatch = useAppDispatch();
  const list = useRef<FlatList<Entry>>(null);
  const hasNew = useRef(false);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused || !hasNew.current) return;
    hasNew.current = false;
    list.current?.scrollToEnd({ animated: false });
  }, [isFocused]);

  const add = (template: LayoutTemplate) => {
    trackEvent('spread_template_selected', { template_id: template['pdf-square'].id, photoBookId });
    const page = createPageFromTemplate(template);
    dispatch(photoBookPagesAdded({ photoBookId, pages: [page] }));
    open(page);
    hasNew.current = true;
  };
  const chooseLayout = () => {
    trackEvent('add_spread_selected', { photoBookId });
    go('photoBook-addSpread', { photoBookId, onSelect: add });
  };
  return { list, chooseLayout };
}
