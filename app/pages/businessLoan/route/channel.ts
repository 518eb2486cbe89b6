/*
 * Keeps the channel and scenario of the application in one in-memory store, and wipes both when
 * the member changes.
 */
import { onMemberChange } from 'app/bridge/memberChange'
import { bindScenario } from 'app/pages/loan/shared/scenario'
import { create } from 'zustand'
import { isCreditChannelEnum } from '../shared/channels'

/** The channel of the running application, and the scenario of the node in front. */
export const useApplicationUnderWay = create<{ channelEnum?: string; scenario?: string }>()(() => ({}))

const read = useApplicationUnderWay.getState
const write = useApplicationUnderWay.setState

/**
 * `true` replaces the whole state. A merge of `{}` would leave the old channel and scenario in
 * place.
 */
export const forgetApplicationUnderWay = () => write({}, true)
onMemberChange(forgetApplicationUnderWay)

export const getScenario = () => read().scenario
export const setScenario = (scenario: string) => write({ scenario })
bindScenario(() => getScenario() ?? '')

export const setChannelEnumToStore = (channelEnum?: string) => write({ channelEnum })

/** Undefined until a page has set it. */
export const getChannelEnumFromStore = () => read().channelEnum

/**
 * An empty `channelEnum` in `params` also falls back to the store, because of `||`.
 */
export const getChannelEnumWithPriority = (params?: { channelEnum?: string }) =>
  params?.channelEnum || getChannelEnumFromStore()

export const getTrackingScenarioFromStore = () =>
  isCreditChannelEnum(getChannelEnumFromStore()) ? 'ApplyForCredit' : 'IncreaseAmount'
