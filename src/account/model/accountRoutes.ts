/** The account's pages that no other subsystem names. Their routes are the app's own. */
export const AccountRoute = {
  CreateFamilySharing: 'CreateFamilySharing',
  ShareLinkFamilySharing: 'ShareLinkFamilySharing',
  ScanQrFamilySharing: 'ScanQrFamilySharing',
  ApplianceOwnerList: 'ApplianceOwnerList',
  FaqAndHowToFamilySharing: 'FaqAndHowToFamilySharing',

  GeneralSettings: 'GeneralSettings',
  LanguageSelection: 'LanguageSelection',
  HomeScreenSettings: 'HomeScreenSettings',
  NotificatinsSettings: 'NotificatinsSettings',
  AccessibilityWebview: 'AccessibilityWebview',
  MyProfileView: 'MyProfileView',

  SmartHomeAssistant: 'SmartHomeAssistant',
  LinkSmartHomeAssistant: 'LinkSmartHomeAssistant',
  AmazonSmartAssistant: 'AmazonSmartAssistant',
  GoogleSmartAssistant: 'GoogleSmartAssistant',
  AlisaSmartAssistantTutorial: 'AlisaSmartAssistantTutorial',
  ShowcaseSmartApplianceCommands: 'ShowcaseSmartApplianceCommands',
} as const;
