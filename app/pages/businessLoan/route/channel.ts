import { onMemberChange } from 'app/bridge/memberChange'
import { bindScenario } from 'app/pages/loan/shared/scenario'
import { create } from 'zustand'
import { isCreditChannelEnum } from '../shared/channels'

/** Of the application under way. The scenario is that of the node in front. */
export const useApplicationUnderWay = create<{ channelEnum?: string; scenario?: string }>()(() => ({}))

const read = useApplicationUnderWay.getState
const write = useApplicationUnderWay.setState

export const forgetApplicationUnderWay = () => write({}, true)
onMemberChange(forgetApplicationUnderWay)

export const getScenario = () => read().scenario
export const setScenario = (scenario: string) => write({ scenario })
bindScenario(() => getScenario() ?? '')

export const setChannelEnumToStore = (channelEnum?: string) => write({ channelEnum })

/** Nothing until a page has set one. */
export const getChannelEnumFromStore = () => read().channelEnum

export const getChannelEnumWithPriority = (params?: { channelEnum?: string }) =>
  params?.channelEnum || getChannelEnumFromStore()

export const getTrackingScenarioFromStore = () =>
  isCreditChannelEnum(getChannelEnumFromStore()) ? 'ApplyForCredit' : 'IncreaseAmount'
