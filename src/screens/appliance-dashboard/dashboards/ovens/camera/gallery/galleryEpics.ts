/*
 * Loads the timelapses of the oven's camera and deletes the selected media. A deletion is split by
 * where the media are stored: photos are taken off the phone, while timelapses are passed to a
 * second action that calls the cloud. When the cloud has deleted them, they leave the gallery's
 * state and the list is read again.
 */
import { concat } from 'rxjs';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { openApplianceEpic } from '@/appliances/applianceEpic';
import { getIntegratedCameraMacAddress } from '@/appliances/state/applianceFacts';
import { getAppGalleryCheckedItems } from '@/screens/content/gallery/gallerySelectors';
import { GALLERY_MEDIA_TYPE, markOf } from '@/screens/content/gallery/model/GalleryMedia';
import { placeOfPhoto } from '@/screens/content/gallery/placeOfPhoto';
import { appGallerySlice } from '@/screens/content/gallery/state/appGallerySlice';
import { httpClients } from '@/services/httpClients';
import { readTimelapses } from '../model/galleryMedia';
import { ovenCameraSlice } from '../state/ovenCameraSlice';
import { keptPhotos } from './keptPhotos';

const { actions } = appGallerySlice;
const { setTimelapsesFailed } = ovenCameraSlice.actions;
const client = httpClients.hobsMicroservice;

/**
 * Takes the photos off the kept list before deleting their files. If it is interrupted in between,
 * a file without an entry remains, not an entry without a file.
 */
async function removePhotos(camera: string, marks: readonly string[]) {
  // The selection holds marks instead of bare ids, so each id is turned into a photo's mark before
  // comparing.
  const isMarked = ({ id }: { id: string }) => marks.includes(markOf(GALLERY_MEDIA_TYPE.PHOTO, id));
  // Filled while the list is being changed, so the files to delete come from the very list that is
  // rewritten.
  const gone: string[] = [];
  await keptPhotos.change((all) => {
    const photos = all?.[camera] ?? [];
    gone.push(...photos.filter(isMarked).map(({ path }) => placeOfPhoto(path)));
    return { ...all, [camera]: photos.filter((photo) => !isMarked(photo)) };
  });
  // A file that can't be deleted neither stops the others nor causes a failure, as allSettled
  // doesn't reject.
  await Promise.allSettled(gone.map(FileSystemService.getInstance().deleteFile));
}

export const galleryEpics = [
  openApplianceEpic('retrieveTimelapsesEpic', {
    on: actions.retrieveCewTimelapses,
    call: (_oven, _, state) => client.retrieveTimelapses({ macAddress: getIntegratedCameraMacAddress(state) }),
    // A successful load also resets the failure flag, which an earlier attempt may have set.
    store: ({ records }) => [actions.storeCewTimelapses(readTimelapses(records)), setTimelapsesFailed(false)],
    loader: 'retrieveTimelapses',
    failureText: 'error in retrieveTimelapsesEpic',
    onFailure: () => [setTimelapsesFailed(true)],
  }),

  /** The selected photos have already been removed from the store, so the rest of the selection are timelapses. */
  defineEpic(
    'deleteCheckedMedia',
    actions.deletePhotosInAppGallery,
    'sideBySide',
    ({ payload: camera }, state) => {
      // The films and the marks are read before the selection is cleared by the first action
      // below. Read afterwards, they would be empty.
      const films = getAppGalleryCheckedItems(state).map(({ id }) => id);
      const marks = appGallerySlice.select(state).checked[camera.cewMacAddress] ?? [];
      // The removal of photos starts as soon as the arguments are evaluated, but concat emits the
      // actions first. The cloud action is left out when no films are selected, so deleting photos
      // alone makes no request.
      return concat(
        [
          actions.uncheckAllMediaInAppGallery(camera),
          ...(films.length > 0 ? [actions.deleteCewTimelapses(films)] : []),
        ],
        silently(removePhotos(camera.cewMacAddress, marks)),
      );
    },
    { onFailure: () => [actions.notifyAppGalleryDeleteFailure()] },
  ),

  openApplianceEpic('deleteTimelapsesEpic', {
    on: actions.deleteCewTimelapses,
    order: 'sideBySide',
    call: (_oven, ids, state) => client.deleteTimelapses({ macAddress: getIntegratedCameraMacAddress(state), ids }),
    // The ids are removed from the state right away, so the films disappear without waiting for
    // the list to be read again.
    store: (_, ids) => [actions.deleteTimelapsesInAppGallery(ids), actions.notifyAppGalleryDeleteSuccess()],
    loader: 'deleteTimelapses',
    rereads: () => actions.retrieveCewTimelapses(),
    onFailure: () => [actions.notifyAppGalleryDeleteFailure()],
  }),
];
