/*
 * Lets the user drive the robot with four keys around a drawing of it, and send it back to its
 * dock. `useDrive` holds the current direction: holding a key calls `drive`, releasing it calls
 * `stop`. The direction in turn decides which key looks held, whether the drawing is at work and
 * what the motion text says. Unless the robot is reachable, the keys and the dock button are
 * disabled, with the reason given.
 */
import { StyleSheet, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { useAppDispatch } from '@/app/core/hooks';
import { Spoken } from '@/app/core/Spoken';
import { translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { ApplianceDrawing } from '@/media/appliances/ApplianceDrawing';
import { ReachNotes } from '../../../components/ReachNotes';
import { useReach } from '../../../components/useReach';
import { sendMenuCommand } from '../../../menus/power';
import { DirectionKey } from './DirectionKey';
import { RobotDirection } from './model/RobotDirection';
import { useDrive } from './useDrive';

/**
 * The name does several jobs: it picks the direction, the style, the spoken label and the test ID.
 * A new entry therefore needs a `RobotDirection`, a style and a text of the same name. STOP is
 * left out, as releasing a key does that.
 */
const keys: readonly { name: Exclude<keyof typeof RobotDirection, 'STOP'>; icon: AnyIcon }[] = [
  { name: 'AHEAD', icon: 'icon.common.arrow-up' },
  { name: 'LEFT', icon: 'icon.common.arrow-back' },
  { name: 'RIGHT', icon: 'icon.common.arrow-forward' },
  { name: 'BACK', icon: 'icon.common.arrow-down' },
];

/** The manual control of the active robot. */
export function RobotManualDriveScreen() {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const reach = useReach();
  /** Not without a live connection either, as a stop command could get lost. */
  const disabledReason = reach === 'REACHABLE' ? undefined : translate(`APPLIANCE_DASHBOARD.${reach}_TITLE`);
  const { direction, drive, stop } = useDrive(macAddress);
  // The text follows the direction that `useDrive` holds and tells only whether the robot moves,
  // not which way.
  const motion = translate(direction === RobotDirection.STOP ? 'RVC.DRIVE.STANDS' : 'RVC.DRIVE.MOVES');

  return (
    <PageFrame
      title={translate('ROBOT_CMD&CTRL.DASHBOARD_MENU.MANUAL_CLEAN')}
      subtitle={translate('RVC.DRIVE.DESCRIPTION')}
      buttons={{
        buttonPrimary: {
          label: translate('ROBOT_CMD&CTRL.PHASE_BACK_DOCK.TITLE'),
          variant: 'secondary',
          isDisabled: !!disabledReason,
          disabledReason,
          // Sent as a menu command to the active robot, apart from the driving that `useDrive`
          // handles.
          onPress: () => dispatch(sendMenuCommand(macAddress, { returnToBase: '1' })),
          testID: 'robot-backToDock',
        },
      }}
    >
      <ReachNotes macAddress={macAddress} reach={reach} />
      {/* At the bottom, within reach of the thumbs. */}
      <Box flexGrow={1} alignItems="center" justifyContent="center" gap={24}>
        <View style={styles.pad}>
          {keys.map(({ name, icon }) => (
            <DirectionKey
              key={name}
              icon={icon}
              accessibilityLabel={translate(`RVC.DRIVE.${name}`)}
              isHeld={direction === RobotDirection[name]}
              isDisabled={!!disabledReason}
              disabledReason={disabledReason}
              onHold={() => drive(RobotDirection[name])}
              onRelease={stop}
              style={styles[name]}
              testID={`drive-${name}`}
            />
          ))}
          <ApplianceDrawing type="RVC" state={direction === RobotDirection.STOP ? 'idle' : 'working'} size={104} />
        </View>
        <Spoken text={motion} role="status">
          <Typography variant="body_md_bold" textAlign="center">
            {motion}
          </Typography>
        </Spoken>
      </Box>
    </PageFrame>
  );
}

/**
 * Leaves room for two keys and the drawing in a row: a key covers 12 to 96, the 104 wide drawing
 * 104 to 208, and the opposite key 216 to 300.
 */
const PAD = 312;
/**
 * Where a key of 84 must begin to be centred on the pad: (312 - 84) / 2 = 114.
 */
const middle = (PAD - 84) / 2;

/**
 * The keys are placed absolutely, which takes them out of the layout, so the pad centres the
 * drawing alone. Each lies 12 from its own edge and in the middle of the other axis.
 */
const styles = StyleSheet.create({
  pad: {
    alignItems: 'center',
    justifyContent: 'center',
    width: PAD,
    height: PAD,
    borderRadius: PAD / 2,
    backgroundColor: 'rgba(10, 100, 139, 0.12)',
  },
  AHEAD: { position: 'absolute', top: 12, left: middle },
  BACK: { position: 'absolute', bottom: 12, left: middle },
  LEFT: { position: 'absolute', left: 12, top: middle },
  RIGHT: { position: 'absolute', right: 12, top: middle },
});
