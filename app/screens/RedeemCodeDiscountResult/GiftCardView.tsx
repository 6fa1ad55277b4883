import { useEffect, useState } from 'react';
import { Animated, Easing, Image, StyleSheet, View } from 'react-native';
import card from '@/assets/images/gift_card.png';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { translate } from '@/core/texts/translate';
import { animationDriver } from '@/platform/animationDriver';
import type { DiscountType } from '@/shop/codes/types';
import { Price } from '@/shop/views/Price';

interface GiftCardViewProps {
  /** A percentage, or an amount in minor units. */
  value: number;
  discountType: DiscountType;
  /** What the card is for; it says nothing of it when that is anything in the shop. */
  productType?: 'photobook' | 'subscription';
}

/** What a code is worth, as the gift that it is. */
export function GiftCardView({ value, discountType, productType }: GiftCardViewProps) {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(turn, { toValue: 1, duration: 500, easing: Easing.linear, ...animationDriver }).start();
  }, [turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '-2.8deg'] });
  return (
    <View style={styles.frame}>
      <Animated.View style={[styles.card, { transform: [{ rotate }] }]}>
        <Image aria-hidden source={card} style={styles.picture} />
        <PrimaryText style={[styles.capitals, styles.centred]}>
          {translate('app_components:FotellaGiftCard.Reward.title')}
        </PrimaryText>
        {discountType === 'percent' ? (
          <PrimaryText
            numberOfLines={2}
            maxFontSizeMultiplier={1.3}
            adjustsFontSizeToFit
            minimumFontScale={0.1}
            style={[styles.worth, styles.percent]}
          >
            {translate('app_components:FotellaGiftCard.Reward.percent.value', { value })}
          </PrimaryText>
        ) : (
          <Price price={value} style={[styles.worth, styles.centred]} />
        )}
        <View>
          <PrimaryText type="detail-text" style={styles.capitals}>
            {translate('app_components:FotellaGiftCard.label')}
          </PrimaryText>
          {productType && (
            <PrimaryText type="detail-text" style={styles.capitals}>
              {translate(`app_components:FotellaGiftCard.${productType}.label`)}
            </PrimaryText>
          )}
        </View>
      </Animated.View>
    </View>
  );
}

const white = { color: 'white', fontWeight: 'bold' } as const;

const styles = StyleSheet.create({
  frame: { height: 180, aspectRatio: 1.6, borderRadius: 11, backgroundColor: 'rgba(0,0,0,0.3)' },
  card: {
    position: 'absolute',
    top: -5,
    left: -7,
    width: '100%',
    height: '100%',
    justifyContent: 'space-between',
    padding: 16,
  },
  picture: { position: 'absolute', top: 0, left: 0, width: 288, height: 180 },
  capitals: { ...white, textTransform: 'uppercase' },
  centred: { textAlign: 'center' },
  worth: { ...white, fontSize: 35, lineHeight: 42 },
  percent: { marginLeft: 74 },
});
