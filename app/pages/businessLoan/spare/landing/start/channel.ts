/*
 * Reads and sets the channel kept in the store of the application under way; `useChannelEnum`
 * combines both.
 */
import { setChannelEnumToStore, useApplicationUnderWay } from '../../../route/channel'

export const useChannelEnumValue = () => useApplicationUnderWay(state => state.channelEnum)

export const useSetChannelEnum = () => setChannelEnumToStore

export const useChannelEnum = () => ({ channelEnum: useChannelEnumValue(), setChannelEnum: useSetChannelEnum() })
