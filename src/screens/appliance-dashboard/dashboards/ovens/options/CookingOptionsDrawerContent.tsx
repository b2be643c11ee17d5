/*
 * Shows the picker that fits one cooking setting. The exported component looks it up in `pickers`
 * and hands all props on; the picker gets its choices from `offerFor` and reports each new number
 * through `onChange`. The value is controlled by the parent, so a choice shows only once it comes
 * back as `value`.
 */
import type { ComponentType } from 'react';
import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { NumberWheel } from '@/_shared/blocks/option-drawer/NumberWheel';
import { SegmentedControl } from '@/_shared/blocks/segmented-control/SegmentedControl';
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { DurationPicker } from './DurationPicker';
import { cookingSettings, offerFor, openingValue, type Bounds, type Setting } from './model/cookingSettings';
import { WeightPicker } from './WeightPicker';

interface PickerProps {
  setting: Setting;
  bounds: Bounds;
  value: number;
  onChange: (value: number) => void;
}

const titleOf = (setting: Setting) => translate(cookingSettings[setting].title);

/**
 * `setting` and `bounds` are taken out here, so that only `value` and `onChange` are spread onto
 * the wheel.
 */
const Degrees = ({ setting, bounds, ...wheel }: PickerProps) => (
  <NumberWheel
    {...wheel}
    data={offerFor(setting, bounds).map((value) => ({ value, label: String(value) }))}
    unit="°C"
    accessibilityLabel={titleOf(setting)}
  />
);

const Cards = ({ setting, bounds, ...choice }: PickerProps) => (
  <OneChoice
    {...choice}
    layout="tiles"
    choices={offerFor(setting, bounds).map((value) => ({ value, label: cookingSettings[setting].text(value, bounds) }))}
    accessibilityLabel={titleOf(setting)}
  />
);

/**
 * The number isn't converted, only read differently: 90 is 1 min 30 s for a microwave program and
 * 1 h 30 min otherwise.
 */
const Duration = ({ setting, bounds, ...picker }: PickerProps) => (
  <DurationPicker {...picker} range={offerFor(setting, bounds)} unit={bounds.isMWProgram ? 'seconds' : 'minutes'} />
);

const Weight = ({ setting, bounds, ...picker }: PickerProps) => (
  <WeightPicker {...picker} range={offerFor(setting, bounds)} />
);

/**
 * One number is both the switch and the core temperature: 0 means cooking by time. Switching to
 * time reports 0, so a temperature of 70 is lost and switching back starts from `usual`.
 */
function Probe({ bounds, value, onChange }: PickerProps) {
  const isOn = value > 0;
  const usual = openingValue('TEMPERATURE_TARGET_PROBE', {}, bounds) ?? 0;
  return (
    <Box gap={16}>
      <SegmentedControl
        accessibilityLabel={titleOf('PROBE')}
        segments={[
          { value: true, label: translate('COOKING_OPTIONS.WITH_PROBE') },
          { value: false, label: translate('COOKING_OPTIONS.BY_TIME') },
        ]}
        value={isOn}
        onChange={(withProbe) => onChange(withProbe ? value || usual : 0)}
      />
      <Typography variant="body_md_regular" textAlign="center">
        {translate(isOn ? 'COOKING_OPTIONS.WITH_PROBE_HELP' : 'COOKING_OPTIONS.BY_TIME_HELP')}
      </Typography>
      {isOn && <Degrees setting="TEMPERATURE_TARGET_PROBE" bounds={bounds} value={value} onChange={onChange} />}
    </Box>
  );
}

/**
 * The Record type demands an entry for every Setting, so a new one without a picker doesn't
 * compile.
 */
const pickers: Record<Setting, ComponentType<PickerProps>> = {
  TEMPERATURE: Degrees,
  PROGRAM_TEMPERATURE: Degrees,
  TEMPERATURE_TARGET_PROBE: Degrees,
  TEMP_GRILL_LEVEL: Cards,
  POWER: Cards,
  PREHEAT: Cards,
  WEIGHT: Weight,
  DURATION: Duration,
  PROBE: Probe,
};

/** The picker of one setting. */
export function CookingOptionsDrawerContent(props: PickerProps) {
  // The capital letter is needed: JSX would take a lowercase name for a built-in element.
  const Picker = pickers[props.setting];
  return <Picker {...props} />;
}
