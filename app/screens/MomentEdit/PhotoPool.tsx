import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { CompatImage } from '@/components/CompatImage';
import { PlusIcon } from '@/components/Icons/PlusIcon';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { translate } from '@/core/texts/translate';
import type { LocalPicture } from '@/pictureOrders/localOrders/types';

interface PhotoPoolProps {
  photos: LocalPicture[];
  /** The addresses of photos that some slot shows. */
  used: Set<string | undefined>;
  current?: LocalPicture;
  isBusy: boolean;
  onPick: (photo: LocalPicture) => void;
  onAdd: () => void;
}

/** The last added first, and of those that came together the free ones. */
const sorted = (photos: LocalPicture[], used: PhotoPoolProps['used']) =>
  [...photos].sort(
    (a, b) => (b.newDate ?? 0) - (a.newDate ?? 0) || Number(used.has(a.uri)) - Number(used.has(b.uri)),
  );

/** The photos that were chosen for the order, to put one of them into the slot. */
export function PhotoPool({ photos, used, current, isBusy, onPick, onAdd }: PhotoPoolProps) {
  const styles = useThemedStyles(createStyles);
  // The photos stay where they are while the member picks among them.
  const [usedAtOpening] = useState(used);
  return (
    <View style={styles.pool}>
      <PrimaryText type="label" style={styles.title}>
        {translate('app_screens:PhotoEditor.Selected.label')}
      </PrimaryText>
      <FlatList
        horizontal
        role="radiogroup"
        aria-label={translate('app_screens:PhotoEditor.Selected.label')}
        showsHorizontalScrollIndicator={false}
        data={sorted(photos, usedAtOpening)}
        keyExtractor={({ uri }) => uri}
        contentContainerStyle={styles.photos}
        ListHeaderComponent={
          <PressableHaptic
            accessibilityLabel={translate('app_stories:PhotoPlaceholder.addPhoto.label')}
            disabled={isBusy}
            onPress={onAdd}
            style={[styles.tile, styles.add]}
          >
            <PlusIcon fill="#333333" />
          </PressableHaptic>
        }
        renderItem={({ item, index }) => {
          const isCurrent = item.uri === current?.uri;
          return (
            <PressableHaptic
              role="radio"
              accessibilityLabel={`${translate('app_common:photo')} ${index + 1}`}
              aria-checked={isCurrent}
              disabled={isBusy}
              onPress={() => onPick(item)}
              style={[styles.tile, isCurrent && styles.current]}
            >
              <CompatImage
                small
                source={{ uri: item.uri }}
                style={[styles.photo, (isCurrent || used.has(item.uri)) && styles.used]}
              />
            </PressableHaptic>
          );
        }}
      />
    </View>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    pool: { paddingTop: 12, paddingBottom: 8, backgroundColor: table['background-primary'] },
    title: { marginBottom: 8, marginLeft: 16 },
    photos: { gap: 8, paddingHorizontal: 16 },
    tile: { width: 80, height: 80, borderWidth: 2, borderColor: 'white', backgroundColor: 'white' },
    add: { alignItems: 'center', justifyContent: 'center', backgroundColor: table['colors-mint-green'] },
    current: { borderColor: table['colors-pink'] },
    photo: { flex: 1 },
    used: { opacity: 0.5 },
  });
