import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/components/Spinner';
import { useTable } from '@/components/theme/ThemeProvider';
import { LoopingVideo } from '@/platform/video';

export const ProductVideo = ({ url }: { url: string }) => (
  <View style={[styles.box, { backgroundColor: useTable()['background-soft'] }]}>
    <Spinner />
    <LoopingVideo url={url} />
  </View>
);

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
