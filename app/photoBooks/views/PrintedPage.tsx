import { StyleSheet, View } from 'react-native';
import type { PageView } from '../layouts/geometry';
import type { TemplateElement } from '../layouts/types';
import { ImagePlace } from './ImagePlace';
import { LeftOutOnError } from './LeftOutOnError';
import { PlacesOnPage } from './PlacesOnPage';
import { TextPlace } from './TextPlace';

interface PlaceProps extends PageView {
  place: TemplateElement;
  size: { width: number; height: number };
}

function Place({ place, size, ...pageView }: PlaceProps) {
  if (place.type === 'image') return <ImagePlace place={place} size={size} />;
  if (place.type === 'text') return <TextPlace {...pageView} place={place} height={size.height} />;
  throw new Error('Unexpected element type');
}

/** Everything on one side of a spread, or on the front of a cover. It ends at its edge, as paper does. */
export const PrintedPage = ({ side, ...pageView }: PageView & { side: 1 | 2 }) => (
  <View style={[StyleSheet.absoluteFill, styles.page]}>
    <PlacesOnPage {...pageView} elements={pageView.layout.elements.filter(({ page = 1 }) => page === side)}>
      {(place, size) => (
        <LeftOutOnError>
          <Place {...pageView} place={place} size={size} />
        </LeftOutOnError>
      )}
    </PlacesOnPage>
  </View>
);

const styles = StyleSheet.create({ page: { overflow: 'hidden' } });
