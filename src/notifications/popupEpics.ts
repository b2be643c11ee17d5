/*
 * Keeps the store's register of dismissed popups in step with the one on the device. Hides and
 * shows go to PopupsService first, and its resulting data then reach the store through setPopups.
 * Each setPopups in turn starts a watch on the appliances whose faults are hidden; once one is
 * sound, showPopup removes the name by the same path.
 */
import { map, merge, switchMap, take, type Observable } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { sessionStarted } from '@/app/core/session';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { whenState } from '@/app/core/whenState';
import { hasFault } from '@/appliances/model/applianceErrors';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { hiddenNotices } from './model/hiddenNotices';
import { NoticeType } from './model/NoticeType';
import { PopupsService } from './PopupsService';
import { popupsSlice } from './state/popupsSlice';

const { retrievePopups, hidePopup, showPopup, setPopups } = popupsSlice.actions;
/**
 * Asked for on each use, because the instance can be destroyed and replaced.
 */
const service = () => PopupsService.getInstance();

/** Updates the store after the change has been written to the device. */
const mirrored = (work: Observable<void>) =>
  work.pipe(
    switchMap(() => service().getPopupsData$().pipe(take(1))),
    map((hidden) => setPopups(hidden)),
  );

/** Whether the appliance reports that it has no fault. */
const isSound = (state: AppState, macAddress: string) => {
  const appliance = appliancesSlice.selectors.getAppliance(state, macAddress);
  // Without reported parameters nothing is known yet, so a hidden fault isn't released too early.
  return !!appliance?.lastShadow?.parameters && !hasFault(appliance);
};

export const popupEpics = [
  defineEpic('retrieve-popups-epic', [sessionStarted, retrievePopups], 'inTurn', () =>
    mirrored(service().retrieveAllPopupsFromStorage()),
  ),
  defineEpic('hide-popup-epic', [hidePopup, showPopup], 'inTurn', ({ type, payload: name }) =>
    mirrored(type === hidePopup.type ? service().hidePopup$(name) : service().showPopup$(name)),
  ),

  /** A hidden fault stays hidden only until it has ended: the next one may be another. */
  defineEpic('tellNextFault', setPopups, 'latest', ({ payload: hidden }) => {
    // Hints and other notices are left out, so they stay dismissed whatever the appliances report.
    const faults = hiddenNotices(hidden).filter(({ type }) => type === NoticeType.ERROR);
    const shown = faults.map(({ name, macAddress }) =>
      whenState((state) => isSound(state, macAddress)).pipe(map(() => showPopup(name))),
    );
    return untilSessionEnds(merge(...shown));
  }),
];
