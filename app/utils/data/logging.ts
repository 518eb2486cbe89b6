/** Marks what is worth a developer's look. It writes nothing, in any build: the values may be personal. */
export function debugLog(..._values: unknown[]) {}

export enum OperationType {
  NAVIGATION = 'NAVIGATION',
  API = 'API',
  STATE = 'STATE',
  DATA = 'DATA',
  DATA_UPDATE = 'DATA_UPDATE',
  DATA_MERGE = 'DATA_MERGE',
  ERROR = 'ERROR',
  CACHE = 'CACHE',
  VALIDATION = 'VALIDATION',
  SUBMIT = 'SUBMIT',
}

const levels = <Entry extends unknown[]>() => {
  const write: (...entry: Entry) => void = debugLog
  return { log: write, info: write, warn: write, error: write }
}

const channel = () => levels<[type: OperationType, message: string, detail?: unknown]>()

/** The business-loan developers' log, by channel. */
export const Logger = {
  RouteStore: channel(),
  RouteNodeApi: channel(),
  ChannelEnumNavigation: channel(),
  BusinessLoanService: channel(),
  BusinessInfoProvider: channel(),
}

/** A log for one component. */
export const createComponentLogger = (_component: string) => levels<[tag: string, message: string, detail?: unknown]>()
