/**
 * Defines three independent numeric enums whose values are written out explicitly.
 */
export enum USER_TYPE {
  NEW_USER = 0,
  OLD_USER = 1,
}

export enum EntryType {
  MANAGE_MONEY = 1,
  Main = 2,
  Me = 3,
}

export enum REJECT_TYPE {
  Limit_Reached = 1,
  Limit_Exceeded = 2,
}
