import type { PhotoBookImageSettings } from '@/photoBooks/photoBooks/slice';
import { NumberField } from './NumberField';

export type Size = Pick<PhotoBookImageSettings, 'width' | 'height'>;

interface SizeFieldsProps {
  size: Size;
  onChange: (size: Size) => void;
}

export const SizeFields = ({ size, onChange }: SizeFieldsProps) => (
  <>
    <NumberField
      label="Width"
      placeholder="set width"
      value={size.width}
      onChange={(width) => onChange({ ...size, width })}
    />
    <NumberField
      label="Height"
      placeholder="set height"
      value={size.height}
      onChange={(height) => onChange({ ...size, height })}
    />
  </>
);
