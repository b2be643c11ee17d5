import { isCookAppliance } from '@/appliances/model/ApplianceType';
import { masksOf } from '@/appliances/model/getErrorCodes';
import type { Notice } from '@/notifications/model/Notice';
import { sampleNotice, sampleNotices, type SampleName } from '@/services/clients/sampleNotices';
import type { Activity, HomeAppliance } from '../appliances/HomeAppliance';
import type { Cloud } from '../Cloud';
import type { Feature } from '../Feature';
import { Refusal } from '../http/Refusal';
import { sendNotice, settingsOf, tellPerson } from '../notices/sendNotice';

/** The location of all appliances. Tests move the phone towards it or away from it. */
const HOME = { lat: 48.1372, lng: 11.5756 };
const DRYER_PROPOSAL = 'WASHING_CMD&CTRL.NOTIFICATIONS_LIST.WARNING_END_CYCLE_SYNC_TITLE';

/** Status parameters that trigger a notice when they change from 0, with the setting that turns it off. */
const warnings: Record<string, [SampleName, string?] | undefined> = {
  errors: ['fault'],
  waterTankStatus: ['waterTank', 'warnings'],
  saltStatus: ['salt', 'missingSalt'],
  rinseAidStatus: ['rinseAid', 'warnings'],
};

const isOn = (value = '0') => !/^0*$/.test(value);
const isSample = (name: string): name is SampleName => Object.hasOwn(sampleNotices, name);
const unitOf = (name: string | undefined) => (['WM', 'TD'] as const).find((unit) => name?.includes(unit));

function endOf(type: string, { parameters = {} }: Activity): SampleName | undefined {
  if (type === 'DW') return 'dishesDone';
  if (type === 'TD') return parameters.anticrease === '0' ? 'askTumbling' : 'dried';
  if (['WM', 'WD', 'NC'].includes(type)) return isOn(parameters.dryLevel) ? 'dried' : 'washed';
  if (type === 'TO') return 'toasted';
  if (['KT', 'BL'].includes(type)) return 'programDone';
  return isCookAppliance(type) && type !== 'HO' ? 'cooked' : undefined;
}

/** Suggests an idle dryer after a wash with a fast spin, unless somebody has asked for a reminder on coming home. */
function dryerProposal({ homes }: Cloud, washer: HomeAppliance, { parameters }: Activity): Partial<Notice> {
  const people = [...homes.peopleOf(washer)];
  const isAwaited = people.some((person) => settingsOf(person, washer.macAddress).geoEndOfCycle);
  const dryer = people
    .flatMap((person) => homes.of(person))
    .find(({ record, activity, isConnected }) => record.applianceTypeName === 'TD' && isConnected && !activity);
  if (!dryer || isAwaited || !(Number(parameters?.spinSpeed) >= 1200)) return {};
  const navParams = { applianceId: dryer.macAddress, syncCycle: true };
  return {
    type: 'END_CYCLE_SYNC_WMTD',
    titleKey: DRYER_PROPOSAL,
    message: 'NOTICES.END_CYCLE.DRYER_FREE',
    confirmAction: { type: 'IN_APP_SCREEN', screen: 'ApplianceDashboardWithTab', navParams },
  };
}

/** Sends notices about events of appliances. */
export const feature: Feature = (cloud) => {
  const unitsAtWork = new WeakMap<Activity, Notice['unit']>();
  const communications: object[] = [];
  return {
    homeModules: { popupServiceCommunication: () => communications },
    furnishAppliance: ({ record }) => void (record.coords ??= HOME),
    listens: {
      cycleStarted: ({ units }, activity) =>
        void unitsAtWork.set(activity, unitOf(units.find((unit) => unit.activity === activity)?.prefix)),
      cycleEnded(appliance, activity, how) {
        const { applianceTypeName } = appliance.record;
        const unit = unitsAtWork.get(activity);
        const name = endOf(unit ?? applianceTypeName, activity);
        if (!name || how === 'stopped' || !appliance.isConnected) return;
        const proposal = applianceTypeName === 'WM' && dryerProposal(cloud, appliance, activity);
        sendNotice(cloud, appliance, { ...sampleNotice(name, appliance.macAddress), unit, ...proposal });
      },
      statusChanged(appliance, changes) {
        for (const { parName, parOldVal, parNewVal } of changes) {
          const [name, setting] = warnings[parName.replace(/^(WM|TD)/, '')] ?? [];
          // Each bit is a fault of its own, which may come while another one lasts.
          const isNext = name === 'fault' && masksOf(parNewVal).some((mask) => !masksOf(parOldVal).includes(mask));
          if (!name || (isOn(parOldVal) && !isNext) || !isOn(parNewVal)) continue;
          sendNotice(cloud, appliance, { ...sampleNotice(name, appliance.macAddress), unit: unitOf(parName) }, setting);
        }
      },
    },
    controls: {
      /** Adds a message with `title` and `description` that everybody sees from the next start of the app. */
      'POST communications': ({ body }) => communications.push(body),
      'GET notices': () => Object.keys(sampleNotices),
      /** Sends any notice, or a `sample` with changes, to the users of an appliance or the person with this `email`. */
      'POST notices'({ body: { email, sample, ...fields } }) {
        if (sample && !isSample(sample)) throw new Refusal(404, { error: `No sample ${sample}` });
        const notice = { type: 'NEWS', ...(sample && sampleNotice(sample, fields.macAddress)), ...fields };
        const appliance = cloud.homes.find(notice.macAddress);
        const person = email && cloud.people.find(email);
        if (person) tellPerson(cloud, person, notice);
        else if (appliance) sendNotice(cloud, appliance, notice);
        else throw new Refusal(404, { error: 'Name an email or a macAddress' });
        return notice;
      },
    },
  };
};
