import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { supportSlice } from '@/screens/support/state/supportSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { contactsOf } from '../model/contactsOf';

export function useContacts() {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(supportSlice.actions.retrieveAssistance()), [dispatch]);
  return contactsOf(useAppSelector(supportSlice.selectors.getAssistance));
}

export function useCanReport() {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(configSlice.actions.retrieveReportEnrollmentConfig()), [dispatch]);
  return useAppSelector((state) => !!configSlice.selectors.getIsReportEnrollmentEnabled(state));
}
