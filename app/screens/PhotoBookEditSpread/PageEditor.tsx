import { Animated, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { PanGestureHandler } from 'react-native-gesture-handler';
import { BottomBarContainer } from '@/components/BottomBarContainer';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { TwoWayToggle } from '@/components/TwoWayToggle';
import { useTable } from '@/components/theme/ThemeProvider';
import { trackEvent } from '@/core/analytics/tracker';
import { translate } from '@/core/texts/translate';
import { go, goBack } from '@/navigation/go';
import type { LayoutTemplate } from '@/photoBooks/layouts/types';
import type { PhotoBook, PhotoBookPage } from '@/photoBooks/photoBooks/types';
import { PhotoBookPageView } from '@/photoBooks/views/PhotoBookPageView';
import { SpreadActions } from './SpreadActions';
import { usePageSide } from './usePageSide';
import { useSelectingImages } from './useSelectingImages';

interface PageEditorProps {
  photoBook: PhotoBook;
  page: PhotoBookPage;
  template: LayoutTemplate;
  pageSide?: string;
}

const text = (name: string) => translate(`app_photobooks:${name}_label`);

/** A page, large, with what can be done with it. Each change is in the book at once. */
export function PageEditor({ photoBook, page, template, pageSide }: PageEditorProps) {
  const { id: photoBookId } = photoBook;
  const isCover = page.id === '';
  const table = useTable();
  const window = useWindowDimensions();
  // The buttons below it stay in sight.
  const width = 0.9 * Math.min(window.width, 0.6 * window.height);
  const { side, setSide, position, followFinger, letGo } = usePageSide(photoBookId, pageSide);
  const { isSelecting, selectImages } = useSelectingImages(photoBookId, page);
  const editText = (elementId?: string) => {
    trackEvent('edit_text_selected', { photoBookId, pageId: page.id });
    go('photoBook-details-editContents', { isCover, photoBookId, pageId: page.id, elementId });
  };
  const save = () => {
    trackEvent('spread_saved', { photoBookId });
    goBack();
  };

  const drawing = (
    <PhotoBookPageView
      editing
      cover={isCover}
      sideInSight={isCover || side === 0 ? 1 : 2}
      onePage={isCover}
      viewType="EDIT"
      photoBook={photoBook}
      page={page}
      template={template}
      viewWidth={isCover ? width : 2 * width}
      viewHeight={width}
      imagePressCallback={selectImages}
      textPressCallback={editText}
    />
  );
  const translateX = position.interpolate({ inputRange: [0, 100], outputRange: [width / 2, -width / 2] });
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        {isCover ? (
          <View style={styles.cover}>{drawing}</View>
        ) : (
          <>
            <TwoWayToggle
              labels={[text('spread_page_selector_left'), text('spread_page_selector_right')]}
              value={side}
              onChange={setSide}
            />
            <PanGestureHandler
              activeOffsetX={[-10, 10]}
              failOffsetY={[-10, 10]}
              onGestureEvent={followFinger}
              onHandlerStateChange={letGo}
            >
              <Animated.View style={[styles.spread, { transform: [{ translateX }] }]}>
                {drawing}
              </Animated.View>
            </PanGestureHandler>
          </>
        )}
        <SpreadActions
          photoBook={photoBook}
          page={page}
          template={template}
          selectImages={selectImages}
          isSelecting={isSelecting}
          editText={() => editText()}
        />
      </ScrollView>
      <BottomBarContainer style={{ backgroundColor: table['linear-background-color-2'] }}>
        <ButtonPrimary onPress={save}>{text(isCover ? 'save_cover' : 'save_spread')}</ButtonPrimary>
      </BottomBarContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  content: { paddingBottom: 90 },
  cover: {
    alignSelf: 'center',
    marginTop: 20,
    backgroundColor: 'white',
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.2)',
  },
  spread: { alignItems: 'center' },
});
