import type { ApplianceGroupRecord } from '@/appliances/model/ApplianceGroupRecord';

const members = ['b4-e6-2d-d8-d9-71', 'b4-e6-2d-d8-d9-72'];
const PK = 'user#demo-identity';

/** The group that the demo's air conditioners are in. */
export const demoGroup: ApplianceGroupRecord = {
  appliances: members,
  updatedAt: {},
  createdAt: '2022-02-11T10:13:46.205Z',
  SK: 'app-group#6f0f3a52-3a0e-4c58-9d4b-1f5c2f6f7a01',
  PK,
  id: '6f0f3a52-3a0e-4c58-9d4b-1f5c2f6f7a01',
  name: 'AC Group',
};

/** What a group becomes that is made or changed in the demo. */
export const editedGroup = (name = ''): ApplianceGroupRecord => ({
  appliances: members,
  createdAt: '2021-05-31T11:42:02.367Z',
  SK: 'app-group#b8d0c1de-7f5e-4a0b-8b1b-6a4d2f3c9e02',
  PK,
  id: 'b8d0c1de-7f5e-4a0b-8b1b-6a4d2f3c9e02',
  name,
});
