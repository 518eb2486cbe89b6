/** The hooks that all landings share. */

export { useBackgroundGradient, useThemeGradient } from '../../landing/gradients'
export { useAndroidLocationService } from '../../landing/start/locationService'
export { useBusinessLoanPageState } from '../../shared/landingData'
export { useBusinessLoanAuditResult } from '../../shared/useBusinessLoanAuditResult'
export { useVersionCheck } from '../shared/versions'
export { useChannelEnum, useChannelEnumValue, useSetChannelEnum } from './start/channel'
export { useBusinessLoanPreVerifyV2 } from './start/preVerify'
