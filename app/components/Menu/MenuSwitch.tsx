import { Switch, View } from 'react-native';
import { menuListItem } from '@/components/theme/layoutStyles';
import { RowWords, type RowWordsProps } from './RowWords';

interface MenuSwitchProps extends RowWordsProps {
  label: string;
  value: boolean;
  onChange: (isOn: boolean) => void;
}

/** An entry that is on or off. It moves when `value` does: what could not be kept stays where it was. */
export const MenuSwitch = ({ value, onChange, ...words }: MenuSwitchProps) => (
  <View style={menuListItem}>
    <RowWords {...words} />
    <Switch accessibilityLabel={words.label} value={value} onValueChange={onChange} />
  </View>
);
