/*
 * Renders groups of measured values from one static table. The names in the table tell useReported
 * which parameters to get, and the values are looked up by the same names when the lines are
 * rendered. A further reading therefore needs only an entry in the table.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { translate } from '@/app/core/translate';
import { temperatureText, withUnit } from '@/app/core/units';
import type { ParameterName } from '@/appliances/model/ParameterName';
import { StaleWhileOffline } from '../../components/StaleWhileOffline';
import { useReported } from './settings/useReported';

interface Reading {
  /**
   * Also the React key of the line, so it must be unique within its section.
   */
  name: ParameterName;
  /**
   * A translation key, not the text itself.
   */
  title: string;
  /** Undefined for a temperature. */
  unit?: string;
}

/**
 * The keys are translation keys of the headings, and the order of the entries is the order on the
 * screen.
 */
const sections: Record<string, readonly Reading[]> = {
  'ATW.OPERATING_DETAIL.TEMPERATURES': [
    { name: 'tempOutdoor', title: 'ATW.DASHBOARD.OUTDOOR_TEMPERATURE_TITLE' },
    { name: 'tempWaterOut', title: 'ATW.OPERATING_DETAIL.WATER_OUT' },
    { name: 'tempWaterIn', title: 'ATW.OPERATING_DETAIL.WATER_IN' },
    { name: 'tempDhw', title: 'ATW.DHW' },
  ],
  'ATW.OPERATING_DETAIL.WATER_CIRCUIT': [
    { name: 'waterFlow', title: 'ATW.OPERATING_DETAIL.FLOW', unit: 'l/min' },
    { name: 'waterPressure', title: 'ATW.OPERATING_DETAIL.PRESSURE', unit: 'bar' },
  ],
  'ATW.OPERATING_DETAIL.UNIT': [
    { name: 'compressorFrequency', title: 'ATW.OPERATING_DETAIL.COMPRESSOR', unit: 'Hz' },
    { name: 'powerConsumption', title: 'ATW.OPERATING_DETAIL.POWER', unit: 'W' },
    { name: 'operatingHours', title: 'ATW.OPERATING_DETAIL.HOURS', unit: 'h' },
  ],
};
/**
 * Built once when the module loads, so useReported gets the same array on every render.
 */
const names = Object.values(sections).flatMap((readings) => readings.map(({ name }) => name));

/** The heat pump's latest measured values. */
export function OperatingDetails() {
  const values = useReported(names);
  // The unit decides the format: waterFlow goes through withUnit with 'l/min', while tempDhw has
  // no unit and goes through temperatureText.
  const text = ({ name, unit }: Reading) => (unit ? withUnit(values[name], unit) : temperatureText(values[name]));
  return (
    <PageFrame title={translate('ATW.OPERATING_DETAIL.TITLE')}>
      <StaleWhileOffline />
      {Object.entries(sections).map(([title, readings]) => (
        <PageSection key={title} title={translate(title)}>
          <List.Item>
            {readings.map((reading) => (
              <Item.Inline key={reading.name} title={translate(reading.title)} feedback={text(reading)} />
            ))}
          </List.Item>
        </PageSection>
      ))}
    </PageFrame>
  );
}
