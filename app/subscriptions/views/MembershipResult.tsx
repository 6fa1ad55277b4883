import { useEffect } from 'react';
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import { BottomBarContainer } from '@/components/BottomBarContainer';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { ButtonSecondary } from '@/components/buttons/ButtonSecondary';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { trackScreenChange } from '@/core/analytics/tracker';

interface MembershipResultProps {
  /** As analytics know the screen, if they do. */
  name?: string;
  picture: ImageSourcePropType;
  title: string;
  text: string;
  undo?: { label: string; isRunning: boolean; onPress: () => void };
  next: { label: string; onPress: () => void };
}

/** What a member has changed, and mostly the way to take it back at once. */
export function MembershipResult({ name, picture, title, text, undo, next }: MembershipResultProps) {
  useEffect(() => {
    if (name) trackScreenChange(name);
  }, [name]);
  return (
    <OfflineBannerContainer style={{ backgroundColor: useTable()['background-primary'] }}>
      <ScrollView contentContainerStyle={styles.content}>
        <Image aria-hidden source={picture} resizeMode="contain" style={styles.picture} />
        <View style={styles.words}>
          <PrimaryText type="header-3" role="heading" style={styles.centred}>
            {title}
          </PrimaryText>
          <PrimaryText style={styles.centred}>{text}</PrimaryText>
        </View>
      </ScrollView>
      <BottomBarContainer style={styles.bar}>
        <View style={styles.buttons}>
          {undo && (
            <ButtonSecondary isLoading={undo.isRunning} onPress={undo.onPress}>
              {undo.label}
            </ButtonSecondary>
          )}
          <ButtonPrimary onPress={next.onPress}>{next.label}</ButtonPrimary>
        </View>
      </BottomBarContainer>
    </OfflineBannerContainer>
  );
}

const styles = StyleSheet.create({
  content: { width: '100%', maxWidth: 480, alignSelf: 'center' },
  picture: { width: '100%', height: 'auto', aspectRatio: 1.35 },
  words: { gap: 16, padding: 32 },
  centred: { textAlign: 'center' },
  // Below the words instead of over them: large type needs the whole page.
  bar: { position: 'relative' },
  buttons: { gap: 12 },
});
