/*
 * Shows the heading for a zone's temperature and, unless selection is disabled, a picker below it.
 * The picker gets its starting value, limits and list from `temperatures` and reports straight to
 * the caller's setter, so no selection is kept here.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { TemperaturePicker } from '@/_shared/kuv-ui/components/pickers/TemperaturePicker';
import { translate } from '@/app/core/translate';
import type { RefrigeratorZone } from '../model/RefrigeratorZone';
import type { ZoneTemperatureValues } from '../model/zoneTemperatures';
import { useFreezerHook } from './useFreezerHook';

interface Props {
  zone: RefrigeratorZone;
  temperatures: ZoneTemperatureValues;
  /** Called on mount with the initial value, and for each selection. */
  setTemperature: (celsius: number) => void;
  /**
   * If false, only the heading remains, and without the picker `setTemperature` isn't called.
   */
  temperatureSelectionEnabled?: boolean;
}

export function TemperatureContainer({
  zone,
  temperatures,
  setTemperature,
  temperatureSelectionEnabled = true,
}: Props) {
  const { isPremium, isLowerZone } = useFreezerHook(zone);
  // Premium models name the zone by its position, others by its own name: `fridge` gives the key
  // ending in `TEMPERATURE_FRIDGE`.
  const place = isPremium ? (isLowerZone ? 'LOWER' : 'UPPER') : zone.toUpperCase();

  // A limit that is missing is passed to the picker as 0.
  return (
    <Box gap={20}>
      <SectionTitle variant="body_md_regular">{translate(`REF.MAIN_SETTING.TEMPERATURE_${place}`)}</SectionTitle>
      {temperatureSelectionEnabled && (
        <Box borderRadius={6} paddingHorizontal={16} backgroundColor={colors.solidWhite}>
          <TemperaturePicker
            initialTemperature={temperatures.selectedTemp}
            minTemperature={temperatures.minTemp ?? 0}
            maxTemperature={temperatures.maxTemp ?? 0}
            temperatures={temperatures.customTemps}
            typeDegrees="° C"
            showDegreesLabel
            setTemperature={setTemperature}
          />
        </Box>
      )}
    </Box>
  );
}
