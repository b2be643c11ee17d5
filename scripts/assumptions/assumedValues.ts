/** Single values that are guessed, each with the place where it can be put right. */
export async function assumedValues(apiKeys: readonly string[]) {
  // Read from the app, so that the question names the number in use; likewise the keys' names come
  // from the caller. Everything else below is plain text and has to be changed by hand when the
  // code at its place changes. Each entry is a pair, first the question and then the place, and
  // the `flatMap` at the end turns it into three lines: an empty one, the question, and the place
  // indented by two spaces. Swapping the two would print the path as the question.
  const { CODE_LENGTH } = await import('@/account/model/codeLength');
  return [
    [
      `How many digits do the codes in e-mails have? ${CODE_LENGTH} are assumed, and no more can be typed.`,
      'src/account/model/codeLength.ts',
    ],
    [
      "In which claim does the identity token name the person's country? `country` is assumed. Without it everybody fills in a form at each sign-in.",
      'src/account/model/claimsOfToken.ts',
    ],
    [
      `What are the API keys of requests without a session? Each is EXPO_PUBLIC_API_KEY and the client's name: ${apiKeys.join(', ')}.`,
      'EXPO_PUBLIC_API_KEYS, such as {"labels": "…"}',
    ],
    [
      "What's the broker's function called that checks the tokens, and under which name does it take one? `kuv-authorizer` and `token` are assumed. With others there are no live values.",
      'EXPO_PUBLIC_MQTT_AUTHORIZER, src/appliances/live/openClient.ts',
    ],
    [
      "Which services and characteristics do appliances have for Bluetooth, and how is a packet's check sum made?",
      'src/screens/enrollment/radio/model/bleProtocol.ts, src/screens/enrollment/radio/model/packets.ts',
    ],
    [
      "What are the four digits in the name of an appliance's access point? They are taken for the end of its MAC address, or of one of the next three. If they are something else, no iPhone adds an appliance that way.",
      'src/screens/enrollment/radio/model/accessPoints.ts',
    ],
    [
      'Which Bluetooth service does a cooking probe have, and how does it send its temperatures?',
      'src/screens/appliance-dashboard/dashboards/ovens/probe/model/probeProtocol.ts',
    ],
    [
      "Where does a firmware file for an update by phone lie? It's read as `url` beside its `md5`. Without it no such update is offered.",
      'src/services/model/updateFirmwareEndpoints.ts',
    ],
    [
      'Does the cloud send notices to phones whose app is closed? The app registers their push tokens for it. An iPhone\'s token is the system\'s own, not that of a sending service. A message to Android that holds data only has to name the channel: `channelId: "kuv"`.',
      'src/services/model/notificationsEndpoints.ts',
    ],
    [
      "What's the id of a favourite program's reminder? It's taken to be that of the favourite: nothing else in the request names it.",
      'src/programs/favourites/reminder/FavouriteReminderRow.tsx',
    ],
    [
      'What are the notification switches "end of the program" and "pets\' tasks" called? The app says `endOfCycle`, which it also obeys itself while it\'s open, and `petTasks`, which only the cloud can obey.',
      'src/screens/appliance-dashboard/settings/notifications/model/noticeSettings.ts, src/screens/appliance-dashboard/dashboards/pets/petSettings.ts',
    ],
    [
      'Does the cloud keep the new `name` of an appliance as its `nickName`? The app reads no other.',
      'updateApplianceName in src/appliances/model/appliancesEndpoints.ts',
    ],
    [
      "Are `hours` and `minutes` in the list of a water heater's or a robot's schedules in local time? They are sent so, with `timezoneOffset`, and read so. Only in the answer to a new schedule are they taken as UTC.",
      'src/scheduling/scheduleEpics.ts, src/services/model/cronEndpoints.ts',
    ],
    [
      "What's the command of an energy plan called? `HWCommandtBD` is for heat-pump water heaters; all other appliances' plans name none.",
      'src/scheduling/smart-energy/model/setSmartGridOptionsFunction.ts',
    ],
    [
      'How does the service spell its energy providers? The app compares them without regard to case, but links those that it offers by its own spelling.',
      'src/services/configuration/model/configEnums.ts',
    ],
    ['Which keys does a TV take from a distance? Only the power key is certain.', 'src/appliances/model/tvKeys.ts'],
    [
      'What does the consent `addressConsent` cover, which people are asked for while they add an appliance? The words of its two answers are a guess.',
      'ENROLLMENT_COMMON.PROFILE in src/screens/enrollment/texts/en.json',
    ],
  ].flatMap(([question = '', place = '']) => ['', question, `  ${place}`]);
}
