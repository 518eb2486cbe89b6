/** The hooks that all landings share. */

export { useAndroidLocationService } from '../../landing/start/locationService'
export { useBusinessLoanPageState } from '../../shared/landingData'
export { useBusinessLoanAuditResult } from '../../shared/useBusinessLoanAuditResult'
export { useVersionCheck } from '../shared/versions'
export { useBackgroundGradient, useThemeGradient } from './gradients'
export { useChannelEnum, useChannelEnumValue, useSetChannelEnum } from './start/channel'
export { useBusinessLoanPreVerifyV2 } from './start/preVerify'
