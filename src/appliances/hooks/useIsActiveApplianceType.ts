/*
 * Two hooks that test the type of the open appliance, or of the one being enrolled, against a
 * list, and render again only when the answer flips.
 */
import { useAppSelector } from '@/app/core/hooks';
import { enrollmentFacts } from '@/app/frame/analytics/enrollmentFacts';
import type { ApplianceType } from '../model/ApplianceType';
import { getActiveApplianceApplianceTypeName } from '../state/activeAppliance';

type Types = readonly ApplianceType[];

/**
 * A type that is still undefined matches nothing, so both hooks then give false.
 */
const isOneOf = (types: Types, type: string | undefined) => types.some((known) => known === type);

export const useIsActiveApplianceType = (types: Types): boolean =>
  useAppSelector((state) => isOneOf(types, getActiveApplianceApplianceTypeName(state)));

/** The same of the appliance that is being added. */
export const useIsEnrollApplianceType = (types: Types): boolean =>
  useAppSelector((state) => isOneOf(types, enrollmentFacts.of(state).applianceType));
