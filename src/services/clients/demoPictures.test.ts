import { expect, test } from 'vitest';
import { packaged } from '@/generated/pictures/packaged';
import { packagedName } from '@/media/pictures/model/contentPicture';
import { hintsTipsDemoAnswers } from './HintsTipsDemoAnswers';
import { cookbook } from './recipes/cookbook';

test('every picture that the demo’s hints and recipes name comes with the app', () => {
  const { retrieveHints, retrieveHintsCategory } = hintsTipsDemoAnswers;
  const answers = ['AC', 'OV', 'MW'].flatMap((applianceType) => [
    retrieveHints?.({ applianceType }),
    retrieveHintsCategory?.({ applianceType }),
  ]);
  const addresses = JSON.stringify([answers, cookbook]).match(/images\/[^"]+/g) ?? [];

  expect(addresses.length).toBeGreaterThan(10);
  expect(addresses.filter((address) => !packaged[packagedName(address) ?? ''])).toEqual([]);
});
