/*
 * Lets the user switch the humidifier on, choose a level and set its target percentage. Choices
 * stay in local drafts until the confirm button sends the selected level with its percentage.
 * Switching off takes another path: if the humidifier is running, the parent is told through
 * onTurnOff. A help view can take the place of the drawer's content for a while.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { ToggleMark } from '@/_shared/design-system/components/items/ToggleMark';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useParameter } from '@/appliances/hooks/useParameter';
import { useSetting } from '@/appliances/hooks/useSetting';
import { DrawerConfirmFooter } from '../components/DrawerConfirmFooter';
import { PurifierDrawer } from '../components/PurifierDrawer';
import { humidityLevelOf, humidityLevels, percentOf, type HumidityLevel } from '../model/humidityLevels';
import { airPurifierSlice } from '../state/airPurifierSlice';
import { helpAction } from '../components/helpAction';
import { LevelSliderCard } from './LevelSliderCard';

interface HumidifierDrawerProps {
  isVisible: boolean;
  onClose: () => void;
  /** Called when the switch of a running humidifier is turned off. The drawer itself sends nothing. */
  onTurnOff: () => void;
}

export function HumidifierDrawer({ onTurnOff, ...drawer }: HumidifierDrawerProps) {
  const dispatch = useAppDispatch();
  const running = humidityLevelOf(useSetting('humidificationStatus').value);
  const reported = {
    humiditySelLow: useParameter('humiditySelLow'),
    humiditySelMed: useParameter('humiditySelMed'),
    humiditySelHigh: useParameter('humiditySelHigh'),
  };
  // Undefined while the switch is off.
  const [selected, setSelected] = useState(running);
  // Holds only the percentages whose slider was moved, by level value, so that each level keeps
  // its own draft when the selection changes.
  const [moved, setMoved] = useState<Partial<Record<HumidityLevel['value'], number>>>({});
  const [isExplaining, setIsExplaining] = useState(false);

  // A moved slider wins over the report. If the appliance reports 50 and the slider was moved to
  // 55, the result is 55 until the switch is pressed.
  const valueOf = (level: HumidityLevel) => moved[level.value] ?? percentOf(level, reported[level.parameter]);
  // Drops the moved percentages in both directions, and switching on selects the first level.
  // Within this call, selected still has its old value, so the last line runs only when switching
  // off. If nothing is running, that merely clears the choice.
  function toggle() {
    setMoved({});
    setSelected(selected ? undefined : humidityLevels[0]);
    if (selected && running) onTurnOff();
  }
  function confirm() {
    // Without a level there is nothing to send, and a drawer that is already closed must not send
    // a second time.
    if (!selected || !drawer.isVisible) return;
    drawer.onClose();
    dispatch(airPurifierSlice.actions.setHumidifierParams({ level: selected, percentValue: valueOf(selected) }));
  }

  // Only the rendered content changes here. The component stays mounted, so the selection and the
  // moved sliders are still there on the way back.
  if (isExplaining)
    return (
      <PurifierDrawer
        {...drawer}
        title={translate('AP.RUNNING_MODE.HUMIDIFIER_INFO')}
        description={translate('AP.RUNNING_MODE.HUMIDIFIER_INFO_DESCRIPTION')}
        onBack={() => setIsExplaining(false)}
      />
    );
  // Pressing a card selects its level and thereby turns the switch on too. While it is off, no
  // card gets a number. The open card is found by comparing objects, so the selection has to be an
  // entry of humidityLevels itself.
  return (
    <PurifierDrawer
      {...drawer}
      title={translate('AP.TITLES.HUMIDIFIER')}
      description={translate('AP.TITLES.SELECT_HUMIDITY')}
      leading={
        <CustomPressable
          accessibilityRole="switch"
          accessibilityLabel={translate('AP.TITLES.HUMIDIFIER')}
          accessibilityState={{ checked: !!selected }}
          onPress={toggle}
          style={styles.switch}
        >
          <ToggleMark isOn={!!selected} />
        </CustomPressable>
      }
      action={helpAction(() => setIsExplaining(true))}
      footer={
        <DrawerConfirmFooter
          buttonText={translate('WC.APPLIANCE_INFORMATIONS.BUTTON_MODAL_CONFIRM')}
          problem={selected ? undefined : translate('AP.HUMIDIFIER_MODAL.SWITCH_ON_FIRST')}
          onPressButton={confirm}
        />
      }
    >
      <Box gap={8} accessibilityRole="radiogroup">
        {humidityLevels.map((level) => (
          <LevelSliderCard
            key={level.value}
            title={translate(level.title)}
            closed={level !== selected}
            actualNumber={selected && valueOf(level)}
            min={level.minPercent}
            max={level.maxPercent}
            step={level.incrementBy}
            onPress={() => setSelected(level)}
            onSingleValueChanged={(value) => setMoved({ ...moved, [level.value]: value })}
          />
        ))}
      </Box>
    </PurifierDrawer>
  );
}

const styles = StyleSheet.create({ switch: { minHeight: 48, justifyContent: 'center' } });
