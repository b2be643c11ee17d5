/*
 * Shows the robot's portrait, status and battery, with the buttons that fit its phase and fault.
 * `robotViewOf` decides what is shown, and this component adds what changes meanwhile: sending,
 * waiting and the question before some actions. A press goes through `press`, which either acts at
 * once or keeps the button in `asked` until the user confirms. The action itself is left to
 * `buttonClicked`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/_shared/design-system/components/button/Button';
import { Shield } from '@/_shared/design-system/components/taps/Shield';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { withUnit } from '@/app/core/units';
import { ApplianceHero } from '@/appliances/components/hero/ApplianceHero';
import { useIsSending } from '@/appliances/hooks/useIsSending';
import { useMustWait } from '@/appliances/hooks/useMustWait';
import { useParameter } from '@/appliances/hooks/useParameter';
import type { Phase } from '@/appliances/model/phases/Phase';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { UpdatingFirmwareBtn } from '@/screens/enrollment/firmware/campaigns/UpdatingFirmwareBtn';
import { CommandQuestion } from '../../../components/CommandQuestion';
import { robotViewOf, stop, type RobotButton } from '../model/robotViews';
import { useFindMe } from '../find/useFindMe';

interface RobotStatusPanelProps {
  phase: Phase | undefined;
  /** "00" means no fault. */
  errorCode: string;
  isStale: boolean;
  isStarting: boolean;
  /**
   * Gets the button's own parameters along with its action, for actions that can't be sent without
   * them.
   */
  buttonClicked: (action: RobotButton['action'], parameters?: RobotButton['parameters']) => void;
}

/** The robot's status, with the buttons for it. */
export function RobotStatusPanel({ phase, errorCode, isStale, isStarting, buttonClicked }: RobotStatusPanelProps) {
  const view = robotViewOf(phase, errorCode);
  // Without a battery level the hero gets no figure, rather than a bare percent sign.
  const battery = useParameter('batteryLevel');
  const isSending = useIsSending();
  const mustWait = useMustWait();
  const hidden = useAppSelector(popupsSlice.selectors.allPopups);
  // The button whose question is open, or undefined when there is none. The whole button is kept,
  // as its action and parameters are needed on confirmation.
  const [asked, setAsked] = useState<RobotButton>();
  const findMe = useFindMe();

  // Acts without asking. A confirmed question ends here too and not in `press`, which would ask
  // again.
  const act = ({ action, parameters }: RobotButton) => buttonClicked(action, parameters);
  // A button with a question is asked about unless that question's mark is set in `hidden`. A
  // button without one acts at once.
  const press = (button: RobotButton) => (button.asks && !hidden[button.asks] ? setAsked(button) : act(button));

  return (
    <ApplianceHero
      type="RVC"
      {...view.portrait}
      status={translate(view.title)}
      figure={battery && withUnit(battery, '%')}
      caption={translate('RVC.BATTERY')}
      isStale={isStale}
    >
      <View style={styles.badge}>
        <UpdatingFirmwareBtn />
      </View>
      <View style={styles.buttons}>
        {view.buttons.map((button) => {
          const { label, icon, action, isMain, isRound, isWide, isOff } = button;
          // If the button is off for good in this view, the view's title also serves as the reason
          // for it. One that is off only while sending gives no reason.
          const obstacle = isOff === 'always' && translate(view.title);
          // A stop shows as loading by its own waiting rule, a start while the program is
          // starting, and other buttons never do.
          const shared = {
            iconMonochromeName: icon,
            variant: isMain ? 'primaryBrand' : 'secondary',
            isDisabled: !!obstacle || (isOff === 'whileSending' && isSending),
            disabledReason: obstacle || undefined,
            isLoading: action === 'stopProgram' ? mustWait(action) : isStarting && action === 'startProgram',
            onPress: () => press(button),
            testID: `robot-${action}`,
          } as const;
          // The label as key lets a button live on from one view to the next. The shield inside
          // has the view's title as key instead, so a new title mounts a new shield even over a
          // button that stays.
          return (
            <View key={label} style={!isRound && (isWide ? styles.wide : styles.grows)}>
              {isRound ? (
                <Button.Icon {...shared} accessibilityLabel={translate(label)} />
              ) : (
                <Button.Action {...shared} label={translate(label)} isFullWidth />
              )}
              {/* Another view also moves the buttons that it keeps. A stop never waits, except for a start's second tap. */}
              {(label !== stop.label || phase === 'STARTING_PROGRAM') && <Shield key={view.title} />}
            </View>
          );
        })}
      </View>
      {view.hasFindMe && (
        <Button.Link isOnColor label={translate('ROBOT_CMD&CTRL.PHASE_CLEANING.FIND_ME')} onPress={findMe} />
      )}
      {asked?.asks && (
        <CommandQuestion
          texts={`RVC.QUESTION.${asked.asks}`}
          mark={asked.asks}
          isHarmless={asked.action === 'backToDock'}
          confirmTestID="confirm-robot"
          onConfirm={() => act(asked)}
          onClose={() => setAsked(undefined)}
        />
      )}
    </ApplianceHero>
  );
}

/**
 * The buttons wrap. A wide one fills a row of its own, the growing ones share the room that is
 * left, and a round one keeps its size.
 */
const styles = StyleSheet.create({
  // At the bottom corner of the drawing.
  badge: { position: 'absolute', top: 20, start: 16, width: 56, height: 176, pointerEvents: 'box-none' },
  wide: { width: '100%' },
  grows: { flexGrow: 1 },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
});
