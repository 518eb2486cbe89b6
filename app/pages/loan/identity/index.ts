export { VerifyForm } from './components/VerifyForm'
export { useClientCode as UseClientCode } from './host'
export { useKycVerify as UseKycVerify } from './useKycVerify'
