/*
 * Shows a drawer in which the user sets a phase's power and either its duration or a probe
 * temperature. The starting values come from the given step, limited to what the hob allows, and
 * each control hands a complete new setting to the drawer. The probe temperature doubles as the
 * switch: above 0 the wheel replaces the duration picker. The duration survives toggling the
 * probe, as it's only set to 0 when a setting with the probe is confirmed.
 */
import { OptionDrawer } from '@/_shared/blocks/option-drawer/OptionDrawer';
import { Box } from '@/_shared/design-system/components/Box';
import { Item } from '@/_shared/design-system/components/items/Item';
import { Slider } from '@/_shared/design-system/components/sliders/Slider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { HobProbe } from '@/generated/icons/hob';
import { USUAL_CORE } from '../../ovens/model/vocabulary';
import { DurationPicker } from '../../ovens/options/DurationPicker';
import { powerText } from '../hobTexts';
import { ProbeWheel } from './ProbeWheel';

/**
 * The limit where no other applies: 3 hours, or 180 minutes.
 */
const USUAL_HOURS = 3;

export interface PowerAndTime {
  power: number;
  /** In minutes; 0 for a step that ends by the probe. */
  duration: number;
  /** 0 means without the probe. */
  probeTemperature: number;
}

interface HobPowerTimeSelectorProps {
  visible: boolean;
  /** A text key. */
  titleHeader: string;
  /**
   * Called on every render, even while the drawer is hidden, so it should be cheap.
   */
  infoDrawer?: () => readonly { title?: string; description: string }[] | undefined;
  /**
   * The phase to start from. Missing or zero values get defaults.
   */
  stepObj: Partial<PowerAndTime> | undefined;
  maxPower: number;
  /** Offers the probe. Never available for the manual program. */
  hasProbe?: boolean;
  isManualProgram?: boolean;
  /** In hours. */
  maxDurationManualProgram?: number;
  onConfirm: (setting: PowerAndTime) => void;
  closeModal: () => void;
}

/** Sets the power of a phase, and what ends it: a duration, or the probe's temperature. */
export function HobPowerTimeSelector(props: HobPowerTimeSelectorProps) {
  const { stepObj, maxPower, hasProbe, isManualProgram } = props;
  // The given limit only counts for the manual program. Rounding removes the fractions that arise
  // when minutes were divided by 60 before.
  const maxMinutes = Math.round(((isManualProgram && props.maxDurationManualProgram) || USUAL_HOURS) * 60);
  // The manual program rules out the probe even if hasProbe is set.
  const offersProbe = !!hasProbe && !isManualProgram;
  // Uses || so that 0 gets a default as well: a step that ended by the probe has the duration 0
  // and offers 10 minutes once the probe is switched off. With a maxPower of 9 and no step, the
  // power starts at 5. A duration of 240 is cut to 180 under the usual limit.
  const first: PowerAndTime = {
    power: Math.min(maxPower, stepObj?.power || Math.ceil(maxPower / 2)),
    duration: Math.min(maxMinutes, stepObj?.duration || 10),
    probeTemperature: (offersProbe && stepObj?.probeTemperature) || 0,
  };

  return (
    <OptionDrawer
      isVisible={props.visible}
      title={translate(props.titleHeader)}
      description={translate('IH.POWER_TIME.DESCRIPTION')}
      information={props.infoDrawer?.()}
      value={first}
      onClose={props.closeModal}
      onConfirm={(setting) => props.onConfirm(setting.probeTemperature ? { ...setting, duration: 0 } : setting)}
    >
      {(tried, onChange) => {
        // Falls back to the starting values while the drawer has no tried setting.
        const setting = tried ?? first;
        const { power, duration, probeTemperature } = setting;
        // Merges into the whole setting, so that moving the slider keeps the duration and the
        // probe temperature.
        const change = (changes: Partial<PowerAndTime>) => onChange({ ...setting, ...changes });
        return (
          <Box gap={8}>
            <Typography variant="body_md_bold">{powerText(power)}</Typography>
            <Slider.Horizontal
              min={1}
              max={maxPower}
              step={1}
              variant="discrete"
              type="plain"
              initialValues={[power]}
              onChange={(level) => change({ power: level })}
              accessibilityLabel={translate('IH.POWER_TIME.POWER')}
            />
            <Item.Semantic
              isVisible={offersProbe}
              title={translate('IH.COMMON.WITH_PROBE')}
              leadingIcon={{ iconMonochromeName: HobProbe }}
              interactionType="toggle"
              isSelected={probeTemperature > 0}
              onPress={() => change({ probeTemperature: probeTemperature ? 0 : USUAL_CORE })}
            />
            {probeTemperature ? (
              <ProbeWheel value={probeTemperature} onChange={(degrees) => change({ probeTemperature: degrees })} />
            ) : (
              <DurationPicker
                value={duration}
                range={{ min: 1, max: maxMinutes, step: 1 }}
                onChange={(minutes) => change({ duration: minutes })}
              />
            )}
            <Typography variant="body_sm_regular" textAlign="center">
              {translate(probeTemperature ? 'IH.POWER_TIME.ENDS_BY_PROBE' : 'IH.POWER_TIME.ENDS_BY_TIME')}
            </Typography>
          </Box>
        );
      }}
    </OptionDrawer>
  );
}
