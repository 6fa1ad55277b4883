/*
 * Opens the photo selector with the options that suit a photo-book page and returns its answer.
 * The number of places is also the limit of the choice, so three templates allow at most three
 * photos, and the caller's remaining options are passed through.
 */
import { selectPhotos } from './selectPhotos';
import {
  LabelType,
  type MomentSelection,
  type MomentSelectorOptions,
  type PhotoSlot,
  SelectionType,
} from './types';

/** "DD-MM-YYYY". */
export interface DateRange {
  startDate?: string;
  endDate?: string;
}

/**
 * The start alone decides: a range with only an `endDate` is still labelled 'RECENTS'.
 */
export const labelOf = ({ startDate }: DateRange) => (startDate ? 'SUGGESTIONS' : 'RECENTS');

interface PageRequest
  extends Pick<
    MomentSelectorOptions,
    | 'localPictures'
    | 'inboxPhotos'
    | 'includeScreenshots'
    | 'contextName'
    | 'lastSelectedAlbum'
    | 'lastMonthSelected'
    | 'lastSelectedPhotoAssetID'
  > {
  /** The places of the page. */
  templates: PhotoSlot[];
  /**
   * Left out, it acts as an empty range, and no dates reach the selector.
   */
  dateRange?: DateRange;
}

/** Lets the member choose a photo for each place of a photo-book page. */
export const handleNativeMomentSelectionWithPage = ({
  templates,
  dateRange = {},
  ...request
}: PageRequest): Promise<MomentSelection> =>
  selectPhotos({
    count: templates.length,
    limitSelection: true,
    selectionType: SelectionType.count,
    templates,
    labelType: LabelType.number,
    context: 'photo-book',
    monthLabel: labelOf(dateRange),
    ...dateRange,
    ...request,
  });
