/*
 * Turns a temperature in °C into the right-hand text of a row that has no arrow and accepts no
 * press handler.
 */
import { temperatureText } from '@/app/core/units';
import { Row, type RowProps } from './Row';

interface RowZoneProps extends Pick<RowProps, 'icon' | 'title' | 'subtitle' | 'extraRight'> {
  /** In °C, whatever unit is selected. */
  value?: number;
}

export const RowZone = ({ value, ...row }: RowZoneProps) => (
  <Row {...row} rightText={value ? temperatureText(value) : undefined} hideArrow />
);
