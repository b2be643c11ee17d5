import { getStore } from '@/app/core/storeHandle';
import { receiptsSlice } from './state/receiptsSlice';

/** Stores the upload progress of a receipt's files. */
export const tellSentShare = (share?: number) => getStore().dispatch(receiptsSlice.actions.setSentShare(share));
