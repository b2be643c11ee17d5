/*
 * Edits one zone's draft: a drawer chooses the program, and a stepper changes the degrees. The
 * draft itself belongs to the parent, so a change goes out through onChange as a complete
 * ZoneDraft and returns as a prop. The program decides the steps; without them the stepper is
 * disabled and the text below it is the one for a fixed temperature.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChoiceDrawer } from '@/_shared/blocks/option-drawer/ChoiceDrawer';
import { Button } from '@/_shared/design-system/components/button/Button';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { QuantitySelector } from '@/_shared/kuv-ui/components/inputs/QuantitySelector';
import { translate } from '@/app/core/translate';
import { withUnit, type TemperatureUnit } from '@/app/core/units';
import { getWCProgramsInfo } from '../model/programsInfo';
import { getFormattedTemperature, rangeText } from '../model/temperatures';
import { programTitle, type WCProgram } from '../model/winePrograms';
import { draftOf, stepsOf, type ZoneDraft } from '../model/zoneDraft';
import { lookOfZone, type WCSection } from '../model/zones';

interface SetProgramZoneParametersProps {
  section: WCSection;
  isMonoZone: boolean;
  /**
   * These are the drawer's choices and also where the stepper's range comes from. The list can be
   * empty.
   */
  programs: readonly WCProgram[];
  unit: TemperatureUnit;
  /** The zone's measured temperature. */
  current: string | undefined;
  /**
   * Its degrees are in the display unit, unlike current, which is in °C and is converted when
   * shown.
   */
  draft: ZoneDraft;
  onChange: (draft: ZoneDraft) => void;
}

/** A zone's program and its temperature. */
export function SetProgramZoneParameters(props: SetProgramZoneParametersProps) {
  const { section, isMonoZone, programs, unit, current, draft, onChange } = props;
  const [isChoosing, setIsChoosing] = useState(false);
  const { icon, title } = lookOfZone(section, isMonoZone);
  // The draft only holds the program's title, so the program is looked up on each render. An empty
  // or unlisted title passes undefined to stepsOf.
  const steps = stepsOf(
    programs.find((program) => program.title === draft.program),
    unit,
  );
  const { degrees } = draft;
  // Keeps the result within the program's range. With a range of 5 to 20 and a step of 1, going up
  // from 20 gives 21, which is cut to 20. Degrees that start outside come back at once: down from
  // 23 gives 22, then 20.
  const stepBy = (direction: 1 | -1) => {
    // Compares with undefined rather than testing for truth, since 0 is a valid number of degrees.
    if (steps && degrees !== undefined)
      onChange({ ...draft, degrees: Math.min(steps.max, Math.max(steps.min, degrees + direction * steps.step)) });
  };
  const drawerTitle = isMonoZone
    ? translate('WC.SET_PROGRAM.DRAWER_TITLE_MONOZONE')
    : translate('WC.SET_PROGRAM.DRAWER_TITLE', { zone: translate(title) });

  // Minus is disabled at or below the minimum and plus at or above the maximum, so degrees outside
  // the range can only move towards it. An empty program name has an empty title, and || then puts
  // the text for choosing on the button.
  return (
    <View style={styles.block} testID={`set-${section}`}>
      <View style={styles.header}>
        <View style={styles.title}>
          <IconMonochrome name={icon} />
          <SectionTitle variant="title_xs">{translate(title)}</SectionTitle>
        </View>
        <Button.Action
          size="sm"
          variant="secondary"
          label={translate(programTitle(draft.program) || 'WC.SET_PROGRAM.CHOOSE').toLocaleUpperCase()}
          onPress={() => setIsChoosing(true)}
          testID={`program-of-${section}`}
        />
      </View>
      <QuantitySelector
        quantity={withUnit(degrees, unit)}
        accessibilityLabel={translate('WC.SET_PROGRAM.TARGET')}
        isMinusDisabled={!steps || degrees === undefined || degrees <= steps.min}
        isPlusDisabled={!steps || degrees === undefined || degrees >= steps.max}
        onPressMinus={() => stepBy(-1)}
        onPressPlus={() => stepBy(1)}
        style={styles.stepper}
        quantityStyle={styles.degrees}
      />
      <Typography variant="body_sm_regular" textAlign="center" color={colors.doveGrey}>
        {translate(steps ? 'GLOBALS.GENERAL.CURRENT_TEMPERATURE' : 'WC.SET_PROGRAM.FIXED', {
          value: getFormattedTemperature(current, unit),
        })}
      </Typography>
      <ChoiceDrawer
        isVisible={isChoosing}
        title={drawerTitle}
        information={getWCProgramsInfo(unit)}
        choices={programs.map((program) => ({
          value: program.title,
          label: translate(programTitle(program.title)),
          description: rangeText(program.minTemperature, program.maxTemperature, unit),
        }))}
        value={draft.program}
        onConfirm={(chosen) => {
          // The drawer returns just a title, but draftOf needs the whole program.
          const program = programs.find((one) => one.title === chosen);
          // Confirming the program already in the draft does nothing, which keeps degrees the user
          // has adjusted. Another program replaces the whole draft, and the old degrees aren't
          // carried over.
          if (program && chosen !== draft.program) onChange(draftOf(program, unit));
        }}
        onClose={() => setIsChoosing(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12, padding: 16, borderRadius: 16, backgroundColor: colors.solidWhite },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8, flexShrink: 1 },
  stepper: { justifyContent: 'center', marginTop: 12 },
  degrees: { minWidth: 110, marginHorizontal: 22, fontSize: 32, lineHeight: 40 },
});
