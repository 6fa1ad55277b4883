/** The contents of the app-wide sheets and the sheet itself, for those who look them up by name. */
export { SlideModal } from '@/components/SlideModal/SlideModal';
export { OrderFeedbackModal } from '@/support/orderFeedback/OrderFeedbackModal';
export { AllowNotificationsModal } from './AllowNotificationsModal';
export { CodeProductsExplainerModal } from './CodeProductsExplainerModal';
export { ImageQualityModal } from './ImageQualityModal';
export { SubscriptionUnpausedModal } from './SubscriptionUnpausedModal';
