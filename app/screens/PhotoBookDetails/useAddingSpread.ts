import { type RefObject, useRef } from 'react';
import type { FlatList } from 'react-native';
import { trackEvent } from '@/core/analytics/tracker';
import { delay } from '@/core/device/delay';
import { useAppDispatch } from '@/core/store/hooks';
import { go } from '@/navigation/go';
import type { LayoutTemplate } from '@/photoBooks/layouts/types';
import { createPageFromTemplate } from '@/photoBooks/model/building';
import type { Entry } from '@/photoBooks/pageList/PhotoBookPageList';
import { photoBookPagesAdded } from '@/photoBooks/photoBooks/slice';
import type { PhotoBookPage } from '@/photoBooks/photoBooks/types';

/** The new spread covers the list by then. */
const BEFORE_SCROLL = 500;

/** Lets the member choose the layout of a new spread, and opens it. */
export function useAddingSpread(photoBookId: string, open: (page: PhotoBookPage) => void) {
  const dispatch = useAppDispatch();
  const list: RefObject<FlatList<Entry> | null> = useRef(null);

  async function add(template: LayoutTemplate): Promise<void> {
    trackEvent('spread_template_selected', { template_id: template['pdf-square'].id, photoBookId });
    const page = createPageFromTemplate(template);
    dispatch(photoBookPagesAdded({ photoBookId, pages: [page] }));
    open(page);
    await delay(BEFORE_SCROLL);
    list.current?.scrollToEnd({ animated: false });
  }

  const chooseLayout = () => {
    trackEvent('add_spread_selected', { photoBookId });
    go('photoBook-addSpread', { photoBookId, onSelect: add });
  };
  return { list, chooseLayout };
}
