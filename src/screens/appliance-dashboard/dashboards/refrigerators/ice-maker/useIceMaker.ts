/*
 * Reads the refrigerator's status and derives its ice shapes on each render.
 */
import { useRefrigeratorStatus } from '../zones/useRefrigeratorStatus';
import { iceMakerEntriesOf } from './model/iceMaker';

export const useIceMaker = () => ({ iceMakerMappedDataArray: iceMakerEntriesOf(useRefrigeratorStatus()) });
