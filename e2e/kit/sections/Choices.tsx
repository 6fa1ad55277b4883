/*
 * Shows the parts of the kit that hold a position or a choice, along with menu rows, links and
 * toasts. Carousels, progress and single choice each keep their state in a component of their own,
 * so a tap in one does not render the others again. The menu and the links keep nothing and only
 * raise toasts.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ButtonSecondary } from '@/components/buttons';
import { Carousel } from '@/components/Carousel/Carousel';
import { CompatImage } from '@/components/CompatImage';
import { MenuRow } from '@/components/Menu/MenuRow';
import { MenuSection } from '@/components/Menu/MenuSection';
import { ProgressBar } from '@/components/ProgressBar';
import { SingleChoice } from '@/components/SingleChoice';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { TextLink } from '@/components/TextLink';
import { addToast } from '@/components/toasts/slice';
import { useAppDispatch } from '@/core/store/hooks';
import { drawnPhoto } from '../drawnPhoto';
import { Section } from '../Section';

/**
 * Drawn once, as the module loads, and shared by both carousels. Numbers three apart give the hues
 * 30, 120, 210 and 300, so neighbours are easy to tell from each other.
 */
const photos = [1, 4, 7, 10].map((number) => ({ name: `Page ${number}`, uri: drawnPhoto(number, 360, 200) }));

function Carousels() {
  // The line below the carousel names the first photo until the carousel reports another page.
  const [page, setPage] = useState(0);
  // The names serve as keys, so no two photos may have the same one.
  const keyOf = ({ name }: { name: string }) => name;
  const photo = ({ name, uri }: (typeof photos)[number]) => (
    <CompatImage accessibilityLabel={name} source={{ uri }} style={styles.page} />
  );
  return (
    <>
      <Section title="Carousel">
        <Carousel label="Drafts" items={photos} keyOf={keyOf} renderItem={photo} onPage={setPage} />
        <PrimaryText>{`In the middle: ${photos[page]?.name}`}</PrimaryText>
      </Section>
      <Section title="Endless carousel">
        <Carousel
          label="Reviews"
          items={photos}
          keyOf={keyOf}
          renderItem={photo}
          peek={24}
          loops
          dots="outlined"
        />
      </Section>
    </>
  );
}

function Progress() {
  // The second bar, which is given no progress, needs more than 0.4. It is missing at first,
  // appears with "Further" at 0.8 and goes with "Back" at 0.2.
  const [share, setShare] = useState(0.4);
  return (
    <Section title="Progress">
      <ProgressBar label="Upload" progress={share} />
      {share > 0.4 && <ProgressBar label="Synchronising" />}
      <TextLink onPress={() => setShare(0.8)}>Further</TextLink>
      <TextLink onPress={() => setShare(0.2)}>Back</TextLink>
    </Section>
  );
}

function Pause() {
  // Undefined until the first tap, so no choice is marked at the start.
  const [days, setDays] = useState<number>();
  return (
    <Section title="Single choice">
      <SingleChoice
        label="For how long?"
        choices={[
          { value: 30, label: '30 days' },
          { value: 60, label: '60 days', detail: 'Two sets of photos' },
          { value: 90, label: '90 days' },
        ]}
        value={days}
        onChange={setDays}
      />
    </Section>
  );
}

/** Moves, choices and lists of entries. */
export function Choices() {
  const dispatch = useAppDispatch();
  // Menu rows, links and the button all raise their toasts through this. It only fills the store;
  // the ToastManager at the root of the page draws them.
  const say = (message: string) =>
    dispatch(addToast({ message, backgroundColor: '#FF8172', textColor: '#fff', expiry: 5000 }));
  return (
    <>
      <Carousels />
      <Progress />
      <Pause />
      <Section title="Menu">
        <MenuSection title="Your photos">
          <MenuRow icon="my_orders" label="Orders" onPress={() => say('Orders')} />
          <MenuRow icon="review" trailing="external_link" label="Rate the app" onPress={() => say('Rated')} />
        </MenuSection>
      </Section>
      <Section title="Links and toasts">
        <TextLink onPress={() => say('The password is not right')}>Show a toast</TextLink>
        <TextLink isBusy onPress={() => {}}>
          Busy link
        </TextLink>
        <ButtonSecondary onPress={() => say('Another')}>Another toast</ButtonSecondary>
      </Section>
    </>
  );
}

/**
 * The height equals that of the drawings, 200, while the width follows the room that the carousel
 * gives to a page.
 */
const styles = StyleSheet.create({
  page: { width: '100%', height: 200, borderRadius: 12 },
});
