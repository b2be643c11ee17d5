import { isContentsOnly, type Appliance } from '@/appliances/model/Appliance';
import { MixpanelProgramACWindSpeed as WindSpeed } from './vocabulary';

/** An appliance as the service's own events name its facts; what isn't known is null. */
export const appliancePropertiesOf = (appliance?: Partial<Appliance>) => ({
  appliance_type: appliance?.applianceTypeName ?? null,
  appliance_brand: appliance?.brand ?? null,
  appliance_model: appliance?.modelName ?? null,
  appliance_serial_number: appliance?.serialNumber ?? null,
  appliance_macaddress: appliance?.macAddress ?? null,
  appliance_nickname: appliance?.nickName ?? null,
  appliance_esthetics: appliance?.series ?? null,
  appliance_connectivity:
    appliance && Object.keys(appliance).length === 0
      ? null
      : String(!!appliance?.connectivity && !isContentsOnly(appliance)),
});

const windSpeeds: Readonly<Record<string, (typeof WindSpeed)[keyof typeof WindSpeed]>> = {
  1: WindSpeed.HIGH,
  2: WindSpeed.MID,
  3: WindSpeed.LOW,
};

/** The fan speed of an air conditioner, from its parameter's value. */
export const getMixpanelWindSpeed = (value?: string | number | null) => windSpeeds[value ?? ''] ?? WindSpeed.AUTO;

/** An option of an air conditioner, as events tell it. */
export const mapAcExtraParam = (value: unknown) => (Number(value) > 0 || value === true ? 'on' : 'off');

/** The options that a command sets; those that it doesn't are left out. */
export const checkACExtraParams = (options: Readonly<Record<string, string | undefined>>) =>
  Object.fromEntries(Object.entries(options).filter(([, value]) => value));
