import { isCreditChannelEnum } from '../shared/channels'
import { nodeStore } from './data/store'

export const setChannelEnumToStore = (channelEnum: string) => nodeStore().setChannelEnum(channelEnum)

/** The channel of the application under way; nothing until a page has set one. */
export const getChannelEnumFromStore = () => nodeStore().getChannelEnum() ?? undefined

export const getChannelEnumWithPriority = (params?: { channelEnum?: string }) =>
  params?.channelEnum || getChannelEnumFromStore()

export const getTrackingScenarioFromStore = () =>
  isCreditChannelEnum(getChannelEnumFromStore()) ? 'ApplyForCredit' : 'IncreaseAmount'
