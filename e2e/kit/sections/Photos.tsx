import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { CompatImage } from '@/components/CompatImage';
import { FramedImage } from '@/components/FramedImage';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { StaticPhoto } from '@/media/cachedimages/StaticPhoto';
import { sizes } from '@/media/printFormats/dimensions';
import { contents } from '@/platform/files/contents';
import { ProductVideo } from '@/screens/ProductDetail/ProductVideo';
import { drawnPhoto } from '../drawnPhoto';
import { drawnVideo } from '../drawnVideo';
import { Section } from '../Section';

const landscape = { uri: drawnPhoto(7, 400, 300), width: 4000, height: 3000 };
const portrait = { uri: drawnPhoto(8, 300, 400), width: 3000, height: 4000 };

const onDevice = { Library: 'ph://holiday', File: 'file:///orders/1.svg' };

async function storePhotos() {
  const photo = await (await fetch(portrait.uri)).blob();
  await Promise.all(Object.values(onDevice).map((address) => contents.write(address, photo)));
}

export function Photos() {
  const [isStored, setStored] = useState(false);
  const [video, setVideo] = useState('');
  const [gone, setGone] = useState<ReadonlySet<string>>(new Set());
  useEffect(() => {
    storePhotos().then(() => setStored(true));
    drawnVideo().then(setVideo);
  }, []);
  // Each is tried again after a while, and fails once more.
  const noteGone = (uri: string) => setGone((others) => new Set(others).add(uri));
  return (
    <>
      <Section title="Photos">
        <View style={styles.row}>
          <CompatImage accessibilityLabel="Web" source={landscape} style={styles.photo} />
          {isStored &&
            Object.entries(onDevice).map(([name, uri]) => (
              <CompatImage key={name} accessibilityLabel={name} source={{ uri }} style={styles.photo} />
            ))}
          <CompatImage source={{ uri: '' }} style={styles.photo} />
        </View>
        <View style={styles.row}>
          <CompatImage
            animated
            accessibilityLabel="Faded"
            source={portrait}
            style={[styles.photo, { opacity: new Animated.Value(0.5) }]}
          />
          {['ph://gone', 'file:///gone.jpg'].map((uri) => (
            <CompatImage key={uri} source={{ uri }} onError={() => noteGone(uri)} style={styles.photo} />
          ))}
          <PrimaryText>{`${gone.size} photos are gone`}</PrimaryText>
        </View>
      </Section>
      <Section title="Filled boxes">
        <View style={styles.row}>
          <View style={styles.photo}>{isStored && <StaticPhoto content={onDevice.File} />}</View>
          <View style={styles.photo}>{video !== '' && <ProductVideo url={video} />}</View>
        </View>
      </Section>
      <Section title="Prints">
        {Object.keys(sizes).map((format) => (
          <View key={format} style={styles.row}>
            <FramedImage templateId={format} source={landscape} />
          </View>
        ))}
        <View style={styles.row}>
          <FramedImage templateId="xl" source={portrait} />
        </View>
      </Section>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  photo: { width: 76, height: 76 },
});
