/*
 * Connects the bar chart to the store. The chart's `graphName` picks a selector and an action, so
 * particles and pollen each have their own selected bar.
 */
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { airPurifierSlice } from '../../air-purifier/state/airPurifierSlice';
import { BarChartMultiRect, type BarChartMultiRectProps } from '../components/BarChartMultiRect';

const { actions, selectors } = airPurifierSlice;

const picks = {
  AQI: { select: selectors.getAQIParam, set: actions.setAQIParam },
  POLLEN: { select: selectors.getPollenParam, set: actions.setPollenParam },
};

/** A chart for outdoor air. Initially today is selected. */
export function AirQualityChartContainer(chart: Omit<BarChartMultiRectProps, 'picked' | 'onPick'>) {
  const dispatch = useAppDispatch();
  const { select, set } = picks[chart.graphName];
  const picked = useAppSelector(select);
  // The effect consists of its cleanup only: it clears the selection on unmounting, or when the
  // chart's kind changes.
  useEffect(() => () => void dispatch(set(undefined)), [dispatch, set]);
  return <BarChartMultiRect {...chart} picked={picked} onPick={(bar) => dispatch(set(bar))} />;
}
