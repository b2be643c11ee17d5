/*
 * Shows the part of the dashboard below the header: a row of tabs, the card of the chosen tab and
 * a link to the history. The choice is local state, so it starts at the indoor tab on each mount.
 * All cards take the same address and state, which lets one table drive both the tab labels and
 * the content.
 */
import { useState, type ComponentType } from 'react';
import { StyleSheet, Text } from 'react-native';
import { SegmentedControl } from '@/_shared/blocks/segmented-control/SegmentedControl';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { DashboardContents } from '../model/acCardEnums';
import { HolidayCard } from '../schedules/holiday/HolidayCard';
import { ForecastCard } from '../weather/ForecastCard';
import type { AcStateProps } from '../model/acStates';
import { IndoorCard } from './IndoorCard';
import { useRapidModeReset } from './useRapidModeReset';

/**
 * The order here is the order of the tabs. Labels are translation keys, translated during
 * rendering.
 */
const tabs: readonly { value: DashboardContents; label: string; Content: ComponentType<AcStateProps> }[] = [
  { value: DashboardContents.indoor, label: 'AC.DASHBOARD.INDOOR', Content: IndoorCard },
  { value: DashboardContents.outdoor, label: 'AC.DASHBOARD.OUTDOOR', Content: ForecastCard },
  { value: DashboardContents.holiday, label: 'AC.DASHBOARD.HOLIDAY', Content: HolidayCard },
];

export function AcDashboardBody(unit: AcStateProps) {
  const [selected, setSelected] = useState<DashboardContents>(DashboardContents.indoor);
  // Called here rather than in a card, so it runs whichever tab is chosen.
  useRapidModeReset(unit.macAddress, unit.state);
  // Only the chosen card is mounted, so a card loses its local state when another tab is chosen.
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
