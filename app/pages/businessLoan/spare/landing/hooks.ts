/** The hooks that all landings share. */

export { useBackgroundGradient, useThemeGradient } from '../../landing/gradients'
export { useAndroidLocationService } from '../../landing/start/locationService'
export { useVersionCheck } from '../../shared/versions'
export { useChannelEnum, useChannelEnumValue, useSetChannelEnum } from './start/channel'
