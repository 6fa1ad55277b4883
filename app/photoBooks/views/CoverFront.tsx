import { Image, StyleSheet, View } from 'react-native';
import frontAlbumCover from '../assets/FrontAlbumCover.png';
import type { PageView } from '../layouts/geometry';
import { PrintedPage } from './PrintedPage';

/** Only the front: nobody designs the back of a book. */
export const CoverFront = ({ layout, view }: PageView) => (
  <View style={{ width: view.width, height: view.height }}>
    <Image source={frontAlbumCover} resizeMode="cover" style={styles.album} />
    <PrintedPage layout={layout} view={view} side={1} />
  </View>
);

const styles = StyleSheet.create({ album: { position: 'absolute', width: '100%', height: '100%' } });
