import { temperatureText } from '@/app/core/units';
import { Row, type RowProps } from './Row';

interface RowZoneProps extends Pick<RowProps, 'icon' | 'title' | 'subtitle' | 'extraRight'> {
  /** Always shown in Celsius. */
  value?: number;
}

export const RowZone = ({ value, ...row }: RowZoneProps) => (
  <Row {...row} rightText={value ? temperatureText(value) : undefined} hideArrow />
);
