import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { loadBookFonts } from '@/components/fonts/loadBookFonts';
import { Spinner } from '@/components/Spinner';
import { IStoryStatus } from '@/core/enumerations';
import { useAppSelector } from '@/core/store/hooks';
import type { LayoutTemplate } from '../layouts/types';
import { getMissingElementsOfPage, nothingMissing } from '../model/missingElements';
import { ResourceState } from '../photoBooks/types';
import { selectElementState, selectPageState } from '../sync/resourceStates';
import { CoverFront } from './CoverFront';
import { CAPTIONS_HEIGHT, CoverCaption, PageCaptions } from './PageCaptions';
import { type DrawnPage, PhotoBookPageContext, PhotoBookPageViewType } from './PhotoBookPageContext';
import { ResourceStateIndicator } from './ResourceStateIndicator';
import { SPREAD_EDGES, Spread } from './Spread';

loadBookFonts();

export interface PhotoBookPageViewProps extends Partial<DrawnPage> {
  template: LayoutTemplate;
  /** Of two printed pages side by side; of one for a cover with `onePage`. */
  viewWidth: number;
  viewHeight: number;
  /** The cover takes the whole width, not the right half. */
  onePage?: boolean;
  /** The place of the spread in its book: 1 for the first. */
  pageIndex?: number;
  showWarningsAndPageNumbers?: boolean;
  showRemoteResourceState?: boolean;
  /** Whether the member has begun the cover, and may be told that it is incomplete. */
  hasEditedCover?: boolean;
  showPreparingIndicator?: boolean;
}

/** The height of a spread in a list, with the line under it. */
export const getPhotoBookPageHeight = (viewHeight: number) => viewHeight + 2 + CAPTIONS_HEIGHT;

/** The ids of the places whose photo could not be sent, as one text: it changes only when they do. */
const useFailedPlaces = ({ photoBook, page }: Pick<DrawnPage, 'photoBook' | 'page'>) => {
  const at = { photoBookId: photoBook?.id ?? '', pageId: page?.id ?? '' };
  return useAppSelector((state) =>
    (page?.e ?? [])
      .filter(({ id }) => selectElementState(state, { ...at, elementId: id }) === ResourceState.Error)
      .map(({ id }) => id)
      .join(),
  );
};

/** A spread or the front of a cover, as it will be printed. Everything that shows a book draws it with this. */
export const PhotoBookPageView = memo(
  ({
    viewWidth,
    viewHeight,
    onePage = false,
    pageIndex = 0,
    showWarningsAndPageNumbers = false,
    showRemoteResourceState = false,
    hasEditedCover = false,
    showPreparingIndicator = true,
    cover = false,
    editing = false,
    viewType = PhotoBookPageViewType.PageList,
    hideImagePlaceholderElements = false,
    ...drawn
  }: PhotoBookPageViewProps) => {
    const { template, photoBook, page } = drawn;
    const failed = useFailedPlaces(drawn);
    const missing = useMemo(
      () => (page ? getMissingElementsOfPage(template, page, failed.split(',')) : nothingMissing),
      [template, page, failed],
    );
    const front = cover && !onePage ? viewWidth / 2 : viewWidth;
    const layout = template['pdf-square'];
    return (
      <PhotoBookPageContext value={{ ...drawn, cover, editing, viewType, hideImagePlaceholderElements }}>
        <View style={{ width: viewWidth + (onePage ? 0 : SPREAD_EDGES) }}>
          {/* A cover lies on the right: its back would be to the left of it. */}
          <View style={styles.pages}>
            {cover ? (
              <CoverFront layout={layout} view={{ width: front, height: viewHeight, pages: 1 }} />
            ) : (
              <Spread layout={layout} view={{ width: viewWidth, height: viewHeight, pages: 2 }} />
            )}
            {showRemoteResourceState && viewType === PhotoBookPageViewType.PageList && (
              <PageState {...drawn} />
            )}
            {showPreparingIndicator && photoBook?.status === IStoryStatus.Pending && <Preparing />}
          </View>
          {showWarningsAndPageNumbers &&
            (cover ? (
              <CoverCaption isIncomplete={hasEditedCover && missing.leftPage.length > 0} />
            ) : (
              <PageCaptions missing={missing} pageIndex={pageIndex} />
            ))}
        </View>
      </PhotoBookPageContext>
    );
  },
);

/** Whether the service has the whole page as it is here. */
function PageState({ photoBook, page }: Pick<DrawnPage, 'photoBook' | 'page'>) {
  const at = { photoBookId: photoBook?.id ?? '', pageId: page?.id ?? '' };
  return <ResourceStateIndicator state={useAppSelector((state) => selectPageState(state, at))} />;
}

const Preparing = () => (
  <View style={[StyleSheet.absoluteFill, styles.veil]}>
    <Spinner />
  </View>
);

const styles = StyleSheet.create({
  pages: { alignSelf: 'flex-end' },
  veil: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(255, 255, 255, 0.5)' },
});
