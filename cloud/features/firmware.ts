/*
 * Plays firmware updates in two ways. For appliances of a home, `offer` creates a waiting
 * campaign, the app starts it by its jobId, and `install` moves it on by the clock until it
 * succeeds or fails. For appliances nearby, phones ask for the file described by `local` and send
 * back reports. Both kinds of state are held in memory by the feature, and the controls can change
 * them while it runs.
 */
import { randomUUID } from 'node:crypto';
import type { Notice } from '@/notifications/model/Notice';
import { otaEndpoints } from '@/services/model/otaEndpoints';
import type { OtaCampaign } from '@/services/model/records/OtaCampaign';
import { updateFirmwareEndpoints } from '@/services/model/updateFirmwareEndpoints';
import { serve } from '../api/Client';
import type { HomeAppliance } from '../appliances/HomeAppliance';
import { md5OfFirmware } from '../enrollment/firmwareFile';
import type { Feature } from '../Feature';
import { Refusal } from '../http/Refusal';
import { USUAL_FIRMWARE } from '../nearby/Nearby';
import { FIRMWARE_LABEL } from '../nearby/NearbyAppliance';
import { sendNotice } from '../notices/sendNotice';

/**
 * The clock counts in minutes, so this is 8 seconds, and the installation below takes 20.
 */
const DOWNLOAD_MINUTES = 8 / 60;
const INSTALL_MINUTES = 20 / 60;

interface Job {
  /**
   * The object that requests are answered with; `install` changes its state in place, so the next
   * request sees the progress.
   */
  campaign: OtaCampaign;
  /**
   * Decided when the update is offered, but takes effect only at its end.
   */
  fails: boolean;
}

const announcement = (macAddress: string): Notice => ({
  type: 'OTA_AVAILABLE',
  title: 'OTA.AVAILABLE.TITLE',
  message: 'OTA.NOTICE.DESCRIPTION',
  confirmLabel: 'OTA.NOTICE.CONFIRM',
  cancelLabel: 'GLOBALS.GENERAL.WILL_DO_LATER',
  confirmAction: { type: 'IN_APP_SCREEN', screen: 'NewOtaCampaignCheck', macAddress },
});

const failure = ({ macAddress }: OtaCampaign): Notice => ({
  type: 'OTA_FAILED',
  title: 'OTA.FAILED.TITLE',
  message: 'OTA.FAILED.DESCRIPTION',
  confirmLabel: 'GLOBALS.GENERAL.GOT_IT',
  confirmAction: { type: 'REDUX_ACTION', actionName: 'ota/SET_OTA_EXECUTION_STATUS', actionData: { macAddress } },
});

/** Updates that the cloud sends to appliances of a home, and the firmware that phones bring to those nearby. */
export const feature: Feature = (cloud) => {
  const { homes, clock } = cloud;
  const jobs = new WeakMap<HomeAppliance, Job>();
  const local = { version: USUAL_FIRMWARE, isDamaged: false };
  const reports: unknown[] = [];

  // Accepts a missing appliance, so an unknown one has an empty list of campaigns rather than an
  // error.
  const campaignsOf = (appliance: HomeAppliance | undefined) => {
    const job = appliance && jobs.get(appliance);
    return job ? [job.campaign] : [];
  };

  // Takes the place of an earlier campaign of the appliance. The jobId is new, so a start that
  // still names the old one is refused.
  function offer(appliance: HomeAppliance, targetfwversion: string, fails = false) {
    const campaign = { jobId: randomUUID(), macAddress: appliance.macAddress, state: 'QUEUED', targetfwversion };
    jobs.set(appliance, { campaign, fails });
    return campaign;
  }

  function install(appliance: HomeAppliance, { campaign, fails }: Job) {
    // Set at once and not by the clock: a second start then finds the campaign no longer 'QUEUED'
    // and can't install it twice.
    campaign.state = 'PROCESSING';
    clock.after(DOWNLOAD_MINUTES, () => {
      campaign.state = 'IN_PROGRESS';
      appliance.change({ eppParserSet: '0' });
    });
    // Both waits begin now, so this one has to include the download: 8 + 20 = 28 seconds after the
    // start.
    clock.after(DOWNLOAD_MINUTES + INSTALL_MINUTES, () => {
      // The connection is looked at only now, so an appliance that is offline at the end fails
      // even if the update was meant to succeed.
      campaign.state = fails || !appliance.isConnected ? 'FAILED' : 'SUCCEEDED';
      // Takes back the '0' from the start of the installation, whether it succeeded or failed.
      appliance.change({ eppParserSet: '1' });
      if (campaign.state === 'FAILED') sendNotice(cloud, appliance, failure(campaign));
    });
  }

  return {
    clients: [
      serve('ota', otaEndpoints, {
        retrieveActiveOtaCampaigns: ({ person, query }) => ({
          payload: campaignsOf(homes.find(query.macAddress, person)),
        }),
        updateOtaFirmware({ person, body }) {
          const appliance = homes.find(body.macAddresses?.[0], person);
          const job = appliance && jobs.get(appliance);
          // The app must name the current campaign, and it must still be waiting. Starting a
          // finished one needs a new offer.
          const isWaiting = job?.campaign.jobId === body.jobId && job?.campaign.state === 'QUEUED';
          if (!job || !isWaiting || !appliance.isConnected) return { success: false };
          install(appliance, job);
          return { success: true };
        },
      }),
      serve('enrollment', updateFirmwareEndpoints, {
        getLocalOtaFirmwareBySerial({ headers, query }) {
          if (query.fwLabel !== FIRMWARE_LABEL) throw new Refusal(404, { error: `No firmware ${query.fwLabel}` });
          const { version, isDamaged } = local;
          // A damaged file is marked only in the address; the checksum in the answer is that of
          // the version either way.
          const url = `http://${headers.host}/firmware/${version}.bin${isDamaged ? '?damaged' : ''}`;
          return { payload: { version, name: FIRMWARE_LABEL, category: 'iot', md5: md5OfFirmware(version), url } };
        },
        // `push` returns the new length, so the payload is the number of reports so far.
        updateStatus: ({ body }) => ({ payload: reports.push(body) }),
      }),
    ],
    homeModules: {
      // Jobs aren't deleted at their end, so finished campaigns stay listed here with their last
      // state.
      activeOTACampaigns: ({ person }) =>
        Object.fromEntries(
          homes
            .of(person)
            .filter((appliance) => jobs.has(appliance))
            .map((appliance) => [appliance.macAddress, campaignsOf(appliance)]),
        ),
    },
    // A lived-in home with an 'HO' appliance has an update waiting from the beginning, without a
    // notice.
    furnishAppliance(appliance, { isLivedIn }) {
      if (isLivedIn && appliance.record.applianceTypeName === 'HO') offer(appliance, '2.4.0');
    },
    controls: {
      'GET firmware': () => ({ ...local, reports }),
      'POST firmware': ({ body }) => Object.assign(local, body),
      'POST appliances/:macAddress/update'({ body: { version = '2.4.0', fails, isSilent } }, { macAddress }) {
        // The controls act for no particular person, so the appliance is looked up by its address
        // alone.
        const appliance = homes.find(macAddress);
        if (!appliance) throw new Refusal(404, { error: `No appliance ${macAddress}` });
        // `isSilent` leaves out only the notice; the offer is made in both cases.
        if (!isSilent) sendNotice(cloud, appliance, announcement(appliance.macAddress));
        return offer(appliance, version, fails);
      },
    },
  };
};
