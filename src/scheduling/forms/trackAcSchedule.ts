/*
 * Reports the scheduling of an air conditioner program to analytics, with the settings taken from
 * the form.
 */
import { translate } from '@/app/core/translate';
import { mixpanelApplianceInteraction } from '@/appliances/analytics/events';
import { getMixpanelWindSpeed } from '@/appliances/analytics/model/applianceProperties';
import { MixpanelCtaTypes, MixpanelProgramGeneralAC } from '@/app/frame/analytics/model/vocabulary';
import { additionalParametersForTrackEvent, programOfForm } from '../model/acPayloads';
import type { SchedulingInfo } from '../model/schedulingInfo';

/**
 * A missing temperature parses to NaN and is sent as undefined, as is 0, while '24' becomes 24. A
 * group is reported with its origin alone; the additional parameters are worked out just for a
 * single unit.
 */
export function trackAcSchedule(form: SchedulingInfo, isGroup = false) {
  const { aCOptions, acAncillaryParameters } = form;
  const programKey = programOfForm(form);
  mixpanelApplianceInteraction({
    ctaType: MixpanelCtaTypes.SCHEDULE_PROGRAM,
    programName: translate(programKey),
    programKey,
    temperatureSetting: Number.parseInt(aCOptions.tempSel ?? '', 10) || undefined,
    fanSpeedSetting: getMixpanelWindSpeed(aCOptions.windSpeed),
    applianceType: 'AC',
    ...(isGroup
      ? { programOrigin: MixpanelProgramGeneralAC.GROUP }
      : additionalParametersForTrackEvent(aCOptions, acAncillaryParameters)),
  });
}
