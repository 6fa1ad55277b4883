import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Carousel, type CarouselHandle } from '@/components/Carousel/Carousel';
import { PageDots } from '@/components/Carousel/PageDots';
import { BitmapIcon } from '@/components/Icons/BitmapIcon';
import { PressableHaptic } from '@/components/PressableHaptic';
import { useTable } from '@/components/theme/ThemeProvider';
import { triggerHapticFeedback } from '@/core/device/hapticFeedback';
import { translate } from '@/core/texts/translate';
import { goBack } from '@/navigation/go';
import { platformName } from '@/platform/device';
import type { FormattedProduct } from '@/shop/shop/types';
import { MonthPhotosSlide } from './MonthPhotosSlide';
import { UpgradeProductSlide } from './UpgradeProductSlide';

interface ProductCarouselViewProps {
  /** Of the photos on the first slide, which is left out without it. */
  month?: number;
  products: FormattedProduct[];
  isBusy: boolean;
  onChoose: (product: FormattedProduct) => void;
}

type Slide = { month: number } | { product: FormattedProduct };

const keyOf = (slide: Slide) => ('month' in slide ? 'month' : slide.product.key);

export function ProductCarouselView({ month, products, isBusy, onChoose }: ProductCarouselViewProps) {
  const table = useTable();
  const carousel = useRef<CarouselHandle>(null);
  const [current, setCurrent] = useState(0);
  const [height, setHeight] = useState(useWindowDimensions().height);
  const insets = useSafeAreaInsets();
  const top = Math.max(insets.top, 30);

  const label = translate('app_screens:UpsellProductSelection.swipeToChoose.label');
  const slides: Slide[] = [...(month ? [{ month }] : []), ...products.map((product) => ({ product }))];
  // An iPhone shows the photos first, without dots.
  const showsDots = platformName() === 'android' || keyOf(slides[current]!) !== 'month';
  const turn = (index: number) => {
    triggerHapticFeedback();
    setCurrent(index);
  };
  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.screen, { backgroundColor: table['colors-salmon'] }]}
    >
      <Carousel
        ref={carousel}
        label={label}
        items={slides}
        keyOf={keyOf}
        dots="none"
        onPage={turn}
        renderItem={(slide) => (
          <View style={{ height: height - insets.bottom }}>
            {'month' in slide ? (
              <MonthPhotosSlide month={slide.month} onNext={() => carousel.current?.show(1)} />
            ) : (
              <UpgradeProductSlide
                product={slide.product}
                isBusy={isBusy}
                selectHandler={() => onChoose(slide.product)}
              />
            )}
          </View>
        )}
      />
      <View style={[styles.bar, { top }]}>
        {showsDots && (
          <PageDots
            label={label}
            count={slides.length}
            current={current}
            onSelect={(index) => carousel.current?.show(index)}
          />
        )}
        <PressableHaptic
          accessibilityLabel={translate('shop:ProductDetailPage.close.button')}
          onPress={goBack}
          style={styles.close}
        >
          <BitmapIcon icon="close" tintColor={table['themed-text-soft']} iconStyle={styles.cross} />
        </PressableHaptic>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  bar: { position: 'absolute', width: '100%', height: 44, pointerEvents: 'box-none' },
  close: {
    position: 'absolute',
    right: 8,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cross: { width: 15, height: 15 },
});
