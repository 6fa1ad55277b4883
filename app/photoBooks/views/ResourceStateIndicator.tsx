import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BitmapIcon } from '@/components/Icons/BitmapIcon';
import { ProgressBar } from '@/components/ProgressBar';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';
import { ResourceState } from '../photoBooks/types';

/** In milliseconds: a short upload is seen, too, and one after the other makes one bar. */
const AFTERGLOW = 1000;

interface ResourceStateIndicatorProps {
  state: ResourceState;
  /** From 0 to 100. */
  syncPercent?: number;
}

/** Lies over a page or a photo while it goes to the service, and when it could not. Presses reach what is below. */
export function ResourceStateIndicator({ state, syncPercent = 0 }: ResourceStateIndicatorProps) {
  const table = useTable();
  const isSyncing = state === ResourceState.Syncing;
  const [isShown, setShown] = useState(isSyncing);
  if (isSyncing && !isShown) setShown(true);
  useEffect(() => {
    if (isSyncing) return;
    const timer = setTimeout(() => setShown(false), AFTERGLOW);
    return () => clearTimeout(timer);
  }, [isSyncing]);

  if (state === ResourceState.Error) {
    return (
      <View style={[StyleSheet.absoluteFill, styles.veil]}>
        <View style={styles.notice}>
          <BitmapIcon icon="alert" tintColor={table['colors-alert']} iconStyle={styles.icon} />
          <PrimaryText
            type="detail-text"
            numberOfLines={2}
            fill={table['warning-label-red']}
            style={styles.text}
          >
            {translate('app_photobooks:photo.retry_upload_label')}
          </PrimaryText>
        </View>
      </View>
    );
  }
  if (!isShown) return null;
  return (
    <View style={styles.bar}>
      <ProgressBar
        label={translate('app_photobooks:SyncingPhotos.label')}
        progress={syncPercent > 0 ? syncPercent / 100 : undefined}
        color={table['color-darken-green']}
        style={styles.track}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  veil: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(250, 250, 250, 0.8)',
    pointerEvents: 'none',
  },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: '100%',
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: 'white',
  },
  icon: { width: 12, height: 12 },
  text: { flexShrink: 1, letterSpacing: 0, textAlign: 'center', textTransform: 'uppercase' },
  bar: { position: 'absolute', right: 0, bottom: 0, left: 0, pointerEvents: 'none' },
  track: { height: 5, borderRadius: 0 },
});
