/*
 * Draws the settings of one step as a card: a title, a row for each setting that is set, the
 * matching jugs and a hint for hobs. It keeps no state and works from its props alone, so the
 * caller decides whether the probe row, an own duration or the hob's hint appears. Names that come
 * from the data are turned into text keys, and those of the title and the jugs are checked before
 * they're translated.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { hoursAndMinutes } from '@/app/core/durations';
import { checkTranslationAccuracy, translate } from '@/app/core/translate';
import { numberText, temperatureText, withUnit } from '@/app/core/units';
import { GlyphMap } from '@/generated/icons/glyphs';
import { convertSecondsToMinutesAndSeconds } from '../../../ovens/model/cookDurations';
import { modifyStringToTranslate } from '../../model/recipePrograms';
import type { StepProgram } from '../model/stepPrograms';

interface RecipeStepProgramCardProps {
  programData: StepProgram;
  /**
   * Decides the title's extra microwave key and whether power is shown in watts.
   */
  applianceType?: string;
  /** The recipe uses a probe, the model supports one, and it's switched on. */
  withProbe?: boolean;
  /** The hob will set these values, but hasn't been started yet. */
  emptyStateForHob?: boolean;
  /** This person's own duration for the recipe, in minutes. */
  recipeCustomDuration?: number;
  /**
   * Tried as the title before the program's own name.
   */
  blenderProgramName?: string;
  jugCompatibility?: readonly string[];
}

const text = (name: string) => translate(`RECIPE_PAGE.PROGRAM.${name}`);

function titleOf({ programData: { name }, applianceType, blenderProgramName }: RecipeStepProgramCardProps) {
  const ofMicrowave = applianceType === 'MW' ? modifyStringToTranslate(name) : undefined;
  // The order is the preference: the first key that is set and passes the check becomes the title.
  // If none does, the generic program title is shown, not a raw key.
  const keys = [blenderProgramName, ofMicrowave, name];
  return translate(keys.find((key) => key && checkTranslationAccuracy(key)) ?? 'OV.COMMON.GENERIC_PROGRAM');
}

/** Whole minutes as "1h 5m", others with their seconds. */
const timeText = (time = 0, isInSeconds = false) =>
  !isInSeconds && Number.isInteger(time)
    ? hoursAndMinutes(time)
    : convertSecondsToMinutesAndSeconds(isInSeconds ? time : time * 60);

/** An icon, a label and a value for each setting. */
function settingsOf({ programData, applianceType, withProbe, recipeCustomDuration }: RecipeStepProgramCardProps) {
  const { cookingTime, isInSeconds, temperature, probeTemperature, power, texture } = programData;
  // A custom duration of 0 means that there is none, which is why this is || and not ??. The label
  // below switches on the same condition, so the value and its label agree.
  const time = recipeCustomDuration || cookingTime;
  const timeLabel = recipeCustomDuration ? text('OWN_TIME') : translate('OV.RECIPE_DETAIL.TIME');
  // The probe row can be on without a core temperature, as for a hob. It then shows dashes.
  const core = translate('GLOBALS.TEMP_SCALE.CELSIUS', { celsius: probeTemperature || '- -' });
  // The first entry of a row decides whether it appears, so 0 hides a row just as undefined does.
  // For the time, 65 whole minutes go to hoursAndMinutes, while 1.5 minutes become 1.5 * 60 = 90
  // seconds. With isInSeconds, 90 is passed on as it is.
  const rows = [
    [temperature, 'icon.cross.temperature', translate('GLOBALS.GENERAL.TEMPERATURE'), temperatureText(temperature)],
    [time, GlyphMap.clock, timeLabel, timeText(time, isInSeconds)],
    [power, 'icon.cross.rapid', text('POWER'), applianceType === 'MW' ? withUnit(power, 'W') : numberText(power)],
    [withProbe, GlyphMap['hobs-general-probe'], translate('IH.COMMON.PROBE'), core],
    [texture, 'icon.cook.blender', text('TEXTURE'), translate(texture ?? '')],
  ] as const;
  // The labels also serve as React keys in the card, so two rows must not share one.
  return rows.flatMap(([isSet, icon, label, value]) => (isSet ? [{ icon, label, value }] : []));
}

/** The appliance's settings for one step. */
export function RecipeStepProgramCard(props: RecipeStepProgramCardProps) {
  // The filter works on the keys, and they're translated later when they're joined. A jug whose
  // key fails the check is left out, and with none left the whole line disappears.
  const jugs = props.jugCompatibility?.map((jug) => `RECIPE_PAGE.JUG.${jug}`).filter(checkTranslationAccuracy) ?? [];
  return (
    <CardFrame padding={16} gap={12} borderRadiusKey="kuv_sem_border_radius_lg" testID="step-program">
      <Typography variant="body_sm_bold" color={colors.veniceBlu} style={{ textTransform: 'uppercase' }}>
        {titleOf(props)}
      </Typography>
      <Box height={1} backgroundColor={colors.lightGrey} />
      <Box flexDirection="row" flexWrap="wrap" gap={12}>
        {settingsOf(props).map(({ icon, label, value }) => (
          <Box key={label} minWidth="40%" flexDirection="row" alignItems="center" gap={8}>
            <IconMonochrome name={icon} />
            <Box>
              <Typography variant="body_sm_regular">{label}</Typography>
              <Typography variant="body_md_bold">{value}</Typography>
            </Box>
          </Box>
        ))}
      </Box>
      {jugs.length > 0 && (
        <Typography variant="body_sm_regular">
          {translate('RECIPE_PAGE.PROGRAM.JUGS', { jugs: jugs.map((key) => translate(key)).join(', ') })}
        </Typography>
      )}
      {props.emptyStateForHob && <Typography variant="body_sm_regular">{text('HOB_WILL_SET')}</Typography>}
    </CardFrame>
  );
}
