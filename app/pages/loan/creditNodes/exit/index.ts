export { UseCancelCreditProcess, useCancelCreditProcess } from './useCancelCreditProcess'
