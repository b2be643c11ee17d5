/*
 * Gives the screens the known contacts and tells them whether reports are enabled.
 */
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useAssistance } from '@/screens/support/useAssistance';
import { configSlice } from '@/services/configuration/state/configSlice';
import { contactsOf } from '../model/contactsOf';

export const useContacts = () => contactsOf(useAssistance());

export function useCanReport() {
  const dispatch = useAppDispatch();
  // Requests the setting on mounting; until it is there, the answer is false and the report stays
  // hidden.
  useEffect(() => void dispatch(configSlice.actions.retrieveReportEnrollmentConfig()), [dispatch]);
  return useAppSelector((state) => !!configSlice.selectors.getIsReportEnrollmentEnabled(state));
}
