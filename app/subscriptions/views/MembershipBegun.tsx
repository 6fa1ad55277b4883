import { Image, ScrollView, StyleSheet, View } from 'react-native';
import picture from '@/assets/images/membership_begun.png';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { ScriptText } from '@/components/Text/ScriptText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { translate } from '@/core/texts/translate';

interface MembershipBegunProps {
  /** The key above its title, body and button. */
  texts: string;
  continueHandler: () => void;
}

/** Thanks for a membership, however it was paid. */
export function MembershipBegun({ texts, continueHandler }: MembershipBegunProps) {
  const styles = useThemedStyles(createStyles);
  return (
    <OfflineBannerContainer notchSupport style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <Image aria-hidden source={picture} resizeMode="cover" style={styles.picture} />
        <View style={styles.card}>
          <ScriptText role="heading">{translate(`${texts}.title`)}</ScriptText>
          <PrimaryText style={styles.centred}>{translate(`${texts}.body`)}</PrimaryText>
          <ButtonPrimary onPress={continueHandler}>{translate(`${texts}.continue.button`)}</ButtonPrimary>
        </View>
      </ScrollView>
    </OfflineBannerContainer>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    screen: { backgroundColor: table['background-primary'] },
    content: { flexGrow: 1 },
    picture: { flexGrow: 1, flexBasis: 200, width: '100%' },
    card: {
      alignItems: 'center',
      gap: 24,
      marginTop: -20,
      paddingTop: 30,
      paddingBottom: 32,
      paddingHorizontal: 32,
      borderTopLeftRadius: 20,
      borderTopRightRadius: 20,
      backgroundColor: table['background-primary'],
    },
    centred: { maxWidth: 420, textAlign: 'center' },
  });
