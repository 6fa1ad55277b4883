import { type ReactNode, useEffect, useState } from 'react';
import { SlideModal } from '@/components/SlideModal/SlideModal';
import { trackEvent } from '@/core/analytics/tracker';
import type { ModalData } from '@/core/appContext/types';
import { translate } from '@/core/texts/translate';
import { go } from '@/navigation/go';
import { OrderFeedbackModal } from '@/support/orderFeedback/OrderFeedbackModal';
import type { SupportOrder } from '@/support/orderIssues/types';
import { AllowNotificationsModal } from './AllowNotificationsModal';
import { CodeProductsExplainerModal } from './CodeProductsExplainerModal';
import { ImageQualityModal } from './ImageQualityModal';
import { SubscriptionUnpausedModal } from './SubscriptionUnpausedModal';

function contentOf(request: ModalData, close: () => void): ReactNode {
  const openProduct = (productSku: string) => {
    close();
    go('ProductDetail', { productSku });
  };
  const openHelp = (order: SupportOrder) => {
    close();
    go('OrderResolution_Modal', { order });
  };
  switch (request.modal) {
    case 'image-quality':
      return <ImageQualityModal />;
    case 'order-feedback':
      return <OrderFeedbackModal data={request.data} closeHandler={close} supportFlowHandler={openHelp} />;
    case 'subscription-unpaused':
      return <SubscriptionUnpausedModal closeHandler={close} />;
    case 'code-product-explainer':
      return <CodeProductsExplainerModal closeHandler={close} productSelectHandler={openProduct} />;
    case 'allow-notifications':
      return <AllowNotificationsModal closeHandler={close} />;
    default:
      return null;
  }
}

/** What a screen reader calls each sheet. */
const names: Record<ModalData['modal'], string> = {
  none: '',
  'image-quality': 'app_modals:ImageQuality.title.label',
  'order-feedback': 'app_modals:OrderFeedback.title.label',
  'subscription-unpaused': 'app_modals:SubscriptionUnpaused.title',
  'code-product-explainer': 'app_modals:CodeRedeemExplainerModal.discountAppliesTo.label',
  'allow-notifications': 'app_modals:AllowNotifications.title',
};

interface SheetProps {
  request: ModalData;
  isAllowed: boolean;
  onHidden: () => void;
}

function Sheet({ request: newest, isAllowed, onHidden }: SheetProps) {
  // The next order that waits for a rating does not take the place of the one that is being rated.
  const [request] = useState(newest);
  const [isDismissed, setDismissed] = useState(false);
  useEffect(() => trackEvent('modal_displayed', { modalType: request.modal }), [request.modal]);

  const content = contentOf(request, () => setDismissed(true));
  return (
    content && (
      <SlideModal
        label={translate(names[request.modal])}
        showModal={isAllowed}
        dismissModal={isDismissed}
        onHideCallback={onHidden}
      >
        {content}
      </SlideModal>
    )
  );
}

interface ModalManagerProps {
  modalData: ModalData;
  /** Whether a sheet may ask for feedback on an order now. */
  allowModal: boolean;
  /** The sheet has gone. */
  onHideCallback: () => void;
}

/** Draws the sheet that a screen has asked for. Each kind is a sheet of its own, so that none closes the next. */
export const ModalManager = ({ modalData, allowModal, onHideCallback }: ModalManagerProps) =>
  modalData.modal !== 'none' && (
    <Sheet
      key={modalData.modal}
      request={modalData}
      isAllowed={allowModal || modalData.modal !== 'order-feedback'}
      onHidden={onHideCallback}
    />
  );
