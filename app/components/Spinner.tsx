import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { translate } from '@/core/texts/translate';
import { useTable } from './theme/ThemeProvider';

/** The small spinner, inside of a button, a card or a picture. A whole screen waits with `LoadingIndicator`. */
export function Spinner({ color, ...spinnerProps }: ActivityIndicatorProps) {
  const table = useTable();
  return (
    <ActivityIndicator
      accessibilityLabel={translate('app_common:loading')}
      {...spinnerProps}
      color={color ?? table['colors-green']}
    />
  );
}
