import { useEffect, useState } from 'react';
import { ButtonSecondary } from '@/components/buttons';
import { CompatImage } from '@/components/CompatImage';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { store } from '@/core/store';
import { CachedImage } from '@/media/cachedimages/CachedImage';
import { generateThumbnailForImage } from '@/media/cachedimages/operations';
import { ShareLinkBanner } from '@/media/sharedImages/ShareLinkBanner';
import type { SlotWithId } from '@/pictureOrders/localOrders/groupSlots';
import {
  createLocalOrder,
  deleteLocalOrder,
  updateLocalPictureOrderPicture,
} from '@/pictureOrders/localOrders/slice';
import type { LocalOrder } from '@/pictureOrders/localOrders/types';
import { OrderContext } from '@/pictureOrders/OrderContext';
import { DonationTemplate } from '@/pictureOrders/views/DonationTemplate';
import { PictureOrderProgressIndicator } from '@/pictureOrders/views/PictureOrderProgressIndicator';
import { PictureOrderTitleInput } from '@/pictureOrders/views/PictureOrderTitleInput';
import { drawnPhoto } from '../drawnPhoto';
import { Section } from '../Section';

const orderId = 'kit';

const photo = (number: number) => ({
  uri: drawnPhoto(number),
  identifier: String(number),
  album: '',
  width: 1000,
  height: 1000,
});

const collage = [1, 2].map(
  (number): SlotWithId => ({
    pictureOrderPictureId: `collage-${number}`,
    templateId: 'collage',
    userPicture: photo(number),
  }),
);

/** A button that fills with the slots of the order in work. */
function Progress() {
  const [filled, setFilled] = useState(0);
  useEffect(() => {
    const slots = ['a', 'b', 'c'].map((id) => [id, { templateId: 'mini' }]);
    const order = {
      orderId,
      pictures: Object.fromEntries(slots),
      localPictures: {},
    } as unknown as LocalOrder;
    store.dispatch(deleteLocalOrder(orderId));
    store.dispatch(createLocalOrder(order));
  }, []);
  const fill = () => {
    const pictureOrderPictureId = ['a', 'b', 'c'][filled]!;
    store.dispatch(
      updateLocalPictureOrderPicture({ orderId, pictureOrderPictureId, userPicture: photo(filled) }),
    );
    setFilled(filled + 1);
  };
  return (
    <OrderContext.Provider value={{ order: { orderId } }}>
      <PictureOrderProgressIndicator onPressHandler={() => {}} />
      <PictureOrderProgressIndicator isLoading onPressHandler={() => {}} />
      <PictureOrderProgressIndicator inactive onPressHandler={() => {}} />
      {filled < 3 && <ButtonSecondary onPress={fill}>Fill a slot</ButtonSecondary>}
    </OrderContext.Provider>
  );
}

/** An image of the web that is kept on the device, and its small copy. */
function Kept() {
  const identifier = `${location.origin}/favicon.ico`;
  return (
    <CachedImage identifier={identifier}>
      {({ loading, cachedimage: { cachedReference = '', thumbnailReference } = {}, onImageLoadFailure }) => (
        <>
          <PrimaryText>{loading ? 'Not here yet' : 'Kept on this device'}</PrimaryText>
          {[cachedReference, thumbnailReference].map(
            (uri) =>
              uri && (
                <CompatImage
                  key={uri}
                  accessibilityLabel={uri === thumbnailReference ? 'Small copy' : 'Copy'}
                  source={{ uri }}
                  onError={onImageLoadFailure}
                  style={{ width: 76, height: 76 }}
                />
              ),
          )}
          <ButtonSecondary
            onPress={() => store.dispatch(generateThumbnailForImage({ identifier, uri: cachedReference }))}
          >
            Make a small copy
          </ButtonSecondary>
        </>
      )}
    </CachedImage>
  );
}

function Title() {
  const [isOpen, setOpen] = useState(false);
  const [title, setTitle] = useState('');
  if (!isOpen)
    return <ButtonSecondary onPress={() => setOpen(true)}>{title || 'Name the order'}</ButtonSecondary>;
  const submit = (next: string) => {
    setTitle(next);
    setOpen(false);
  };
  return <PictureOrderTitleInput closeHandler={() => setOpen(false)} submitHandler={submit} />;
}

export function PictureOrders() {
  return (
    <>
      <Section title="Order title">
        <Title />
      </Section>
      <Section title="Order progress">
        <Progress />
      </Section>
      <Section title="Collage">
        <DonationTemplate
          orderId={orderId}
          slots={collage}
          message="For everybody who helped us last summer"
        />
      </Section>
      <Section title="Invitations">
        <ShareLinkBanner pressHandler={() => {}} />
        <ShareLinkBanner type="inbox" pressHandler={() => {}} />
      </Section>
      <Section title="Kept images">
        <Kept />
      </Section>
    </>
  );
}
