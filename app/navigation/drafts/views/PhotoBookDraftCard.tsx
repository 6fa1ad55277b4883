import { PrimaryText } from '@/components/Text/PrimaryText';
import { DraftStatus } from '@/core/enumerations';
import { translate } from '@/core/texts/translate';
import type { DraftItem } from '../types';
import { DraftTexts } from './DraftTexts';

export const PhotoBookDraftCard = ({ draftItem }: { draftItem: DraftItem }) => (
  <DraftTexts
    draftItem={draftItem}
    title={translate('app_screens:Drafts.DraftItem.PhotoBook.new.label')}
    tags={['photo_book']}
  >
    {draftItem.status === DraftStatus.CLOSED && (
      <PrimaryText type="label">{translate('app_screens:Drafts.DraftItem.PhotoBook.closed')}</PrimaryText>
    )}
  </DraftTexts>
);
