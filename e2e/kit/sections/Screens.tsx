import { type ReactNode, useState } from 'react';
import { Modal, View } from 'react-native';
import { AddressForm } from '@/account/addresses/AddressForm';
import { BottomBarContainer } from '@/components/BottomBarContainer';
import { ButtonPrimary, ButtonSecondary } from '@/components/buttons';
import { CompatImage } from '@/components/CompatImage';
import { DatePicker, type DatePickerResult } from '@/components/DatePicker';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { PhotoGrid } from '@/components/PhotoGrid';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { WebViewScreen } from '@/components/WebViewScreen';
import { AppContextProvider } from '@/core/appContext/AppContextProvider';
import { Reamaze } from '@/support/Reamaze';
import { drawnPhoto } from '../drawnPhoto';
import { Section } from '../Section';

const photos = Array.from({ length: 1000 }, (_, index) => ({
  name: `Photo ${index + 1}`,
  uri: drawnPhoto(index + 1),
}));

const PhotoList = () => (
  <PhotoGrid
    data={photos}
    keyExtractor={({ name }) => name}
    renderPhoto={({ name, uri }, side) => (
      <CompatImage accessibilityLabel={name} source={{ uri }} style={{ width: side, height: side }} />
    )}
  />
);

function DateOfBirth() {
  const [isOpen, setOpen] = useState(false);
  const [result, setResult] = useState<DatePickerResult>();
  const end = (next: DatePickerResult) => {
    setResult(next);
    setOpen(false);
  };
  return (
    <View style={{ flex: 1, justifyContent: 'center' }}>
      <PrimaryText style={{ textAlign: 'center' }}>
        {result ? `${result.type} ${result.date?.toDateString() ?? ''}` : 'Nothing chosen'}
      </PrimaryText>
      <ButtonSecondary onPress={() => setOpen(true)}>Choose a date</ButtonSecondary>
      <DatePicker display={isOpen} date={new Date(2020, 4, 14)} onSelectDate={end} />
    </View>
  );
}

const WithClosingAction = () => (
  <AppContextProvider>
    <OfflineBannerContainer>
      <PrimaryText>The content of a screen</PrimaryText>
      <BottomBarContainer>
        <ButtonPrimary onPress={() => {}}>Order</ButtonPrimary>
      </BottomBarContainer>
    </OfflineBannerContainer>
  </AppContextProvider>
);

const screens: Record<string, () => ReactNode> = {
  'Photo list': () => <PhotoList />,
  'Date picker': () => <DateOfBirth />,
  'Closing action': () => <WithClosingAction />,
  'Stored address': () => (
    <AddressForm initialValues={{ addressId: 'home' }} loadingAddAddress={false} addAddress={() => {}} />
  ),
  'Web page': () => <WebViewScreen route={{ params: { title: 'Terms', url: `${location.origin}/terms` } }} />,
  'Contact page': () => <Reamaze />,
};

/** Parts that need a whole screen, each opened by its button. */
export function Screens() {
  const table = useTable();
  const [open, setOpen] = useState<string>();
  return (
    <Section title="Screens">
      {Object.keys(screens).map((name) => (
        <ButtonSecondary key={name} onPress={() => setOpen(name)}>
          {name}
        </ButtonSecondary>
      ))}
      <Modal visible={open !== undefined} onRequestClose={() => setOpen(undefined)}>
        <View style={{ flex: 1, backgroundColor: table['background-primary'] }}>
          {open && screens[open]?.()}
        </View>
      </Modal>
    </Section>
  );
}
