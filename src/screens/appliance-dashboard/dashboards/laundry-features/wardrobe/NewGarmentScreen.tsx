/*
 * Asks for the symbols on the photo as soon as the page opens and puts the recognised ones into
 * the garment form. The request's progress selects what is shown above the fields: a warning with
 * a retry, or a hint to check the symbols. Without a photo no request is made and the form starts
 * with whatever the slice holds. After saving, the new garment's page takes this one's place.
 */
import { nanoid } from '@reduxjs/toolkit';
import { useCallback, useEffect, useState } from 'react';
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { garmentsSlice } from '../state/garmentsSlice';
import { GarmentForm } from './components/GarmentForm';
import { knownSymbols } from './model/careSymbols';

const { actions, selectors } = garmentsSlice;

/** The symbols that were recognised on a label's photo, which can be corrected and saved. */
export function NewGarmentScreen() {
  const dispatch = useAppDispatch();
  const { imagePath } = useKuvRoute<'LabelInventoryNewItemDetails'>().params;
  // Created once, so that a retry after a lost response doesn't create a second garment.
  const [id] = useState(nanoid);
  const predicted = useAppSelector(selectors.getPredictedSymbols);
  const progress = useAppSelector((state) => selectors.getProgress(state, 'symbols'));
  // Predictions carry names, of which only the symbols known to the app reach the form.
  const symbols = knownSymbols(predicted.map(({ name }) => name));

  // Serves both the first attempt and the retry button. It's memoised because the effect below
  // depends on it; a new function on each render would flush and request again every time.
  const read = useCallback(() => {
    if (imagePath) dispatch(actions.predictLabelInventorySymbols(imagePath));
  }, [dispatch, imagePath]);
  // The cleanup runs on leaving and before a new photo is read, so symbols from one label don't
  // show up for the next.
  useEffect(() => {
    read();
    return () => void dispatch(actions.flushPredictedSymbols());
  }, [dispatch, read]);

  return (
    <GarmentForm
      isNew
      garment={{ id, symbols }}
      isLoading={!!imagePath && progress === 'loading'}
      onSaved={() => NavigationService.replace('GarmentDetailView', { id })}
    >
      {!!imagePath && <Picture source={{ uri: imagePath }} resizeMode="contain" height={140} borderRadius={16} />}
      {progress === 'failed' && (
        <InfoBoxStandalone
          type="warning"
          description={translate('WARDROBE.NOT_READ')}
          button={{ label: translate('GLOBALS.GENERAL.TRY_AGAIN'), onPress: read }}
        />
      )}
      {progress === 'ready' && (
        <Typography variant="body_md_regular">
          {translate(predicted.length > 0 ? 'WARDROBE.CHECK_SYMBOLS' : 'WARDROBE.NOTHING_FOUND')}
        </Typography>
      )}
    </GarmentForm>
  );
}
