import { describeError, logCreditError } from '../errors'
import type { CreditDataResult, CreditInfo } from '../records'

/** The state of a run that its services use. */
export interface RunState {
  readonly creditInfo: CreditInfo
  readonly dataResult: CreditDataResult
  /** The run has ended: late replies must not open or show anything. */
  readonly isDropped: boolean
}

/** One task of a credit run, for example loading the steps or showing the result. */
export abstract class BaseService implements RunState {
  /** The name of the class. It is set here because the bundle renames classes. */
  abstract readonly serviceName: string
  creditInfo: CreditInfo
  dataResult: CreditDataResult

  constructor(private readonly run: RunState) {
    this.creditInfo = run.creditInfo
    this.dataResult = run.dataResult
  }

  get isDropped() {
    return this.run.isDropped
  }

  initialize() {}
  start() {}
  stop() {}
  clear() {}
  async execute(_input?: unknown): Promise<unknown> {
    return undefined
  }

  setCreditInfo(creditInfo: CreditInfo) {
    this.creditInfo = creditInfo
  }

  setDataResult(dataResult: CreditDataResult) {
    this.dataResult = dataResult
  }

  protected handleError(context: string, error?: unknown) {
    logCreditError('event_creditServiceError', describeError(context, error).message, this.creditInfo)
  }
}
