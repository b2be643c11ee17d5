/** Whether there may be a database to delete. On phones, looking costs as much as deleting. */
export const mayHaveDatabase = () => Promise.resolve(true);
