/** The hooks that all landings share. */
export { useVersionCheck } from '../shared/versions'
export { useBackgroundGradient, useThemeGradient } from './gradients'
export { useChannelEnum, useChannelEnumValue, useSetChannelEnum } from './start/channel'
export { useAndroidLocationService } from './start/locationService'
