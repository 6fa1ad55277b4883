import { StyleSheet, View } from 'react-native';
import type { PageView } from '../layouts/geometry';
import type { TemplateElement } from '../layouts/types';
import { ImagePlace } from './ImagePlace';
import { PlacesOnPage } from './PlacesOnPage';
import { TextPlace } from './TextPlace';

export const sideOf = ({ page = 1 }: TemplateElement) => page;

interface PrintedPageProps extends PageView {
  elements: TemplateElement[];
}

/** Everything on one side of a spread, or on the front of a cover. */
export const PrintedPage = ({ elements, ...pageView }: PrintedPageProps) => (
  <View style={StyleSheet.absoluteFill}>
    <PlacesOnPage {...pageView} elements={elements}>
      {(place, size) =>
        place.type === 'image' ? (
          <ImagePlace place={place} size={size} />
        ) : (
          <TextPlace {...pageView} place={place} height={size.height} />
        )
      }
    </PlacesOnPage>
  </View>
);
