import { Image, StyleSheet, View } from 'react-native';
import frontAlbumCover from '../assets/FrontAlbumCover.png';
import type { TemplateLayout } from '../layouts/types';
import { PrintedPage } from './PrintedPage';

interface CoverFrontProps {
  layout: TemplateLayout;
  view: { width: number; height: number; pages: 1 | 2 };
}

/** The front of the book, to the right of where its back would be, or by itself. */
export const CoverFront = ({ layout, view }: CoverFrontProps) => (
  <View style={{ width: view.width, height: view.height }}>
    <View style={[styles.front, { width: view.width / view.pages }]}>
      <Image source={frontAlbumCover} resizeMode="cover" style={styles.album} />
      <PrintedPage
        layout={layout}
        view={view}
        elements={layout.elements.filter(({ page = 1 }) => page === 1)}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  front: { height: '100%', marginLeft: 'auto' },
  album: { position: 'absolute', width: '100%', height: '100%' },
});
