/*
 * Passes on one action creator of the analytics slice from this folder.
 */
import { analyticsSlice } from '../analytics/state/analyticsSlice';

export const { setAcGroupScreen } = analyticsSlice.actions;
