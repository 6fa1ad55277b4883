/*
 * Lays out small controls in four sections, so that their looks and their answers to a press can
 * be tested. Two pieces of state join them: a rating, and one counter of presses that several
 * controls raise. Each answer is written out as text, where a test can read it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ButtonSecondary } from '@/components/buttons';
import { CelebrationBanner } from '@/components/CelebrationBanner';
import { Chevron } from '@/components/Chevron';
import { Chevron2 } from '@/components/Chevron2';
import { CrossIcon } from '@/components/CrossIcon';
import { HorizontalTimeline } from '@/components/HorizontalTimeline';
import { Heart } from '@/components/indicators/Heart';
import { FotellaLogo } from '@/components/Logo/FotellaLogo';
import { PressableHaptic } from '@/components/PressableHaptic';
import { StarRating } from '@/components/StarRating';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { Section } from '../Section';

/**
 * With `as const` the direction keeps its literal type 'row', which a style asks for; a plain
 * string would not fit.
 */
const row = { flexDirection: 'row', alignItems: 'center', gap: 16 } as const;

/**
 * Index 0 gives '3 May' and index 3 gives '6 May', so the dates follow the order of the titles.
 */
const events = ['Ordered', 'Printed', 'Sent', 'Delivered'].map((title, index) => ({
  title,
  subtitle: `${index + 3} May`,
}));

/**
 * Each message is also the React key of its banner, so no two may be the same.
 */
const goodNews = [
  'You have earned 3 months!',
  'You’ve received 12 photos. Invite family and friends to get more!',
];

export function SmallControls() {
  const table = useTable();
  // Set by the first row of stars. The second row gets a fixed rating and no handler, so it never
  // changes this.
  const [rating, setRating] = useState(0);
  // Also the key of the heart: a new number makes React mount a fresh Heart, which starts from its
  // first state again. Any control that calls press does this, not just the button below the
  // heart.
  const [presses, setPresses] = useState(0);
  const press = () => setPresses(presses + 1);
  const color = table['themed-text'];
  return (
    <>
      <Section title="Small controls">
        <View style={row}>
          <Chevron color={color} onPress={press} />
          {[0, 90, 180, 270].map((angle) => (
            <Chevron key={angle} color={color} angle={angle} />
          ))}
          <Chevron color={color} chevronWidth={32} chevronHeight={32} />
          <Chevron2 stroke={color} />
          <CrossIcon color={color} />
        </View>
        <PressableHaptic onPress={press}>
          <PrimaryText>A row that ticks</PrimaryText>
        </PressableHaptic>
        <PrimaryText>{`${presses} ticks`}</PrimaryText>
        <View style={{ height: 60 }}>
          <FotellaLogo />
        </View>
      </Section>
      <Section title="Heart">
        <Heart key={presses} />
        <ButtonSecondary onPress={press}>Once more</ButtonSecondary>
      </Section>
      <Section title="Ratings">
        <StarRating title="How do you like your photo book?" onRatingHandler={setRating} />
        <PrimaryText>{`Rated ${rating}`}</PrimaryText>
        <StarRating initialRating={4} />
      </Section>
      <Section title="Banners">
        {goodNews.map((message) => (
          <CelebrationBanner key={message}>{message}</CelebrationBanner>
        ))}
        <HorizontalTimeline
          events={events}
          currentIndex={2}
          color={table['colors-border']}
          lineColor={table['colors-border']}
          pastColor={table['colors-green']}
          pastLineColor={table['colors-green']}
        />
      </Section>
    </>
  );
}
