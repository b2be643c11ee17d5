/*
 * Draws a card with up to three rows, for power mode, edge cleaning and charging, that opens a
 * screen when pressed. The option values come from `CleaningOptions`, and the three flags decide
 * which of them get a row. Labels and values stay text keys until `Row` translates them.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { translate } from '@/app/core/translate';
import { ChargeAndGo, CornerRobot } from '@/generated/icons/robot';
import type { CleaningOptions } from '../model/cleaningOptions';
import { powerModeOf } from '../model/powerModes';

interface RobotModeSummaryProps extends CleaningOptions {
  /** Whether each option is shown. */
  powerFixed: boolean;
  edgeFixed: boolean;
  fullAndGoFixed: boolean;
  onPress: () => void;
}

/**
 * `label` and `value` must be text keys, not finished texts, because both are translated here.
 */
const Row = ({ icon, label, value }: { icon: AnyIcon; label: string; value: string }) => (
  <Box flexDirection="row" alignItems="center" gap={12}>
    <IconMonochrome name={icon} size="sm" />
    <Box flex={1}>
      <Typography variant="body_md_regular">{translate(label)}</Typography>
    </Box>
    <Typography variant="body_md_bold">{translate(value)}</Typography>
  </Box>
);

const stateOf = (isOn: boolean) => (isOn ? 'RVC.STATUS.ON' : 'RVC.STATUS.OFF');

/** The cleaning options of the current or next cleaning. */
export function RobotModeSummary(props: RobotModeSummaryProps) {
  const { powerMode, edgeStatus, fullAndGo, powerFixed, edgeFixed, fullAndGoFixed, onPress } = props;
  const power = powerModeOf(powerMode);
  // Without a known power mode the whole card is left out, also when the edge or charging row
  // would have something to show.
  if (!power) return null;
  return (
    <CardFrame padding={16} gap={12} borderRadiusKey="kuv_sem_border_radius_lg" onPress={onPress}>
      {powerFixed && <Row icon={power.icon} label="RVC.MODE.POWER_MODE" value={power.text} />}
      {edgeFixed && <Row icon={CornerRobot} label="RVC.MODE.EDGE_STATUS" value={stateOf(edgeStatus)} />}
      {fullAndGoFixed && <Row icon={ChargeAndGo} label="RVC.MODE.FULL_AND_GO" value={stateOf(fullAndGo)} />}
    </CardFrame>
  );
}
