/*
 * Draws one probe as a card with a numbered name and a row of labelled values. The values are
 * first collected as label and value pairs, and pairs without a value are dropped while rendering.
 * The screens that use the card pass the probe's place in their list as its number, so the number
 * can change when the list does; `idProbe` is the identity.
 */
import { StyleSheet, View } from 'react-native';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { temperatureText, withUnit } from '@/app/core/units';
import { IconAccessorieProbe } from '@/generated/icons/kit';
import type { ProbeInfo } from '../../model/getProbeInfoList';

/** The data that a hob or an oven reports for one of its probes. */
export function HobProbeCard({ probe, number }: { probe: ProbeInfo; number: number }) {
  const { status, battery, temperature, targetTemperature } = probe;
  // A probe in use with a battery of 80 gets all four columns if both temperatures have a text;
  // one that isn't EMPLOYED gets only status and battery. The battery is compared with undefined
  // because 0 is a valid charge. A plain `battery &&` would also pass the number 0 on to the JSX
  // below, and React Native fails on a number outside a Text.
  const columns = [
    ['PROBE.OVEN.STATUS', translate(status === 'EMPLOYED' ? 'PROBE.OVEN.IN_USE' : 'PROBE.STATUS.READY')],
    ['PROBE.BATTERY', battery !== undefined && withUnit(battery, '%')],
    ['PROBE.NOW', status === 'EMPLOYED' && temperatureText(temperature)],
    ['PROBE.GOAL', status === 'EMPLOYED' && temperatureText(targetTemperature)],
  ] as const;
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <IconMonochrome name={IconAccessorieProbe} color={colors.solidWhite} />
        <Typography variant="title_xs" color={colors.solidWhite}>
          {translate('PROBE.OVEN.NAME', { number })}
        </Typography>
      </View>
      <View style={styles.columns}>
        {columns.map(
          ([label, value]) =>
            value && (
              <View key={label} style={styles.column}>
                <Typography variant="body_sm_regular" color={colors.solidWhite}>
                  {translate(label)}
                </Typography>
                <Typography variant="body_md_bold" color={colors.solidWhite}>
                  {value}
                </Typography>
              </View>
            ),
        )}
      </View>
    </View>
  );
}

/**
 * The columns share the width equally, however many remain: two take a half each, four a quarter.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 16, backgroundColor: colors.veniceBlu },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  columns: {
    flexDirection: 'row',
    paddingTop: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.solidWhite,
  },
  column: { flex: 1 },
});
