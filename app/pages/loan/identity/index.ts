export { VerifyForm } from './components/VerifyForm'
export { useClientCode as UseClientCode } from './host'
export { idTypeOf } from './idTypes'
export { useKycVerify as UseKycVerify } from './useKycVerify'
