import { View } from 'react-native';
import { DrawerHeaderTab } from '@/components/DrawerHeaderTab';
import { Slide } from '@/components/Slide';
import { Spacing } from '@/components/Spacing';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { Section } from '../Section';

export const Layout = () => (
  <>
    <Section title="Handles">
      {(['moment-selector', 'addresses', 'action', 'photo-set-gallery'] as const).map((forStyle) => (
        <DrawerHeaderTab key={forStyle} forStyle={forStyle} />
      ))}
    </Section>
    <Section title="Layout">
      <Spacing top={20} left={20}>
        <PrimaryText>20 down and to the right</PrimaryText>
      </Spacing>
      <View style={{ height: 200, backgroundColor: 'white' }}>
        <Slide slideText="Your photos, printed every month" />
      </View>
    </Section>
  </>
);
