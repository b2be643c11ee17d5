import { expirationInfos, type ExpiryQuestion } from './model/expiry';
import { useToday } from './useToday';

export const useExpirationInfos = (question: ExpiryQuestion) => expirationInfos(question, useToday());
