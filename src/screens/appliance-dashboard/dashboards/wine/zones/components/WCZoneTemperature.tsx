/*
 * Shows one zone of the active cellar, read through useZone by its section. Temperatures stay in
 * °C until they are formatted for the unit passed in. The zone's state controls the feedback:
 * while waiting, a spinner stands beside the target, and after a failure an error text takes the
 * place of the measured temperature.
 */
import { StyleSheet, View } from 'react-native';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Spinner } from '@/_shared/design-system/components/Spinner';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import type { TemperatureUnit } from '@/app/core/units';
import { getFormattedTemperature } from '../model/temperatures';
import { programTitle } from '../model/winePrograms';
import { lookOfZone, type WCSection } from '../model/zones';
import { useZone } from '../useZone';

interface WCZoneTemperatureProps {
  section: WCSection;
  unit: TemperatureUnit;
  isMonoZone: boolean;
}

/** A zone of the active cellar: its target temperature, its type of wine, and the measured temperature. */
export function WCZoneTemperature({ section, unit, isMonoZone }: WCZoneTemperatureProps) {
  const { colors } = useDesignSystem().semanticTkn;
  // The program may be empty when it is unknown, and its line is then left out. The other values
  // are formatted even if they are missing.
  const { target, current, program, state } = useZone(section);
  const { icon } = lookOfZone(section, isMonoZone);
  // A single zone gets a general label. Otherwise the section is part of the text key, as in
  // GLOBALS.GENERAL.UPPER_ZONE, so renaming a section also needs a new text.
  const label = translate(isMonoZone ? 'WC.DASHBOARD.TEMPERATURE' : `GLOBALS.GENERAL.${section}`);
  // The !! before program matters: an empty string would otherwise be a direct child of the View,
  // and React Native only accepts text inside a Text.
  return (
    <View style={styles.zone} testID={`zone-${section}`}>
      <View style={styles.row}>
        <IconMonochrome name={icon} size="sm" />
        <Typography variant="body_sm_bold" style={styles.name}>
          {label}
        </Typography>
      </View>
      <View style={styles.row} aria-busy={state === 'waiting'}>
        <Typography variant="title_lg">{getFormattedTemperature(target, unit)}</Typography>
        {state === 'waiting' && <Spinner size={16} color={colors.kuv_sem_color_accent_primary} />}
      </View>
      {!!program && <Typography variant="body_sm_bold">{translate(programTitle(program))}</Typography>}
      <Typography
        variant="body_sm_regular"
        color={state === 'failed' ? colors.kuv_sem_color_state_error : colors.kuv_sem_color_onSurface_secondary}
      >
        {state === 'failed'
          ? translate('DS.SETTING.FAILED')
          : translate('GLOBALS.GENERAL.CURRENT_TEMPERATURE', { value: getFormattedTemperature(current, unit) })}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  zone: { flex: 1, gap: 2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
});
