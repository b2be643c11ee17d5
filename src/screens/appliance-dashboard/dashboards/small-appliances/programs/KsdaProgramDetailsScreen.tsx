/*
 * Shows one program with its changeable settings and starts it. The route's parameters pass
 * through WithProgram to SmallProgram, which keeps the chosen values as strings in local state.
 * The draft, the settings, the fixed facts and the caution are derived from that state on each
 * render, and a start sends the same values.
 */
import { useState } from 'react';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import { useParameter } from '@/appliances/hooks/useParameter';
import { ancillaryValues } from '@/appliances/model/commandValues';
import { getActiveApplianceType, getStartProgram } from '@/appliances/state/activeAppliance';
import { getApplianceIconHubNew } from '@/media/icons/model/getApplianceIconHubNew';
import { CookingPage } from '../../ovens/programs/detail/CookingPage';
import { WithProgram } from '../../ovens/programs/detail/WithProgram';
import type { SmallProgramParams } from '../model/routes';
import { factsOf, jugObstacle, jugsOf, settingsOf, valuesOf } from './model/smallSettings';
import { SmallSettings } from './SmallSettings';
import { useSmallStart } from './useSmallStart';

function SmallProgram({ selectedProgram, selectedJug, favoriteId }: SmallProgramParams) {
  const { programName = '', parameters: earlier } = selectedProgram;
  const applianceType = useAppSelector(getActiveApplianceType);
  const program = useAppSelector(getStartProgram)?.[programName] ?? {};
  // The initialiser runs on the first render only, with the catalogue entry as it is at that
  // moment. A later change in the store therefore doesn't overwrite what the user has chosen.
  const [parameters, setParameters] = useState(() => valuesOf(program, earlier));
  const wrongJug = jugObstacle(program, useParameter('jugType'));
  const { startProgram, obstacle, cautionFor, isStarting } = useSmallStart(AnalyticsScreen.PROGRAM_DETAIL);

  const ancillaryParameters = ancillaryValues(program.ancillaryParameters);
  const draft = { command: { programName, parameters, ancillaryParameters } };
  // The jug chosen in the list wins. Without one, as when a favourite is opened, the first jug
  // that the program names is used.
  const owner = { applianceType, jug: selectedJug ?? jugsOf(program)[0] };
  const settings = settingsOf(program, parameters, owner);
  // A value that can be changed is already displayed as a setting, so it's left out here. If
  // tempSel is 80 and the program offers no other value, settingsOf skips it and it appears as
  // text; with two or more values it's a setting instead.
  const fixedFacts = factsOf(parameters, owner).filter((fact) => !settings.some(({ name }) => name === fact.name));
  return (
    <CookingPage
      cooking={{ draft, bounds: { program }, isGeneric: false }}
      onStart={() => startProgram({ programName, parameters })}
      obstacle={obstacle ?? wrongJug}
      caution={cautionFor(parameters.tempSel)}
      isStarting={isStarting}
      sign={getApplianceIconHubNew(applianceType)}
      favoriteId={favoriteId}
    >
      {fixedFacts.length > 0 && (
        <Typography variant="body_md_bold" textAlign="center">
          {fixedFacts.map(({ text }) => text).join(' · ')}
        </Typography>
      )}
      <SmallSettings
        settings={settings}
        onChange={(name, value) => setParameters((present) => ({ ...present, [name]: String(value) }))}
      />
    </CookingPage>
  );
}

/** A program of a kettle, a blender or a toaster oven, with its settings and its start. */
export function KsdaProgramDetailsScreen() {
  const { params } = useKuvRoute<'KsdaProgramDetails'>();
  return (
    <WithProgram selectedProgram={{ command: params.selectedProgram }} favoriteId={params.favoriteId}>
      <SmallProgram {...params} />
    </WithProgram>
  );
}
