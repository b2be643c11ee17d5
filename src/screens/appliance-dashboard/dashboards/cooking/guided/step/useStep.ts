/*
 * Combines the stored answers of earlier steps with those given on this page, and submits them.
 * goOn stores the answers first, then asks the service if the step wants it, and finally opens the
 * next page, at once or after a delay.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import type { RouteName } from '@/app/core/Routes';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { recipesSlice } from '../../state/recipesSlice';
import { only, type Answers } from '../model/choices';
import { askService, getEntry, storeEntry } from './guidedRecord';
import type { GuidedFlow, GuidedStep, Moment } from './GuidedStep';

const { actions, selectors } = recipesSlice;

/** The state of a step's answers, and the submit that stores them and continues. */
export function useStep<Facts, Name extends RouteName>(flow: GuidedFlow<Facts>, step: GuidedStep<Facts, Name>) {
  const { record } = flow;
  const { field, ownsRecord, waits } = step;
  const dispatch = useAppDispatch();
  const { params } = useKuvRoute<Name>();
  const facts = useAppSelector(flow.select, shallowEqual);
  const entry = useAppSelector((state) => getEntry(state, record?.family));
  const isAsking = useAppSelector((state) => !!record && selectors.guidedCookingLoading(state));
  const isFocused = useIsFocused();
  const [given, setGiven] = useState<Answers>({});
  const [leaving, setLeaving] = useState<Moment<Facts, Name>>();

  const order: readonly (keyof Answers)[] = record?.order ?? [];
  // With the order food, mode, level and the field mode, only food is taken from the record. Later
  // choices are thus dropped when this step is stored.
  const earlier = order.slice(0, order.indexOf(field));

  function momentWith(answers: Answers): Moment<Facts, Name> {
    // Later layers win: stored answers, then those given here, then what `settle` returns.
    // `settle` sees the first two and can overrule them.
    const told = { chosen: { ...only(entry.selectedOptions ?? {}, earlier), ...answers }, entry, facts, params };
    return { ...told, chosen: { ...told.chosen, ...step.settle?.(told) } };
  }
  const moment = momentWith(given);

  useEffect(
    () => (ownsRecord ? () => void dispatch(actions.resetGuidedCookingOptions()) : undefined),
    [ownsRecord, dispatch],
  );

  // A change of focus restarts the delay. If the page is out of focus when it ends, the step is
  // unlocked but the next page isn't opened.
  useEffect(() => {
    if (!leaving) return undefined;
    const timer = setTimeout(() => {
      setLeaving(undefined);
      if (isFocused) step.next(leaving);
    }, waits);
    return () => clearTimeout(timer);
  }, [leaving, isFocused, step, waits]);

  // Locked while a request is pending, as its response would overwrite anything stored meanwhile.
  const isLocked = isAsking || !!leaving;

  function goOn(last: Answers = {}) {
    if (isLocked) return;
    // Built with `last` directly, because setGiven shows only in the next render and `given` still
    // lacks the card just pressed.
    const answered = momentWith({ ...given, ...last });
    setGiven({ ...given, ...last });
    if (record) {
      const selectedOptions = only(answered.chosen, order);
      // storeEntry replaces the family's entry, so a step that reads the response has to pass the
      // old entry along to keep it.
      dispatch(storeEntry(record.family, { ...(step.readsAnswer && entry), selectedOptions }));
    }
    // Has to follow storeEntry, as askService reads the choices from the store.
    if (step.asks?.(answered)) dispatch(askService(flow, params));
    if (waits) setLeaving(answered);
    else step.next(answered);
  }

  return {
    moment,
    isLocked,
    goOn,
    change(answers: Answers) {
      if (!isLocked) setGiven((known) => ({ ...known, ...answers }));
    },
    obstacle: useAppSelector((state) => {
      // The step's own check replaces the default one, so it has to cover a missing answer itself.
      if (step.obstacle) return step.obstacle(moment, state);
      return moment.chosen[field] === undefined ? 'BLOCKS.FLOW.ANSWER_FIRST' : undefined;
    }),
  };
}
