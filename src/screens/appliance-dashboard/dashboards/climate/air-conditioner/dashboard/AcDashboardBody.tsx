import { useEffect, useState, type ComponentType } from 'react';
import { StyleSheet, Text } from 'react-native';
import { SegmentedControl } from '@/_shared/blocks/segmented-control/SegmentedControl';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import { useParameter } from '@/appliances/hooks/useParameter';
import { DashboardContents } from '../model/acCardEnums';
import { isAtWork } from '../model/acState';
import { HolidayCard } from '../schedules/holiday/HolidayCard';
import { sendClimateCommand } from '../sendClimateCommand';
import { ForecastCard } from '../weather/ForecastCard';
import type { AcState, AcStateProps } from '../model/acStates';
import { IndoorCard } from './IndoorCard';

const tabs: readonly { value: DashboardContents; label: string; Content: ComponentType<AcStateProps> }[] = [
  { value: DashboardContents.indoor, label: 'AC.DASHBOARD.INDOOR', Content: IndoorCard },
  { value: DashboardContents.outdoor, label: 'AC.DASHBOARD.OUTDOOR', Content: ForecastCard },
  { value: DashboardContents.holiday, label: 'AC.DASHBOARD.HOLIDAY', Content: HolidayCard },
];

/** Switches rapid mode off once the room has reached the target temperature. */
function useRapidModeReset(macAddress: string, state: AcState) {
  const dispatch = useAppDispatch();
  const tempSel = useParameter('tempSel', macAddress);
  const tempIndoor = numberOf(useParameter('tempIndoor', macAddress));
  const isRapid = numberOf(useParameter('rapidMode', macAddress)) === 1;

  useEffect(() => {
    const isReached = tempIndoor !== undefined && numberOf(tempSel?.slice(0, 2)) === tempIndoor;
    if (isRapid && isReached && isAtWork(state)) dispatch(sendClimateCommand({ macAddress }, { rapidMode: '0' }));
  }, [dispatch, macAddress, tempSel, tempIndoor, isRapid, state]);
}

export function AcDashboardBody(unit: AcStateProps) {
  const [selected, setSelected] = useState<DashboardContents>(DashboardContents.indoor);
  useRapidModeReset(unit.macAddress, unit.state);
  const Content = tabs.find(({ value }) => value === selected)?.Content ?? IndoorCard;
  return (
    <>
      <SegmentedControl
        accessibilityLabel={translate('AC.DASHBOARD.TABS')}
        segments={tabs.map(({ value, label }) => ({ value, label: translate(label) }))}
        value={selected}
        onChange={setSelected}
      />
      <Content {...unit} />
      <Box alignItems="center">
        <Button.Link
          label={<Text style={styles.history}>{translate('AC.DASHBOARD.HISTORY')}</Text>}
          onPress={() => NavigationService.navigate('ApplianceHistory')}
        />
      </Box>
    </>
  );
}

const styles = StyleSheet.create({ history: { textDecorationLine: 'underline', textTransform: 'uppercase' } });
