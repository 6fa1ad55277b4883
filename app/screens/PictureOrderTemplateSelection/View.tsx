import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { ButtonPulldown } from '@/components/buttons/ButtonPulldown';
import { ButtonSecondary } from '@/components/buttons/ButtonSecondary';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable, useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { selectInProgress } from '@/media/uploader/slice';
import { photoTemplateSelector } from '@/photoBooks/layouts/slice';
import type { SlotGroups } from '@/pictureOrders/localOrders/groupSlots';
import { UploadBar } from '@/pictureOrders/views/UploadBar';
import { PrintSection } from './PrintSection';
import type { OnSlotPress } from './PrintSizeTile';

interface ViewProps {
  orderId: string;
  /** The title of the photo set; a gift has none to choose. */
  photoSet?: string;
  groups: SlotGroups;
  /** How many prints have no photo yet. */
  missing: number;
  isEmpty: boolean;
  isPrinting: boolean;
  isAdding: boolean;
  onPhotoSetPress: () => void;
  onSlotPress: OnSlotPress;
  onAddPhotos: () => void;
  onRemovePhotos: () => void;
  onPrint: () => void;
}

/** A lying print of the largest size is as wide, at most: a browser's window is no phone. */
const WIDEST = 420;
const MARGINS = 40;

function Introduction({ children: text }: { children: ReactNode }) {
  return <PrimaryText style={styles.text}>{text}</PrimaryText>;
}

/** Everything that the month's set will bring, as it will be printed. */
export function PictureOrderTemplateSelectionView(view: ViewProps) {
  const { orderId, photoSet, groups, missing, isEmpty, isPrinting, isAdding } = view;
  const table = useTable();
  const themed = useThemedStyles(createStyles);
  const { width } = useWindowDimensions();
  const largest = useAppSelector((state) => photoTemplateSelector(state, 'xl'))?.['pdf-square'];
  const isUploading = useAppSelector(selectInProgress(orderId)) === true;
  return (
    <OfflineBannerContainer style={themed.screen}>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <View style={styles.top}>
          <PrimaryText type="header-3" accessibilityRole="header" fill={table['colors-green']}>
            {translate('app_screens:SizeSelection.topContainer.title')}
          </PrimaryText>
          {photoSet !== undefined && (
            <>
              <Introduction>
                {translate(`app_screens:SizeSelection.topContainer.${isEmpty ? 'emptyText' : 'text'}`)}
              </Introduction>
              <ButtonPulldown onPress={view.onPhotoSetPress}>{photoSet}</ButtonPulldown>
            </>
          )}
          {isEmpty ? (
            <ButtonSecondary onPress={view.onAddPhotos} isLoading={isAdding}>
              {translate('app_screens:SizeSelection.AddImages.button')}
            </ButtonSecondary>
          ) : (
            <ButtonSecondary onPress={view.onRemovePhotos}>
              {translate('app_screens:SizeSelection.ResetSelection.button')}
            </ButtonSecondary>
          )}
        </View>
        {largest &&
          Object.entries(groups).map(([format, slots]) => (
            <PrintSection
              key={format}
              format={format}
              slots={slots}
              scale={largest.width / (Math.min(width, WIDEST + MARGINS) - MARGINS)}
              orderId={orderId}
              onSlotPress={view.onSlotPress}
            />
          ))}
      </ScrollView>
      <View style={themed.bottom}>
        {missing > 0 && !isEmpty && (
          <PrimaryText type="label" style={styles.missing}>
            {translate('app_screens:SizeSelection.missingPhotos.text', { count: missing })}
          </PrimaryText>
        )}
        <ButtonPrimary
          inactive={missing > 0 || (isUploading && !isPrinting)}
          isLoading={isPrinting}
          onPress={view.onPrint}
        >
          {translate('app_screens:SizeSelection.PrintPhotos.button')}
        </ButtonPrimary>
      </View>
      <UploadBar orderId={orderId} />
    </OfflineBannerContainer>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 12 },
  top: { alignItems: 'center', gap: 16, paddingTop: 16, paddingBottom: 28, paddingHorizontal: 20 },
  text: { maxWidth: 400, textAlign: 'center' },
  missing: { textAlign: 'center', marginBottom: 8 },
});

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    screen: { backgroundColor: table['background-primary'] },
    bottom: {
      width: '100%',
      paddingTop: 12,
      paddingBottom: 18,
      backgroundColor: table['background-primary'],
      boxShadow: '0 -2px 12px rgba(0, 0, 0, 0.08)',
    },
  });
