/*
 * Gets a tutorial's slides from the cloud, by one of two paths. Maintenance tutorials fetch
 * instructions for the model; troubleshooting fetches remedies, which are matched to the fault
 * codes here and supplemented by the fault check's catalogue. Requests go out when the component
 * mounts, the answers arrive through the store, and the slides are worked out again at each
 * render.
 */
import { useEffectEvent, useLayoutEffect } from 'react';
import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import type { Appliance } from '@/appliances/model/Appliance';
import { isWashing } from '@/appliances/model/ApplianceType';
import { typeInSight } from '@/appliances/model/laundryUnits';
import { getMappedAttributes } from '@/appliances/state/activeAppliance';
import { demoSlice } from '@/appliances/state/demoSlice';
import { TutorialParamsApplianceHelp } from '@/notifications/model/TutorialParamsApplianceHelp';
import { currentLanguage } from '@/session/configuration/currentLanguage';
import { configSlice } from '@/services/configuration/state/configSlice';
import { useSmartCheckup } from '../maintenance/check-up/components/useSmartCheckup';
import { modelQueryOf } from '../model/queries';
import { supportSlice } from '../state/supportSlice';
import { remediesFor } from './model/faults';
import type { HelpSlide } from './model/HelpFlow';

const { fetchMaintenanceInstructions, resetMaintenanceInstructions } = supportSlice.actions;

interface Asked {
  tutorial: string;
  appliance: Appliance;
  errorCodes: readonly string[];
  /**
   * Takes precedence over the `structure` attribute from the store.
   */
  dryingTechnology?: string;
}

/** The slides for this model or fault; empty if there are none or the request fails. */
export function useCloudSlides({ tutorial, appliance, errorCodes, ...asked }: Asked) {
  const dispatch = useAppDispatch();
  const { drawerType, tankPosition, structure, platform } = useAppSelector(getMappedAttributes);
  const instructions = useAppSelector(supportSlice.selectors.getMaintenanceInstructions)?.instructions;
  const troubleshooting = useAppSelector(configSlice.selectors.getTroubleShooting);
  const isAnswerDue = useAppSelector(configSlice.selectors.getTroubleshootingLoader);
  const isDemo = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const isOffline = useIsOffline();
  // For a laundry centre this is the unit's type, such as TD. Both the request and the matching of
  // the answer must use the same type.
  const applianceType = typeInSight(appliance);
  const { brand, modelName, unitName, applianceInstallationType } = appliance;
  const isAboutFault = tutorial === TutorialParamsApplianceHelp.TROUBLESHOOTING;
  // The fault check is needed only for washing appliances with at least one code; for others its
  // catalogue is left out.
  const hasCheckUp = isAboutFault && isWashing(applianceType) && errorCodes.length > 0;
  const checkUp = useSmartCheckup(hasCheckUp);

  // Reads the latest values when it's called without making them dependencies of the effect. A
  // later change of the tutorial or codes therefore sends no new request: that takes a new mount.
  const ask = useEffectEvent(() => {
    const dryingTechnology = asked.dryingTechnology ?? structure;
    // Comes before the early return, so that the instructions of an earlier tutorial are gone even
    // in demo mode or offline, when nothing is requested.
    dispatch(resetMaintenanceInstructions());
    if (isDemo || isOffline) return;
    if (!isAboutFault) {
      const build = {
        drawerType,
        tankPosition,
        dryingTechnology,
        unitName,
        installationType: applianceInstallationType,
      };
      dispatch(fetchMaintenanceInstructions({ category: tutorial, ...modelQueryOf(appliance), ...build }));
    } else if (errorCodes.length > 0) {
      // The request names a fault only if there's exactly one. With several it names none, and
      // `remediesFor` picks the matching remedies from the answer.
      const errorCode = errorCodes.length === 1 ? errorCodes[0] : undefined;
      const model = {
        applianceType,
        brand,
        applianceModel: modelName,
        platform,
        dryingTechnology,
        tankType: tankPosition,
      };
      dispatch(configSlice.actions.retrieveConfigTroubleshooting({ ...model, errorCode, lang: currentLanguage() }));
    }
  });
  // A layout effect runs before the screen is painted, so old instructions are cleared before they
  // can be seen. The cleanup clears them again when the page closes.
  useLayoutEffect(() => {
    ask();
    return () => void dispatch(resetMaintenanceInstructions());
  }, [dispatch]);

  const remedies = isAboutFault
    ? remediesFor(troubleshooting, applianceType, errorCodes, hasCheckUp ? checkUp.catalogue : undefined)
    : [];
  // Steps follow the order of the codes, so those for the most urgent fault come first if the
  // caller has sorted them.
  const slides: readonly HelpSlide[] = isAboutFault ? remedies.flatMap(({ steps }) => steps) : (instructions ?? []);
  // With several faults, the title says which one a step is about.
  const titles = remedies.flatMap(({ title, steps }) =>
    steps.map((step) => (step.title === title ? undefined : title)),
  );
  // `titles` runs parallel to `slides` for faults, with undefined where a step already bears the
  // fault's title. For maintenance tutorials it's empty.
  return { isLoading: isAnswerDue || (hasCheckUp && checkUp.isLoading), slides, titles };
}
