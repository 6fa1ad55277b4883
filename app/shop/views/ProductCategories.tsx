import { Image, ScrollView, StyleSheet } from 'react-native';
import gift from '@/assets/images/gift_card.png';
import { CompatImage } from '@/components/CompatImage';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { categoriesSelector } from '../shop/selectors';
import type { ProductCategory } from '../shop/types';
import { MissingProduct } from './MissingProduct';

interface ProductCategoriesProps {
  onChoose: (category: ProductCategory) => void;
}

/** The parts of the shop, each with its picture. */
export function ProductCategories({ onChoose }: ProductCategoriesProps) {
  const backgroundColor = useTable()['background-primary'];
  const categories = Object.values(useAppSelector(categoriesSelector));
  if (categories.length === 0) return <MissingProduct />;
  return (
    <OfflineBannerContainer style={{ backgroundColor }}>
      <ScrollView contentContainerStyle={styles.list}>
        {categories.map((category) => (
          <PressableHaptic key={category.id} onPress={() => onChoose(category)} style={styles.card}>
            {category.imageSrc ? (
              <CompatImage source={{ uri: category.imageSrc }} resizeMode="cover" style={styles.picture} />
            ) : (
              <Image aria-hidden source={gift} resizeMode="cover" style={styles.picture} />
            )}
            <PrimaryText type="body-bold">{translate(`shop:${category.title}`)}</PrimaryText>
          </PressableHaptic>
        ))}
      </ScrollView>
    </OfflineBannerContainer>
  );
}

const styles = StyleSheet.create({
  list: { width: '100%', maxWidth: 560, alignSelf: 'center', gap: 24, padding: 16 },
  card: { gap: 8 },
  picture: { width: '100%', height: 'auto', aspectRatio: 1.5, borderRadius: 20, overflow: 'hidden' },
});
