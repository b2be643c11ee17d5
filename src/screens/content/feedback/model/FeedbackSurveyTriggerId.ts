/**
 * Names the occasions that the app reports to the feedback service. `offerSurvey` sends the value
 * and not the key, so `PG_DW_SURVEY` goes out as 'pg_dw_program', and changing a value changes the
 * event that the service receives.
 */
export const FeedbackSurveyTriggerId = {
  BLE_RESEARCH_ERROR: 'ble_research_error',
  WIFI_CREDENTIALS: 'wifi_credentials',
  QR_CODE: 'qr_code',
  PRODUCT_GESTURE: 'product_gesture',
  PG_WMWD_SURVEY: 'pg_wmwd_program',
  PG_DW_SURVEY: 'pg_dw_program',
  THIRD_HP_ACCESS: 'third_hp_access',
  WIDGETS3_HP_ACCESS: '3widgets_hp_access',
  WIDGET_PET_CARE: 'widget_pet_care',
  WIDGET_DRINK_ASSISTANT: 'widget_drink_assistant',
  WIDGET_UNIT_CONVERTER: 'widget_unit_converter',
  WIDGET_STAINS_GUIDE: 'widget_stains_guide',
  WIDGET_NO_USERS: 'widget_no_users',
} as const;
export type FeedbackSurveyTriggerId = (typeof FeedbackSurveyTriggerId)[keyof typeof FeedbackSurveyTriggerId];
