import { SlideModal } from '@/components/SlideModal/SlideModal';
import { emailCS } from '@/core/device/supportEmail';
import { translate } from '@/core/texts/translate';
import { AddNewActionModal } from './AddNewActionModal';
import { PhotoBookIncompleteModal } from './PhotoBookIncompleteModal';
import { PhotoBookUploadErrorsModal } from './PhotoBookUploadErrorsModal';
import type { useOrdering } from './useOrdering';

interface BookSheetsProps {
  photoBookId: string;
  ordering: ReturnType<typeof useOrdering>;
  editCoverHandler: () => void;
  isAdding: boolean;
  addNewCloseHandler: () => void;
  addNewSpreadHandler: () => void;
  addNewPhotosHandler: () => void;
}

/** What asks or tells the member something over the pages. */
export function BookSheets({
  photoBookId,
  ordering,
  editCoverHandler,
  isAdding,
  addNewCloseHandler,
  addNewSpreadHandler,
  addNewPhotosHandler,
}: BookSheetsProps) {
  const contactCSHandler = () => {
    const body = `${translate('app_photobooks:PhotoBookError.ContactCS.email.body')}\n\n`;
    emailCS({
      subject: translate('app_photobooks:PhotoBookError.ContactCS.email.subject', { photoBookId }),
      body,
    });
    ordering.closeErrors();
  };
  // A sheet that is there without being shown reports that it is hidden, and would close the one that opens next.
  return (
    <>
      {ordering.isCoverRefused && (
        <SlideModal
          showModal
          label={translate('app_photobooks:PhotoBookCoverIncompleteModal.title')}
          onHideCallback={ordering.closeCoverSheet}
        >
          <PhotoBookIncompleteModal
            photoBookId={photoBookId}
            editHandler={editCoverHandler}
            nevermindHandler={ordering.orderCoverAnyways}
          />
        </SlideModal>
      )}
      {ordering.errorCode !== undefined && (
        <SlideModal
          showModal
          label={translate('app_photobooks:PhotoBookUploadErrorsModal.title')}
          onHideCallback={ordering.closeErrors}
        >
          <PhotoBookUploadErrorsModal
            photoBookId={photoBookId}
            errorCode={ordering.errorCode}
            closeHandler={ordering.closeErrors}
            contactCSHandler={contactCSHandler}
          />
        </SlideModal>
      )}
      {isAdding && (
        <SlideModal
          showModal
          label={translate('app_photobooks:AddNewActionModal.title')}
          onHideCallback={addNewCloseHandler}
        >
          <AddNewActionModal addSpreadHandler={addNewSpreadHandler} addPhotosHandler={addNewPhotosHandler} />
        </SlideModal>
      )}
    </>
  );
}
