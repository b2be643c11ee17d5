import { map, switchMap, take, type Observable } from 'rxjs';
import { defineEpic } from '@/app/core/defineEpic';
import { sessionStarted } from '@/app/core/session';
import { PopupsService } from './PopupsService';
import { popupsSlice } from './state/popupsSlice';

const { retrievePopups, hidePopup, showPopup, setPopups } = popupsSlice.actions;
const service = () => PopupsService.getInstance();

/** Updates the store after the change has been written to the device. */
const mirrored = (work: Observable<void>) =>
  work.pipe(
    switchMap(() => service().getPopupsData$().pipe(take(1))),
    map((hidden) => setPopups(hidden)),
  );

export const popupEpics = [
  defineEpic('retrieve-popups-epic', [sessionStarted, retrievePopups], 'inTurn', () =>
    mirrored(service().retrieveAllPopupsFromStorage()),
  ),
  defineEpic('hide-popup-epic', [hidePopup, showPopup], 'inTurn', ({ type, payload: name }) =>
    mirrored(type === hidePopup.type ? service().hidePopup$(name) : service().showPopup$(name)),
  ),
];
