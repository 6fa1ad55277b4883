import { StyleSheet } from 'react-native';
import { ProgressBar } from '@/components/ProgressBar';
import { translate } from '@/core/texts/translate';

/** How far a code has come on its way to being used. */
export const RedemptionProgress = ({ progress }: { progress: number }) => (
  <ProgressBar
    label={translate('app_GiftRedemption:ActivateCode.title')}
    progress={progress}
    style={styles.bar}
  />
);

const styles = StyleSheet.create({ bar: { borderRadius: 0 } });
