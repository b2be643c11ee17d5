/** Where the reminder of a favourite is kept. It has the favourite's id. */
export const reminderAddress = (macAddress = '', id = '') => `api/schedule/reminder/${macAddress}/favourite/${id}`;
