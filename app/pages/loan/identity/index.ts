export { VerifyForm } from './components/VerifyForm'
