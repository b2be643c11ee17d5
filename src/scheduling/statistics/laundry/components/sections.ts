/*
 * Defines which statistics sections exist, for which appliance types and in what order. The screen
 * filters this list by type and renders each View with the same props, so a new section needs an
 * entry here and a component that takes SectionProps. SmartAiCycle is entered twice, under
 * separate features for washers and dishwashers. As their types don't overlap, no appliance gets
 * both.
 */
import type { ComponentType } from 'react';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { BarChartIcon } from '@/generated/icons/statistics';
import type { HeaderItem } from '../../components/StatisticsHeader';
import { EcoDelayShare } from './EcoDelayShare';
import { InstantConsumptionList } from './InstantConsumptionList';
import { LoadEfficiency } from './LoadEfficiency';
import { LoadingPercentage } from './LoadingPercentage';
import { MostUsedPrograms } from './MostUsedPrograms';
import { SmartAiCycle } from './SmartAiCycle';
import { SmartGridCycle } from './SmartGridCycle';
import { TemperatureTrend } from './TemperatureTrend';
import { TemperatureUsage } from './TemperatureUsage';
import { WaterEfficiency } from './WaterEfficiency';
import type { SectionProps } from '../model/SectionProps';

/**
 * Extends the header's item, so one entry serves both the header and the section's container. The
 * feature is also the React key on the screen and has to be unique in the list.
 */
interface Section extends HeaderItem {
  /** The key under which it's marked as seen. Until then it's shown as new. */
  feature: string;
  /** The types that have it. A laundry centre counts as its unit. */
  types: readonly string[];
  /**
   * Gets the common props and nothing else, so a component with further needs has to fetch its
   * data itself.
   */
  View: ComponentType<SectionProps>;
  /** The text key for its drawer. */
  more?: string;
}

const washers = ['WM', 'WD'];
/**
 * The types that share the general sections. "NC" isn't among them and is added to
 * MOST_USED_PROGRAMS alone.
 */
const machines = [...washers, 'TD', 'DW'];

/**
 * Derives the feature and the text keys from one name: "ECO_DELAY" gives the feature
 * "ECO_DELAY_STATISTICS" and the title key "STATISTICS.ECO_DELAY.TITLE". A changed name therefore
 * changes the seen marker as well as the texts. The fields in own are spread last and override the
 * derived ones.
 */
const section = (
  name: string,
  types: readonly string[],
  View: Section['View'],
  iconName?: AnyIcon,
  own?: Partial<Section>,
): Section => ({
  feature: `${name}_STATISTICS`,
  title: `STATISTICS.${name}.TITLE`,
  subTitle: `STATISTICS.${name}.DESCRIPTION`,
  types,
  View,
  iconName,
  ...own,
});

/** The sections below the number of cycles, in order. */
export const sections: readonly Section[] = [
  section('MOST_USED_PROGRAMS', [...machines, 'NC'], MostUsedPrograms, BarChartIcon),
  section('ECO_DELAY', ['DW'], EcoDelayShare, undefined, {
    energySaving: true,
    showLegend: true,
    more: 'STATISTICS.ECO_DELAY.MORE',
  }),
  section('WATER_EFFICIENCY', ['DW'], WaterEfficiency, 'icon.wash.water-efficiency', {
    more: 'STATISTICS.WATER_EFFICIENCY.MORE',
  }),
  section('LOAD_EFFICIENCY', ['TD'], LoadEfficiency, 'icon.cross.weight', { more: 'STATISTICS.LOAD_EFFICIENCY.MORE' }),
  section('LOADING_PERCENTAGE', washers, LoadingPercentage, 'icon.cross.weight'),
  section('TEMPERATURE_USAGE', washers, TemperatureUsage, 'icon.cross.temperature'),
  section('TEMPERATURE_TREND', washers, TemperatureTrend, 'icon.cross.temperature'),
  section('SMART_AI_CYCLE', washers, SmartAiCycle, undefined, { smartAI: true }),
  section('AUTO_CYCLE_EFFICIENCY', ['DW'], SmartAiCycle, undefined, { smartAI: true }),
  section('INSTANT_CONSUMPTION', machines, InstantConsumptionList, 'icon.wash.energy-efficiency'),
  section('SMART_GRID', machines, SmartGridCycle, 'icon.cross.eco', { more: 'STATISTICS.SMART_GRID.MORE' }),
];
