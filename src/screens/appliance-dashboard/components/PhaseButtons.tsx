/*
 * Turns the buttons that a phase describes into buttons that send commands. Each button type is
 * mapped to a command, and those without one, or with one that the appliance type doesn't take,
 * are dropped. A press sends the command for the unit in sight, and useMustWait then decides
 * whether a button is blocked.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/_shared/design-system/components/button/Button';
import { Shield } from '@/_shared/design-system/components/taps/Shield';
import { useIsLargeText } from '@/_shared/design-system/components/useIsLargeText';
import { translate } from '@/app/core/translate';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useMustWait } from '@/appliances/hooks/useMustWait';
import { useSendCommand } from '@/appliances/hooks/useSendCommand';
import type { CommandName } from '@/appliances/model/CommandPayload';
import { unitInSight } from '@/appliances/model/laundryUnits';
import { isUrgent } from '@/appliances/model/optimisticStatus';
import type { ButtonType, PhaseButton, PhaseDescription } from '@/appliances/model/phases/PhaseDescription';
import { takes } from '../model/takes';

/** The command that a button sends. Button types without one are only used by specific dashboards. */
const commandOf = (type: ButtonType, isPaused: boolean): CommandName | undefined => {
  // One button type serves both ways: PAUSE_CYCLE sends pauseProgram during a run and
  // resumeProgram once the progress bar is in its paused variant.
  if (type === 'PAUSE_CYCLE') return isPaused ? 'resumeProgram' : 'pauseProgram';
  if (type === 'STOP_CYCLE' || type === 'STOP_COOK' || type === 'SCHEDULE_CANCEL') return 'stopProgram';
  return undefined;
};

interface Props {
  applianceType: string;
  phase: PhaseDescription;
  isDisabled: boolean;
}

/** The buttons that the appliance's phase offers, such as pause and stop. */
export function PhaseButtons({ applianceType, phase, isDisabled }: Props) {
  const send = useSendCommand();
  // Sent along with every command, so that an appliance with two units stops or pauses the one
  // being looked at.
  const unit = useFromAppliance(unitInSight);
  const mustWait = useMustWait();
  const isPaused = phase.variantProgressBar === 'paused';
  const isLargeText = useIsLargeText();

  // The look depends on the place after this filter. If the primary button is dropped, the
  // secondary one moves to index 0 and gets the primary style.
  const buttons = [phase.primaryButton, phase.secondaryButton].flatMap((button: PhaseButton | undefined) => {
    const command = button && commandOf(button.buttonType, isPaused);
    return command && takes(applianceType, command) ? [{ label: button.label, command }] : [];
  });
  // Returns nothing rather than an empty View, which would still count as a child in a parent that
  // sets gaps.
  if (buttons.length === 0) return null;

  return (
    <View style={[styles.buttons, !isLargeText && styles.row]}>
      {buttons.map(({ label, command }, index) => (
        <View key={label} style={!isLargeText && styles.half}>
          <Button.Action
            isFullWidth
            label={translate(label)}
            variant={index === 0 ? 'primaryBrand' : 'secondary'}
            isDisabled={isDisabled || mustWait(command)}
            isLoading={isUrgent(command) && mustWait(command)}
            onPress={() => send(command, { unit })}
            testID={command}
          />
          {command !== 'stopProgram' && <Shield />}
        </View>
      ))}
    </View>
  );
}

/**
 * Side by side, the buttons share the width equally. With large text neither row nor half applies,
 * so they stack at full width.
 */
const styles = StyleSheet.create({
  buttons: { gap: 12, alignSelf: 'stretch' },
  row: { flexDirection: 'row' },
  half: { flex: 1 },
});
