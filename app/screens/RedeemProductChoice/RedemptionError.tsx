import { translate } from '@/core/texts/translate';
import { ScreenMessage } from '@/navigation/ScreenMessage';

interface RedemptionErrorProps {
  /** The backend's; '' when it gave none. */
  errorCode: string;
  onClose: () => void;
}

/** The code made no order cheaper. */
export function RedemptionError({ errorCode, onClose }: RedemptionErrorProps) {
  const text = (name: string) => translate(`app_GiftRedemption:RedemptionError.${name}`);
  const reason = errorCode === 'RESOURCE_ALREADY_USED' ? `\n\n${text('error.resource_already_used')}` : '';
  return (
    <ScreenMessage
      title={text('title')}
      text={text('body') + reason}
      button={text('button.label')}
      onPress={onClose}
    />
  );
}
