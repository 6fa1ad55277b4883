import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { calculateRelativePosition, type PageView } from '../layouts/geometry';
import type { TemplateElement } from '../layouts/types';

interface PlacesOnPageProps extends PageView {
  /** Those of one printed page. */
  elements: TemplateElement[];
  /** What stands in a place, which is so large on the screen. */
  children: (element: TemplateElement, size: { width: number; height: number }, index: number) => ReactNode;
}

/** Lays out what is printed: a page of a book, its cover, or a single print. */
export const PlacesOnPage = ({ elements, layout, view, children }: PlacesOnPageProps) =>
  elements.map((element, index) => {
    const place = calculateRelativePosition(element, { layout, view });
    return (
      <View key={element.id} style={[styles.place, place]}>
        {children(element, place, index)}
      </View>
    );
  });

const styles = StyleSheet.create({ place: { position: 'absolute', minHeight: 1 } });
