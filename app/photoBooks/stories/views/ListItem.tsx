/*
 * Draws one entry of a gallery: a picture over the whole area, with an optional badge and a bar
 * for title and button on top. It keeps no state, and a press on the entry or on its button calls
 * the same `onPress`. The `type` changes only the text, adding the number of frames for a style.
 */
import { StyleSheet, View } from 'react-native';
import { Button4 } from '@/components/buttons/Button4';
import { CompatImage } from '@/components/CompatImage';
import { Pressable } from '@/components/Pressable';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';

interface ListItemProps {
  item: { id: string; title: string; label: string; imageUrl: string; count: number };
  /** Several layouts in one style, or one for photos. */
  type: 'style' | 'photo';
  onPress: () => void;
}

/** An entry of the gallery of layouts for stories. */
export function ListItem({ item: { title, label, imageUrl, count }, type, onPress }: ListItemProps) {
  // Badge and bar lie over the picture, so both get the theme's background behind their text.
  const backgroundColor = useTable().background;
  // The picture is the first child, so what follows is drawn over it.
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={title} onPress={onPress} style={styles.entry}>
      <CompatImage source={{ uri: imageUrl }} resizeMode="cover" style={StyleSheet.absoluteFill} />
      {label !== '' && (
        <View style={[styles.badge, { backgroundColor }]}>
          <PrimaryText type="label">{label}</PrimaryText>
        </View>
      )}
      <View style={[styles.bar, { backgroundColor }]}>
        <View style={styles.title}>
          <PrimaryText type={type === 'photo' ? 'header-3' : 'body'} numberOfLines={1}>
            {title}
          </PrimaryText>
          {type === 'style' && (
            <PrimaryText type="label">
              {translate('app_stories:TemplateGallery.frames.label', { count })}
            </PrimaryText>
          )}
        </View>
        <Button4 onPress={onPress}>{translate('app_stories:TemplateGallery.SelectStyle.label')}</Button4>
      </View>
    </Pressable>
  );
}

/**
 * At a width of 340 an entry is 200 high. The bar is the only child in the normal flow, and
 * `flex-end` puts it at the bottom. The title takes the width that the button leaves.
 */
const styles = StyleSheet.create({
  entry: { aspectRatio: 1.7, justifyContent: 'flex-end', marginBottom: 16, backgroundColor: '#F8F8F8' },
  badge: { position: 'absolute', top: 8, left: 0, paddingVertical: 4, paddingHorizontal: 8 },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 8 },
  title: { flex: 1 },
});
