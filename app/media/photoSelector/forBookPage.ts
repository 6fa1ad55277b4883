import { selectPhotos } from './selectPhotos';
import {
  type ChosenPhoto,
  type InboxPhoto,
  LabelType,
  type MomentSelection,
  type PhotoSlot,
  SelectionType,
} from './types';

/** "DD-MM-YYYY". */
interface DateRange {
  startDate?: string;
  endDate?: string;
}

export const labelOf = ({ startDate }: DateRange) => (startDate ? 'SUGGESTIONS' : 'RECENTS');

/** Lets the member choose a photo for each place of a photo-book page. */
export function handleNativeMomentSelectionWithPage(
  templates: PhotoSlot[],
  inboxPhotos: InboxPhoto[] | undefined,
  dateRange: DateRange,
  contextName: string,
  lastSelectedAlbum: string | undefined,
  lastMonthSelected: string | undefined,
  includeScreenshots: boolean,
  lastSelectedPhotoAssetID: string | undefined,
  localPictures: ChosenPhoto[],
  callback: (selection: MomentSelection) => void,
): void {
  selectPhotos(
    {
      count: templates.length,
      limitSelection: true,
      includeScreenshots,
      selectionType: SelectionType.count,
      templates,
      labelType: LabelType.number,
      context: 'photo-book',
      monthLabel: labelOf(dateRange),
      ...dateRange,
      contextName,
      inboxPhotos,
      lastSelectedAlbum,
      lastMonthSelected,
      lastSelectedPhotoAssetID,
      localPictures,
    },
    callback,
  );
}
