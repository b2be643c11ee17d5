/*
 * Answers an expiry question relative to the day that useToday gives.
 */
import { useToday } from '@/app/core/useToday';
import { expirationInfos, type ExpiryQuestion } from './model/expiry';

export const useExpirationInfos = (question: ExpiryQuestion) => expirationInfos(question, useToday());
