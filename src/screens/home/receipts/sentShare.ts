import { getStore } from '@/app/core/storeHandle';
import { receiptsSlice } from './state/receiptsSlice';

/** How much of a receipt's files has gone out. */
export const tellSentShare = (share?: number) => getStore().dispatch(receiptsSlice.actions.setSentShare(share));
