/*
 * Lets the user choose a power level and sends it to the hob. A pressed card leads to a level, the
 * level to parameters, and the confirm button hands these to `useStart`, whose `send` callback
 * dispatches the command. The page then waits: `sent` remembers the confirmed level, and once the
 * hob's own report equals it, a message is shown and the page closes.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { withUnit } from '@/app/core/units';
import { useClosePage } from '@/app/core/useClosePage';
import { useWhen } from '@/app/core/useWhen';
import { mixpanelCtaInteraction } from '@/appliances/analytics/events';
import { MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';
import { useParameter } from '@/appliances/hooks/useParameter';
import { useStart } from '@/appliances/hooks/useStart';
import { mapSendCommandPayload } from '@/appliances/mapSendCommandPayload';
import { requestOf } from '@/appliances/model/CommandPayload';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { useNotification } from '@/notifications/useNotification';
import { useProgramsStatus } from '../useProgramsStatus';
import { ReachNotes } from '../../../components/ReachNotes';
import { energyOf, POWER_LEVELS, powerLimitParameters, type PowerLevel } from '../model/powerLevels';
import { useHobObstacle } from '../start/useStartObstacle';
import { useHob } from '../state/useHob';
import { PowerLevelCard } from './PowerLevelCard';

const { actions } = appliancesSlice;
const text = (name: string) => translate(`IH.POWER_LEVEL_MANAGEMENT.${name}`);

/** Limits the total power of all zones. The page closes when the hob reports the new level. */
export function HobsPowerManagment() {
  const dispatch = useAppDispatch();
  const hob = useHob();
  const { macAddress } = hob;
  const reported = useParameter('powerManagement');
  const { toastMessageV2 } = useNotification();
  // `pressed` is the user's choice on the cards, `sent` the level that was last confirmed. They
  // are separate so that pressing another card doesn't count as sending it.
  const [pressed, setPressed] = useState<PowerLevel>();
  const [sent, setSent] = useState<string>();

  // The user's choice wins over the reported level. A report that isn't among the known levels
  // selects no card.
  const level = pressed ?? POWER_LEVELS.find((known) => known === reported);
  const parameters = level && powerLimitParameters(hob, level);
  // The hob's own obstacle comes first. Without one, missing parameters mean either that no level
  // is chosen yet or that this hob doesn't offer the chosen one.
  const obstacle = useHobObstacle() ?? (parameters ? undefined : text(level ? 'NOT_OFFERED' : 'CHOOSE'));
  const { start, isStarting } = useStart<Record<string, string>>({
    send(values) {
      mixpanelCtaInteraction({ ctaType: MixpanelCtaTypes.CONFIRM_POWER_LEVEL });
      // An unchanged level isn't sent, as the hob wouldn't respond and the command would time out.
      if (values.powerManagement !== reported)
        dispatch(
          actions.sendApplianceCommand(
            requestOf(mapSendCommandPayload(macAddress, 'startProgram', {}, {}, values, 'IH')),
          ),
        );
      // Set even if nothing was dispatched. An unchanged level already equals the report, so
      // confirming it closes the page as well.
      setSent(values.powerManagement);
    },
  });

  const closePage = useClosePage();
  // Without the check for undefined, a hob that hasn't reported a level would count as done before
  // anything was confirmed, since both sides would be undefined.
  const isDone = sent !== undefined && sent === reported && !isStarting;
  useWhen(isDone, () => {
    toastMessageV2('', { text: text('DONE') });
    closePage();
  });

  return (
    <PageFrame
      title={translate('COOKING_MENU.POWER_LIMIT')}
      subtitle={text('SUBTITLE')}
      {...useProgramsStatus()}
      buttons={{
        buttonPrimary: {
          label: text('CONFIRM'),
          isDisabled: obstacle !== undefined,
          disabledReason: obstacle,
          isLoading: isStarting,
          // Missing parameters always come with an obstacle, so the button is disabled whenever
          // this would do nothing.
          onPress: () => parameters && start(parameters),
          testID: 'set-limit',
        },
      }}
    >
      <Box gap={16}>
        <ReachNotes macAddress={macAddress} />
        <Box gap={8} accessibilityRole="radiogroup">
          {POWER_LEVELS.map((offered) => (
            <PowerLevelCard
              key={offered}
              label={withUnit(energyOf(offered, hob), 'kWh')}
              isSelected={offered === level}
              onPress={() => setPressed(offered)}
            />
          ))}
        </Box>
        <InfoBox.Standalone type="warning" description={text('ALERT')} />
      </Box>
    </PageFrame>
  );
}
