import { describeError, logCreditError } from '../errors'
import type { CreditDataResult, CreditInfo } from '../records'

/** What the services of a credit run share: the run as its handler knows it. */
export interface RunState {
  readonly creditInfo: CreditInfo
  readonly dataResult: CreditDataResult
  /** The run was given up: what still arrives for it opens nothing and shows nothing. */
  readonly isDropped: boolean
}

/** One job of a credit run: asking for the steps, for example, or showing the result. */
export abstract class BaseService {
  constructor(protected readonly run: RunState) {}

  protected handleError(context: string, error?: unknown) {
    logCreditError('event_creditServiceError', describeError(context, error).message, this.run.creditInfo)
  }
}
