/*
 * Lists a few programs of the active appliance as links to their details. The programs come from
 * the store and are narrowed down in three steps: to the unit, to one per panel position and to
 * the number set for this kind of appliance. Pressing a row builds a command from the program's
 * definition and passes it to the details page.
 */
import { View } from 'react-native';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { Heading } from '@/_shared/design-system/components/page/Heading';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { commandValues } from '@/appliances/model/commandValues';
import { plainStartChoices } from '@/appliances/model/durations/plainStart';
import { isOfUnit, withoutUnit } from '@/appliances/model/laundryUnits';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { useGoToProgramCycleDetail } from '@/programs/useGoToProgramCycleDetail';
import { programFacts, startablePrograms } from '../../../model/programFacts';
import { laundryKinds } from '../model/laundryKinds';
import type { DashboardFacts } from '../state/dashboardFacts';

interface Props {
  facts: DashboardFacts;
  seeAll: { label: string; onPress: () => void };
}

/**
 * Parameter names may carry the unit's prefix, which has to be removed before `prPosition` can be
 * found.
 */
const positionOf = (program: CommandDefinition | undefined) =>
  withoutUnit(program?.parameters ?? {}).prPosition?.fixedValue;

/** The first programs on the appliance's control panel, so that a new appliance has something to show. */
export function FirstPrograms({ facts: { applianceType, unit }, seeAll }: Props) {
  const programs = useAppSelector(getStartProgram);
  const { navigateToProgramDetail } = useGoToProgramCycleDetail();
  // Each program is compared only with its predecessor in the list already filtered by unit:
  // positions 1, 1, 2 leave the first and the third program. This relies on programs with the same
  // position being neighbours. Cutting the list comes last, so that skipped programs don't reduce
  // the number of rows.
  const first = startablePrograms(programs)
    .filter(([name]) => isOfUnit(name, unit))
    // A garment cabinet has several programs per position on its panel, so only the first of each is shown.
    .filter(([, program], index, all) => positionOf(program) !== positionOf(all[index - 1]?.[1]))
    .slice(0, laundryKinds[applianceType].listedPrograms);
  // Without programs the heading and its link are left out too.
  if (first.length === 0) return null;

  // Nothing is sent to the appliance here; the command is only the starting point for the details
  // page.
  function open(programName: string, program: CommandDefinition) {
    // These choices serve twice: they determine the command's values, and a `dryLevel` among them
    // tells the details page that the program only washes. The key's presence counts, not its
    // value.
    const withoutDrying = plainStartChoices(program);
    const command = { programName, parameters: commandValues(program.parameters, { choices: withoutDrying }) };
    navigateToProgramDetail({ program: { command }, isOnlyWashing: 'dryLevel' in withoutDrying, isFromList: true });
  }

  return (
    <View>
      <Heading bold title={translate('APPLIANCE_DASHBOARD.PROGRAMS')} link={seeAll} />
      <List.Item>
        {first.map(([programName, program]) => (
          <Item.Semantic
            key={programName}
            title={translate(programName)}
            description={programFacts(applianceType, program)}
            interactionType="navigation"
            onPress={() => open(programName, program)}
            testID={`program-${programName}`}
          />
        ))}
      </List.Item>
    </View>
  );
}
