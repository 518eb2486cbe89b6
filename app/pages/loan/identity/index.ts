export { VerifyForm } from './components/VerifyForm'
export { idTypeOf } from './idTypes'
