/*
 * Draws a reading as bold text with an optional smaller unit and an optional icon. The state is
 * looked up in a fixed table that gives the text colour and, for three of the four named states,
 * an icon. A state the table lacks falls back to a look without an icon.
 */
import type { IconMonochromeName } from '@/media/icons/model/monochromeIcons';
import type { SemanticColorKey } from '../../model/tokens/createSemanticTokens';
import { Box } from '../Box';
import { IconMonochrome } from '../icon/IconMonochrome';
import { Typography } from '../Typography';

export interface TemperatureProps {
  /** "default", "error", "cool" or "warm". */
  state: string;
  /** The value, or "--" where there is none. */
  label: string;
  unit?: string;
}

interface Look {
  colorKey: SemanticColorKey;
  /**
   * The icon has a colour of its own, which can differ from the text's: for "error" the cross has
   * the warning colour and the text the disabled one.
   */
  icon?: readonly [IconMonochromeName, SemanticColorKey];
}

const looks: Readonly<Record<string, Look>> = {
  default: { colorKey: 'kuv_sem_color_onSurface_primary' },
  error: {
    colorKey: 'kuv_sem_color_state_onDisabledContainer',
    icon: ['icon.cross.danger', 'kuv_sem_color_state_warning'],
  },
  cool: {
    colorKey: 'kuv_sem_color_temperature_cool',
    icon: ['icon.common.arrow-down', 'kuv_sem_color_temperature_cool'],
  },
  warm: {
    colorKey: 'kuv_sem_color_temperature_warm',
    icon: ['icon.common.arrow-up', 'kuv_sem_color_temperature_warm'],
  },
};
const otherLook: Look = { colorKey: 'kuv_sem_color_temperature_warm' };

/** A temperature, and whether it's being lowered or raised. */
export function Temperature({ state, label, unit }: TemperatureProps) {
  // With the state "heating", say, the lookup gives undefined, so the text is drawn in the warm
  // colour without an arrow.
  const { colorKey, icon } = looks[state] ?? otherLook;
  return (
    <Box flexDirection="row" alignItems="center">
      <Box flexDirection="row" alignItems="baseline">
        <Typography variant="body_xl_bold" colorKey={colorKey}>
          {label}
        </Typography>
        {!!unit && (
          <Typography variant="body_sm_regular" colorKey={colorKey}>
            {` ${unit}`}
          </Typography>
        )}
      </Box>
      {icon && <IconMonochrome name={icon[0]} colorKey={icon[1]} />}
    </Box>
  );
}
