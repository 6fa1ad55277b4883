/*
 * Shows the given drafts as cards in a carousel, with a fixed height for its pages.
 */
import { StyleSheet } from 'react-native';
import { Carousel } from '@/components/Carousel/Carousel';
import { translate } from '@/core/texts/translate';
import type { DraftItem } from '@/navigation/drafts/types';
import { CARD_HEIGHT, DraftItemCard } from '@/navigation/drafts/views/DraftItemCard';

/**
 * These two stand outside the component, so they stay the same functions from one drawing to the
 * next.
 */
const keyOf = ({ draftId }: DraftItem) => draftId;
const renderDraft = (draftItem: DraftItem) => <DraftItemCard draftItem={draftItem} />;

/** What the member has begun. */
export const DraftsCarousel = ({ drafts }: { drafts: DraftItem[] }) => (
  <Carousel
    label={translate('app_navigation:TabBar.drafts.label')}
    items={drafts}
    keyOf={keyOf}
    renderItem={renderDraft}
    peek={12}
    dots="outlined"
    style={styles.pages}
  />
);

/**
 * The same sum as heightOf uses for the row of a single draft, so change them together.
 */
const styles = StyleSheet.create({ pages: { height: CARD_HEIGHT + 16, paddingTop: 8 } });
