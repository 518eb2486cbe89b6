/** The purpose of an application, sent as `channelEnum`. */
// UNCONFIRMED(back-end): the values but "CREDIT_APPROVAL".
export const CHANNEL_ENUM = {
  CREDIT_APPROVAL: 'CREDIT_APPROVAL',
  CREDIT_REASSESSMENT: 'CREDIT_REASSESSMENT',
  PRE_CREDIT: 'PRE_CREDIT',
  INCREASE_AMOUNT: 'INCREASE_AMOUNT',
  GUARANTOR_INCREASE_AMOUNT: 'GUARANTOR_INCREASE_AMOUNT',
  BANK_STATEMENT_INCREASE_AMOUNT: 'BANK_STATEMENT_INCREASE_AMOUNT',
} as const

export type ChannelEnum = keyof typeof CHANNEL_ENUM

export const DEFAULT_CHANNEL_ENUM: ChannelEnum = CHANNEL_ENUM.INCREASE_AMOUNT

export const isValidChannelEnum = (value: unknown): value is ChannelEnum =>
  Object.values<unknown>(CHANNEL_ENUM).includes(value)

const CREDIT_CHANNELS: unknown[] = [
  CHANNEL_ENUM.CREDIT_APPROVAL,
  CHANNEL_ENUM.CREDIT_REASSESSMENT,
  CHANNEL_ENUM.PRE_CREDIT,
]

/** Whether it is an application for credit, not for a higher limit. */
export const isCreditChannelEnum = (channel: unknown) => CREDIT_CHANNELS.includes(channel)
