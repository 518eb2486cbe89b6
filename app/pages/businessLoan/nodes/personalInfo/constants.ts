/*
 * Holds the limits, the e-mail pattern and the message settings that the personal information form
 * and its e-mail check share.
 */
import { SMS_BUSINESS_TYPE, SMS_TYPE } from 'app/constants'
import { DEFAULT_SCENARIO, TRACKING_SOURCE } from '../constants'

/**
 * Numbers the names upwards from firstCode, as strings. options(1, ['Single', 'Married']) gives
 * the codes '1' and '2'; the list of children starts at 0, so '6+' gets '6'.
 */
const options = (firstCode: number, names: string[]) =>
  names.map((name, index) => ({ code: String(firstCode + index), name }))

/**
 * The pattern has no g flag, so test() keeps no position between calls and one object can serve
 * several callers.
 */
export const PERSONAL_INFO_CONSTANTS = {
  TRACKING_SOURCE,
  DEFAULT_SCENARIO,
  COUNTDOWN_SECONDS: 60,
  OTP_LENGTH: 4,
  EMAIL_MAX_LENGTH: 50,
  SMS_CONFIG: { voiceSms: SMS_TYPE.EMAIL, businessType: SMS_BUSINESS_TYPE.BUSINESS_LOAN_EMAIL, codeCount: 4 },
  EMAIL_REGEX: /^[a-z\d]+([-_.][a-z\d]+)*@([a-z\d]([a-z\d-]*[a-z\d])?\.)+[a-z]{2,}$/i,

  // Only for reference: the pickers use the back-end's dictionaries.
  EDUCATION_OPTIONS: options(1, [
    'Primary School',
    'Secondary School',
    'Diploma/OND/NCE',
    'Bachelor Degree/HND',
    'Master Degree',
    'Doctorate Degree',
    'Others',
  ]),
  MARITAL_STATUS_OPTIONS: options(1, ['Single', 'Married', 'Divorced', 'Widowed']),
  CHILDREN_OPTIONS: options(0, ['0', '1', '2', '3', '4', '5', '6+']),
  OCCUPATION_OPTIONS: options(1, [
    'Self-employed',
    'Private Sector Employee',
    'Public Sector Employee',
    'Student',
    'Unemployed',
    'Retired',
    'Others',
  ]),
}
