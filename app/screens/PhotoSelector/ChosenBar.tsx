import { memo, useRef, useSyncExternalStore } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { CompatImage } from '@/components/CompatImage';
import { CloseVectorIcon } from '@/components/Icons/CloseVectorIcon';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { translate } from '@/core/texts/translate';
import type { Choice, ChosenItem } from './choice';

interface ChosenPhotoProps {
  item: ChosenItem;
  number: number;
  onRemove: (id: string) => void;
}

/** Drawn anew only when its own number changes: there may be hundreds. */
const ChosenPhoto = memo(({ item, number, onRemove }: ChosenPhotoProps) => {
  const styles = useThemedStyles(createStyles);
  return (
    <PressableHaptic
      accessibilityLabel={translate('app_momentSelector:PhotoSelector.remove', { number })}
      onPress={() => onRemove(item.photo.identifier)}
    >
      <CompatImage
        source={{ uri: item.thumbnail ?? item.photo.uri }}
        resizeMode="cover"
        style={styles.photo}
      />
      <View style={styles.cross}>
        <CloseVectorIcon color="white" width={8} />
      </View>
    </PressableHaptic>
  );
});

interface ChosenBarProps {
  choice: Choice;
  isBusy: boolean;
  onDone: () => void;
}

/** The chosen photos, whichever album they are from, and the way out with them. */
export function ChosenBar({ choice, isBusy, onDone }: ChosenBarProps) {
  const styles = useThemedStyles(createStyles);
  const { bottom } = useSafeAreaInsets();
  const items = useSyncExternalStore(choice.subscribe, choice.items);
  const strip = useRef<ScrollView>(null);
  const lastWidth = useRef(0);
  const showNewest = (width: number) => {
    if (width > lastWidth.current) strip.current?.scrollToEnd();
    lastWidth.current = width;
  };
  return (
    <View style={[styles.bar, { paddingBottom: 10 + bottom }]}>
      {items.length ? (
        <ScrollView
          ref={strip}
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.photos}
          onContentSizeChange={showNewest}
        >
          {items.map((item, index) => (
            <ChosenPhoto
              key={item.photo.identifier}
              item={item}
              number={index + 1}
              onRemove={choice.remove}
            />
          ))}
        </ScrollView>
      ) : (
        <PrimaryText style={styles.hint}>{translate('app_momentSelector:PhotoSelector.hint')}</PrimaryText>
      )}
      <ButtonPrimary onPress={onDone} isLoading={isBusy} style={styles.done}>
        {translate('app_momentSelector:PhotoSelector.done.button')}
      </ButtonPrimary>
    </View>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    bar: {
      minHeight: 76,
      flexDirection: 'row',
      alignItems: 'center',
      paddingTop: 10,
      backgroundColor: table['background-primary'],
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: table['border-color'],
    },
    photos: { paddingHorizontal: 12, gap: 8 },
    photo: { width: 56, height: 56, borderRadius: 8 },
    cross: {
      position: 'absolute',
      top: 3,
      right: 3,
      width: 18,
      height: 18,
      borderRadius: 9,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: 'rgba(0, 0, 0, 0.6)',
    },
    hint: { flex: 1, paddingLeft: 16, paddingRight: 8 },
    done: { width: 116, marginHorizontal: 12 },
  });
