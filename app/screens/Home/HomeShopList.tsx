/*
 * Builds the scrolling content of Home as one flat list of rows. Hooks read drafts, sections and
 * code from the store, homeRows turns them into rows, and heightOf gives a height for each. The
 * list relies on those heights both to place rows and to draw them, which lets a press on a pill
 * jump to a title that has not been drawn yet. Two helpers work beside the list: one scrolls back
 * to the top, the other opens a product after a delay.
 */
import { useNavigation } from '@react-navigation/native';
import { type RefObject, useContext, useEffect, useMemo, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { rowLayout } from '@/components/rowLayout';
import { selectHomeTabToggle } from '@/core/app/slice';
import { AppContext } from '@/core/appContext/AppContext';
import { DraftState } from '@/core/enumerations';
import { useAppSelector } from '@/core/store/hooks';
import { draftsInState, hasCard } from '@/navigation/drafts/draftLists';
import { selectShownDrafts } from '@/navigation/drafts/shownDrafts';
import { go } from '@/navigation/go';
import { useOffer } from '@/shop/codes/useOffer';
import { shopProductsAndCategorySelectorUpdated } from '@/shop/shop/homeShopSections';
import { categoriesSelector, productsSelector, selectInitialCheckoutCode } from '@/shop/shop/selectors';
import { CARD_GAP, ProductCard } from '@/shop/views/ProductCard';
import { actualSubscriptionStatusSelector } from '@/subscriptions/subscription/slice';
import { CategoryPills } from './CategoryPills';
import { DraftsCarousel } from './DraftsCarousel';
import { ExpectedShop } from './ExpectedShop';
import { heightOf, useMeasures } from './measures';
import { RedeemGiftCodeBanner } from './RedeemGiftCodeBanner';
import { type HomeRow, homeRows, keyOf, type ShopSection } from './rows';
import { SectionTitle } from './SectionTitle';

/**
 * Counted after the drafts without a card are left out.
 */
const MOST_DRAFTS = 9;

/** Members have their plan already. */
const forMembers = ['album', 'pictures', 'wall', 'card', 'coupon', 'subscription', 'product'];
/**
 * The same ids as above, with the subscription moved to the front. Both arrays are made once,
 * outside the hook, so that the memo below sees a new order only when the status changes it.
 */
const forOthers = ['subscription', 'album', 'pictures', 'wall', 'card', 'coupon', 'product'];

/**
 * Sections without products are dropped, so no title or pill stands for an empty category. If none
 * is left, homeRows puts the waiting row in their place.
 */
function useSections(): ShopSection[] {
  const products = useAppSelector(productsSelector);
  const categories = useAppSelector(categoriesSelector);
  const order = useAppSelector(actualSubscriptionStatusSelector) === 'active' ? forMembers : forOthers;
  return useMemo(
    () =>
      shopProductsAndCategorySelectorUpdated(products, categories, [], order).filter(
        ({ data }) => data.length > 0,
      ),
    [products, categories, order],
  );
}

/**
 * The filters run before the cut: of twelve drafts being edited, two of them without a card, ten
 * pass and nine are shown.
 */
function useDrafts() {
  const drafts = useAppSelector(selectShownDrafts);
  return useMemo(
    () => draftsInState(drafts, DraftState.EDITING).filter(hasCard).slice(0, MOST_DRAFTS),
    [drafts],
  );
}

/** A press on the open tab leads back to the top. It draws nothing, and so nothing is drawn again for a press. */
function ReturnToTop({ list }: { list: RefObject<FlatList<HomeRow> | null> }) {
  // Its value means nothing by itself; a change of it is the signal.
  const toggle = useAppSelector(selectHomeTabToggle);
  // Starts with the present value, so that the first run of the effect does not scroll.
  const lastToggle = useRef(toggle);
  useEffect(() => {
    // The effect can also run without a new press, on mounting for instance, and must then leave
    // the list where it is.
    if (lastToggle.current === toggle) return;
    lastToggle.current = toggle;
    list.current?.scrollToOffset({ offset: 0 });
  }, [toggle, list]);
  return null;
}

/** In milliseconds: the shop is seen first, so that it is known where "Back" leads. */
const SHOP_IS_SEEN = 1000;

/** Opens a product by itself, unless the member has gone elsewhere by then. */
function useOpening(productSku?: string): void {
  const navigation = useNavigation();
  useEffect(() => {
    if (!productSku) return;
    // Focus is asked for when the time is up, not when the timer is set, because the member may
    // leave in between.
    const open = () => navigation.isFocused() && go('ProductDetail', { productSku });
    const timer = setTimeout(open, SHOP_IS_SEEN);
    // Another product or an unmounted screen cancels the pending opening, so at most one timer is
    // waiting.
    return () => clearTimeout(timer);
  }, [productSku, navigation]);
}

/** What the member has begun, and below it the shop. */
export function HomeShopList({ productSku }: { productSku?: string }) {
  useOpening(productSku);
  const list = useRef<FlatList<HomeRow>>(null);
  const measures = useMeasures();
  const drafts = useDrafts();
  const sections = useSections();
  const offer = useOffer();
  const { displayRedeemedCodeBanner } = useContext(AppContext);
  // Both are needed: a code is stored, and the banner that tells of it is displayed. Otherwise the
  // invitation to redeem may stand at the top.
  const hasCode = useAppSelector(selectInitialCheckoutCode) !== '' && displayRedeemedCodeBanner;
  const draftCount = drafts.length;
  // Depends on the number of drafts and not on the drafts themselves: an edited draft redraws its
  // carousel but leaves the rows as they are.
  const rows = useMemo(() => homeRows({ draftCount, hasCode }, sections), [draftCount, hasCode, sections]);
  // One height for each row, at the same index. The drawn box and getItemLayout both read this
  // array; if they differed, scrolling to a row would miss it.
  const heights = rows.map((row) => heightOf(row, measures));

  // Pills and title rows are made from the same sections, so the id of a pressed pill has its
  // title among the rows. Scrolling to a row outside the drawn window works because getItemLayout
  // is given.
  const show = (category: string) => {
    const index = rows.findIndex((row) => row.kind === 'title' && row.category === category);
    list.current?.scrollToIndex({ index });
  };

  // What is returned here sits in a box of fixed height, so content that grows taller needs a
  // change in heightOf as well.
  const contentOf = (row: HomeRow) => {
    switch (row.kind) {
      case 'drafts':
        return <DraftsCarousel drafts={drafts} />;
      case 'redeem':
        return (
          <View style={styles.redeem}>
            <RedeemGiftCodeBanner />
          </View>
        );
      case 'pills':
        return (
          <CategoryPills
            categories={sections.map(({ title }) => title)}
            size={measures.pill}
            onSelect={show}
          />
        );
      case 'title':
        return <SectionTitle category={row.category} />;
      case 'products':
        // The width is that of two cards and their gap even when the row holds one. A last odd
        // product therefore stands at the left, under the others, and not in the middle.
        return (
          <View style={[styles.products, { width: 2 * measures.card + CARD_GAP }]}>
            {row.products.map((product) => (
              <ProductCard
                key={product.key}
                product={product}
                offer={offer}
                width={measures.card}
                standsForGroup
              />
            ))}
          </View>
        );
      case 'expected':
        return <ExpectedShop measures={measures} />;
    }
  };

  return (
    <>
      <ReturnToTop list={list} />
      <FlatList
        ref={list}
        data={rows}
        keyExtractor={keyOf}
        renderItem={({ item, index }) => <View style={{ height: heights[index] }}>{contentOf(item)}</View>}
        getItemLayout={rowLayout(heights)}
        initialNumToRender={5}
        maxToRenderPerBatch={3}
        windowSize={5}
        showsVerticalScrollIndicator={false}
      />
    </>
  );
}

/**
 * The vertical padding of 12 above and below makes up the 24 that heightOf adds to the height of
 * the banner.
 */
const styles = StyleSheet.create({
  redeem: { flex: 1, alignItems: 'center', paddingVertical: 12, paddingHorizontal: 16 },
  products: { flexDirection: 'row', alignSelf: 'center', gap: CARD_GAP },
});
