import { useBusinessLoanStore } from '../../../route/data/store'

export const useChannelEnumValue = () => useBusinessLoanStore(state => state.getChannelEnum() ?? undefined)

export const useSetChannelEnum = () => useBusinessLoanStore(state => state.setChannelEnum)

export const useChannelEnum = () => ({ channelEnum: useChannelEnumValue(), setChannelEnum: useSetChannelEnum() })
