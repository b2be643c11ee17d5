/*
 * Answers the request for cleaning reports in the demo with one page of the sample cleanings.
 */
import type { DemoAnswers } from '../model/endpoint';
import type { robotEndpoints } from '../model/robotEndpoints';
import { pageOfReports, sampleCleanings } from './sampleCleanings';

export const robotDemoAnswers: DemoAnswers<typeof robotEndpoints> = {
  // The first argument is ignored; limit and lastEvaluatedKey select the page.
  retrieveHistoricalCleaningReports: (_, limit, lastEvaluatedKey) => ({
    payload: pageOfReports(sampleCleanings(), limit, lastEvaluatedKey),
  }),
};
