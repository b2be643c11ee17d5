/*
 * Divides the washes into three temperature ranges and shows them as a pie, using the figures the
 * screen has already loaded.
 */
import { PieChart } from '../../components/PieChart';
import type { SectionProps } from '../model/SectionProps';
import { NothingYet } from './NothingYet';

/**
 * Each range is the name of a field in temperatureUsage. It's split off below, so that PieChart
 * receives just label, colour and value.
 */
const ranges = [
  { range: 'temp0to30', label: 'STATISTICS.TEMPERATURE_USAGE.COOL', color: 'blue-600' },
  { range: 'temp40', label: 'STATISTICS.TEMPERATURE_USAGE.WARM', color: 'yellow-200' },
  { range: 'temp60to90', label: 'STATISTICS.TEMPERATURE_USAGE.HOT', color: 'red-100' },
] as const;

export const TemperatureUsage = ({ figures: { temperatureUsage } }: SectionProps) =>
  temperatureUsage ? (
    <PieChart
      icon="icon.cross.temperature"
      shares={ranges.map(({ range, ...share }) => ({ ...share, value: temperatureUsage[range] || 0 }))}
    />
  ) : (
    <NothingYet />
  );
