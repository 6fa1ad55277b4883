/*
 * Shows a strip with the redeemed code and what it gives. The code comes from the store, the offer
 * from useOffer and the visibility from the app context, and the strip appears only when these
 * allow it. Pressing the text opens an explanation, and the cross hides the strip.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { CloseIcon } from '@/components/Icons/CloseIcon';
import { Pressable } from '@/components/Pressable';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { teal } from '@/components/theme/colors';
import { useTable } from '@/components/theme/ThemeProvider';
import { AppContext } from '@/core/appContext/AppContext';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { discountText } from '../codes/discountText';
import { useOffer } from '../codes/useOffer';
import { checkForAlbumProducts } from '../shop/albumProducts';
import { selectInitialCheckoutCode } from '../shop/selectors';

/** Says that a redeemed code waits for the next order: on the page of a product only when it covers that. */
export function CodeBanner({ showForSku }: { showForSku?: string }) {
  // This and the hooks below have to stay above the early returns, since React needs the same
  // hooks in the same order at each render.
  const code = useAppSelector(selectInitialCheckoutCode);
  const { displayRedeemedCodeBanner, setDisplayRedeemCodeBanner, setDisplayModal } = useContext(AppContext);
  const offer = useOffer();
  const table = useTable();
  // Closing the strip only lowers the flag in the context; the code stays in the store.
  if (!offer || !displayRedeemedCodeBanner) return null;
  const { products } = offer;
  // Without showForSku the strip shows for whatever the offer covers. With "120", one of the
  // offer's products must have exactly that key.
  if (showForSku && !products.some(({ key }) => key === showForSku)) return null;

  // Picks the ending of the text key, so both the photoBook and the other description must exist
  // among the texts.
  const kind = checkForAlbumProducts(products) ? 'photoBook' : 'other';
  const dark = table['color-darken-green'];
  return (
    <View style={[styles.strip, { backgroundColor: table['colors-mint-green'] }]}>
      <PrimaryText style={styles.emoji}>🎉</PrimaryText>
      <Pressable
        accessibilityRole="button"
        onPress={() => setDisplayModal({ modal: 'code-product-explainer' })}
        style={styles.offer}
      >
        <View style={styles.applied}>
          <PrimaryText type="label" fill="white" style={[styles.code, { backgroundColor: dark }]}>
            {code}
          </PrimaryText>
          <PrimaryText type="label" fill={dark}>
            {translate('app_components:CodeBanner.applied.label')}
          </PrimaryText>
        </View>
        <PrimaryText type="body-bold" fill="#333">
          {translate(`app_components:CodeBanner.discountDescription.${kind}`, {
            discount: discountText(offer),
          })}
        </PrimaryText>
      </Pressable>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={translate('shop:ProductDetailPage.close.button')}
        onPress={() => setDisplayRedeemCodeBanner(false)}
        style={styles.close}
      >
        <CloseIcon stroke={teal} />
      </Pressable>
    </View>
  );
}

/**
 * The text takes the width that the emoji and the cross leave, and both press areas are at least
 * 44 points high.
 */
const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', paddingLeft: 16, paddingVertical: 8, gap: 12 },
  emoji: { fontSize: 30, lineHeight: 40, letterSpacing: 0 },
  offer: { flex: 1, minHeight: 44, gap: 4 },
  applied: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  code: { paddingHorizontal: 6, borderRadius: 2, fontWeight: 'bold', overflow: 'hidden' },
  close: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
