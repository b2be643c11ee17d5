/*
 * Lets the user set power and time for the manual program, choose a coil where the hob takes one,
 * and start. The screen keeps three pieces of state: the coil, the last confirmed setting and the
 * open drawer. Each render merges the confirmed setting into the hob's preset, and the resulting
 * program feeds the descriptions, the obstacle check, both drawers and the start command.
 * Confirming a drawer therefore only changes state, and the program follows from it.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import { Hobs4Coil } from '@/generated/icons/hob';
import { useProgramsStatus } from '../useProgramsStatus';
import { ParameterInfoCard } from '../../ovens/options/ParameterInfoCard';
import { programOf } from '../hobPayload';
import { joined, programText } from '../hobTexts';
import { SvgComponent } from '../map/SvgComponent';
import { placeKeyOf } from '../model/Hob';
import { MANUAL_PROGRAM } from '../model/HobProgram';
import { maxMinutesOf, shownCoilNumber, withFirstPhase } from '../model/manualProgram';
import { phasesOf } from '../model/phases';
import { takesCoil } from '../model/zoneAddress';
import { CoilChoice } from '../start/CoilChoice';
import { CoilSelectionDrawer } from '../start/CoilSelectionDrawer';
import { OnlyNearby } from '../start/OnlyNearby';
import { useStartObstacle } from '../start/useStartObstacle';
import { useStartOnCoil } from '../start/useStartOnCoil';
import { useHob } from '../state/useHob';
import { HobPowerTimeSelector, type PowerAndTime } from './HobPowerTimeSelector';

const context = { originScreen: AnalyticsScreen.PROGRAM_DETAIL };

export function HobManualProgramScreen() {
  const hob = useHob();
  // The route's coil is only the initial value. Later changes of the route parameter don't move
  // the selection.
  const [preSelectedCoil, setCoil] = useState(useKuvRoute<'HobManualProgram'>().params.selectedCoil);
  // Undefined until the power and time drawer has been confirmed once.
  const [chosen, setSelectedDataTimer] = useState<PowerAndTime>();
  // A single value for both drawers, so that they can't be open at the same time.
  const [drawer, setDrawer] = useState<'coil' | 'powerAndTime'>();
  // Pressing a coil in its drawer already sets it, so confirming there only has to close the
  // drawer.
  const closeDrawer = () => setDrawer(undefined);

  // May be missing, in which case the program is missing too and the code below has to cope with
  // that.
  const preset = programOf(hob, MANUAL_PROGRAM);
  const program = preset && withFirstPhase(hob, preset, chosen);
  const hasCoilChoice = takesCoil(program?.parameters ?? {}, hob);
  // Without a coil choice, a coil from the route is ignored here, so that it reaches neither the
  // obstacle check nor the start command.
  const coil = hasCoilChoice ? preSelectedCoil : undefined;
  // Converted to hours for the selector, which turns it back into minutes: 90 is passed as 1.5. A
  // missing or zero limit is passed on as it is, and the selector then uses its own.
  const maxMinutes = maxMinutesOf(hob);
  // Checks the same program and coil that are sent on start. Any result disables the button and is
  // shown as the reason.
  const obstacle = useStartObstacle(program, coil);
  const { start, isStarting } = useStartOnCoil();

  return (
    <PageFrame
      title={translate('IH.COMMON.MANUAL_PROGRAM')}
      subtitle={translate('IH.COMMON.MANUAL_PROGRAM_DESC')}
      {...useProgramsStatus()}
      buttons={{
        children: <OnlyNearby />,
        buttonPrimary: {
          label: translate('IH.BUTTONS.START'),
          isDisabled: obstacle !== undefined,
          disabledReason: obstacle,
          isLoading: isStarting,
          // Without a program, a press does nothing.
          onPress: () => program && start({ program, coil, context }),
          testID: 'start-manual',
        },
      }}
    >
      <Box gap={16}>
        {hasCoilChoice && (
          <SvgComponent coilMode="choice" selectedCoil={coil} onCoilPressed={(_, zone) => setCoil(zone)} />
        )}
        <List.Item>
          <ParameterInfoCard
            title={translate('ADD_RECIPE_IH_OV.RECIPE_DETAIL.POWER_TIME')}
            description={program && programText(program)}
            svgComponent="icon.cross.time"
            onPress={() => setDrawer('powerAndTime')}
            testID="power-and-time"
          />
          {hasCoilChoice && (
            <ParameterInfoCard
              title={translate('IH.COMMON.COIL_TITLE')}
              description={
                coil
                  ? joined(String(shownCoilNumber(hob, coil)), translate(placeKeyOf(hob, coil)))
                  : translate('IH.COMMON.COIL_DESC')
              }
              svgComponent={Hobs4Coil}
              onPress={() => setDrawer('coil')}
              testID="choose-coil"
            />
          )}
        </List.Item>
        {!hasCoilChoice && <CoilChoice program={program} selectedCoil={coil} onSelect={setCoil} />}
      </Box>
      <CoilSelectionDrawer
        visible={drawer === 'coil'}
        titleHeader={translate('IH.COMMON.COIL_TITLE')}
        textBtnConfirm="IH.BUTTONS.CONFIRM"
        program={program}
        selectedCoil={coil}
        obstacle={coil ? undefined : obstacle}
        onCoilPressed={setCoil}
        onStartProgram={closeDrawer}
        closeModal={closeDrawer}
      />
      <HobPowerTimeSelector
        visible={drawer === 'powerAndTime'}
        titleHeader="IH.SPECIAL_PROGRAMS.CARD_POWER_TIME"
        stepObj={phasesOf(program?.parameters)[0]}
        maxPower={hob.maxPower}
        isManualProgram
        maxDurationManualProgram={maxMinutes && maxMinutes / 60}
        onConfirm={setSelectedDataTimer}
        closeModal={closeDrawer}
      />
    </PageFrame>
  );
}
