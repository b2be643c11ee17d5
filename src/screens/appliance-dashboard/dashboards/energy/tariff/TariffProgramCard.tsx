/*
 * Shows a program as a row that expands into a two-column summary of its settings. The program
 * comes from the parent, the dishwasher efficiencies come from the store, and `summaryRows`
 * combines the two into rows. The rows are calculated only while the card is open. Each one shows
 * the setting's value as the title and its name as the description, and the name is also the React
 * key, so names have to differ within a program.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { ItemFrame } from '@/_shared/design-system/components/items/ItemFrame';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import { useAppSelector } from '@/app/core/hooks';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { isFavouriteType } from '@/appliances/state/selectedCommand';
import type { ProgramToDelay } from '@/scheduling/delayed-start/model/ProgramToDelay';
import { summaryRows } from '@/scheduling/eco-delay/model/summaryRows';
import { programTitle } from '@/scheduling/forms/model/stepValues';

/** The program to schedule. It can be expanded to show its settings. */
export function TariffProgramCard({ toDelay }: { toDelay: ProgramToDelay }) {
  // Selected even while the card is closed, because a hook can't depend on `isOpen`. A change in
  // the store also updates an open card.
  const efficiencies = useAppSelector(appliancesSlice.selectors.getEnergyEfficiencyDW);
  // Local to the card, so it starts closed whenever it's mounted.
  const [isOpen, setIsOpen] = useState(false);
  const { selected } = toDelay;
  return (
    <Box backgroundColorKey="kuv_sem_color_surface_containerLow" borderRadiusKey="kuv_sem_border_radius_lg">
      <ItemFrame onPress={() => setIsOpen(!isOpen)} accessibilityState={{ expanded: isOpen }} testID="tariff-program">
        <IconMonochrome
          name={isFavouriteType(selected) ? 'icon.common.favorite-fill' : 'icon.common.favorite-outline'}
          size="sm"
        />
        <ItemCore title={programTitle(selected.command.programName)} />
        <IconMonochrome name={isOpen ? 'icon.common.chevron-up' : 'icon.common.chevron-down'} size="sm" />
      </ItemFrame>
      {isOpen && (
        <Box flexDirection="row" flexWrap="wrap" paddingHorizontal={16} paddingBottom={8}>
          {summaryRows(toDelay, efficiencies).map(({ title, text }) => (
            <Box key={title} width="50%" paddingBottom={8}>
              <ItemCore title={text} description={title} />
            </Box>
          ))}
        </Box>
      )}
    </Box>
  );
}
