import { describeError, logCreditError } from '../errors'
import type { CreditDataResult, CreditInfo } from '../records'

/** What a service is built over: the run as its handler knows it. */
export interface RunState {
  readonly creditInfo: CreditInfo
  readonly dataResult: CreditDataResult
  /** The run was given up: what still arrives for it opens nothing and shows nothing. */
  readonly isDropped: boolean
}

/** One job of a credit run: asking for the steps, for example, or showing the result. */
export abstract class BaseService implements RunState {
  /** The name of the class, which the bundle does not keep. */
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
