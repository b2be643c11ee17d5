/*
 * Builds the start of a small appliance's program on top of useCookingStart. A start looks up the
 * definition, checks the jug, replaces outdated values, builds the request and adds the
 * unconverted values last. Known small appliances are given their own delivery, which sends the
 * request and shows the dashboard; the others get a question to confirm and no delivery of their
 * own.
 */
import { use } from 'react';
import { useStore } from 'react-redux';
import { TellReasonContext } from '@/_shared/design-system/components/TellReasonContext';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { commandRequest } from '@/appliances/commandRequest';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import type { SendCommandOrigin } from '@/appliances/model/CommandPayload';
import { CANCEL } from '@/appliances/start/askInTurn';
import { getActiveApplianceLastShadowParameters, getActiveApplianceType } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { showDashboardWith } from '@/app/frame/navigation/showDashboard';
import { toasterStartMessage } from '../../ovens/dashboard/startMessages';
import { useCookingStart } from '../../ovens/programs/start/useCookingStart';
import { useTooHotFor } from '../../ovens/programs/start/useTooHotFor';
import { isKnownSmall, smallAppliances } from '../dashboard/model/smallAppliances';
import { withValues } from '../model/withValues';
import { PopupStatus } from '../model/PopupStatus';
import { jugObstacle, valuesOf, type Values } from './model/smallSettings';

interface SmallStart {
  programName: string | undefined;
  /** Those that the program no longer takes are replaced by its defaults. */
  parameters?: Values;
  /** Values that are sent without conversion, such as numbers. */
  asTheyAre?: Readonly<Record<string, number>>;
  origin?: SendCommandOrigin;
}

/** Starts a small appliance's program. The dashboard shows when it's running. */
export function useSmallStart(originScreen: string) {
  // The store itself is kept, so a start reads the state of that moment and not that of the last
  // render.
  const store = useStore<AppState>();
  const dispatch = useAppDispatch();
  const tellReason = use(TellReasonContext);
  const macAddress = useMacAddress();
  // Toaster ovens need food inside before a start, so that is confirmed first. Their dashboards show the running
  // program without a popup.
  const type = useAppSelector(getActiveApplianceType);
  // TypeScript also narrows the type through this constant, which is what lets cautionFor look it
  // up in smallAppliances.
  const takesFood = !isKnownSmall(type);
  const tooHotFor = useTooHotFor();
  const { start, ...standing } = useCookingStart({
    questions: takesFood ? [toasterStartMessage] : [],
    deliver: takesFood
      ? undefined
      : (request) => {
          dispatch(appliancesSlice.actions.sendApplianceCommand(request));
          // Follows the dispatch at once, without waiting for the appliance to answer.
          showDashboardWith({ params: { typePopup: PopupStatus.PLAY } });
        },
  });

  return {
    ...standing,
    tooHotFor,
    /** Stands beside each start button. */
    cautionFor: (goal: string | number | undefined) =>
      tooHotFor(goal) ?? (takesFood ? undefined : translate(smallAppliances[type].beforeStart)),
    startProgram: ({ programName = '', parameters, asTheyAre, origin }: SmallStart) =>
      start((programs) => {
        const definition = programs.startProgram?.[programName];
        // Without a definition there is nothing to validate the values against, so no request is
        // built.
        if (!definition) return undefined;
        const state = store.getState();
        // Checked again at the start, as the reported jug may have changed since the page was
        // drawn. A code that JugNumberMapping doesn't know is no obstacle.
        const wrongJug = jugObstacle(definition, getActiveApplianceLastShadowParameters(state)?.jugType?.parNewVal);
        if (wrongJug) {
          tellReason(wrongJug);
          // Differs from the undefined of a missing definition: here the user has just been told
          // the reason.
          return CANCEL;
        }
        // If a favourite holds tempSel 95 and the program now offers just 80 and 90, valuesOf
        // drops the 95 and the program's default applies.
        const details = { definition, choices: valuesOf(definition, parameters), origin, context: { originScreen } };
        const request = commandRequest(state, macAddress, 'startProgram', details);
        // commandRequest may give nothing, which is passed on as it is; the unconverted values
        // need an existing request.
        return request && withValues(request, asTheyAre);
      }),
  };
}
