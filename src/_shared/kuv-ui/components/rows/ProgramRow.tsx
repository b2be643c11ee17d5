/*
 * Shows a schedule as a card with two separate targets: the texts open it and the switch pauses
 * it. They are siblings, so using the switch doesn't also trigger `onRowPress`. The row keeps no
 * state, and both the switch and the text colour follow `isActive` from the parent.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { colors } from '@/_shared/design-system/model/legacyColors';
import type { ApplianceType } from '@/appliances/model/ApplianceType';
import { LabeledSwitch } from '../LabeledSwitch';
import { CardView } from '../tiles/CardView';
import { IconChar } from '../visuals/IconChar';
import { TypedText } from '../visuals/TypedText';

interface ProgramRowProps {
  programName?: string;
  onRowPress?: () => void;
  applianceType?: ApplianceType;
  /** When it starts. */
  hour?: ReactNode;
  frequency?: string;
  /** The day of a single start. */
  startDay?: string;
  /** The date of the first start, for schedules that wait for the sun. */
  fromDate?: string;
  /**
   * Picks the solar icon instead of the clock and lets `fromDate` appear.
   */
  isSmartSolar?: boolean;
  /**
   * When it's missing, the schedule counts as paused: grey texts and the switch off.
   */
  isActive?: boolean;
  onValueChange?: (isActive: boolean) => void;
}

/** A schedule in a list, with a switch to pause it. */
export function ProgramRow(props: ProgramRowProps) {
  const { programName, onRowPress, hour, frequency, startDay, fromDate, isSmartSolar, isActive = false } = props;
  const color = isActive ? colors.mineShaft : colors.doveGrey;
  // A `startDay` replaces the frequency, and `filter` removes missing parts so that no stray comma
  // remains. "Tomorrow" with "12 May" and `isSmartSolar` gives "Tomorrow, 12 May"; "weekly" alone
  // stays "weekly". If nothing is left, the string is empty and its line isn't drawn.
  const days = [startDay ?? frequency, isSmartSolar && fromDate].filter(Boolean).join(', ');
  return (
    <CardView style={styles.row}>
      <CustomPressable onPress={() => onRowPress?.()} style={styles.texts} pressableStyle={styles.pressed}>
        <TypedText type="SUBTITLE" color={color}>
          {programName}
        </TypedText>
        <View style={styles.line}>
          <IconChar iconName={isSmartSolar ? 'common-solar-energy' : 'clock'} style={[styles.icon, { color }]} />
          <TypedText type="DESCRIPTION" color={color} style={styles.when}>
            {hour}
          </TypedText>
        </View>
        {!!days && (
          <TypedText type="SMALL_LABEL" color={color}>
            {days}
          </TypedText>
        )}
      </CustomPressable>
      <View role="group" accessibilityLabel={programName}>
        <LabeledSwitch value={isActive} onValueChange={props.onValueChange} accessibilityLabel={programName} />
      </View>
    </CardView>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingEnd: 16 },
  texts: { flex: 1, gap: 2, padding: 12, paddingStart: 16, borderRadius: 10 },
  pressed: { borderRadius: 10, backgroundColor: colors.lightGrayAlpha2 },
  line: { flexDirection: 'row', alignItems: 'center' },
  icon: { marginStart: -4, fontSize: 24 },
  when: { flexShrink: 1 },
});
