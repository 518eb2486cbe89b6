import type { CreditDataResult, CreditInfo } from '../records'
import type { ActionSheetService } from './ActionSheetService'
import type { ApplyIdService } from './ApplyIdService'
import type { CreditListenerService } from './CreditListenerService'
import type { DataSyncService } from './DataSyncService'
import type { LoanRouteService } from './LoanRouteService'
import type { ResultService } from './ResultService'
import type { RouteService } from './RouteService'

type Service =
  | ActionSheetService
  | ApplyIdService
  | CreditListenerService
  | DataSyncService
  | LoanRouteService
  | ResultService
  | RouteService
type Services = { [Each in Service as Each['serviceName']]: Each }
type ServiceName = keyof Services

type ServiceWork<Results, Name extends ServiceName = ServiceName> = {
  [Each in Name]: {
    type: 'service'
    serviceName: Each
    /** Registers the service, unless there is one with its name. */
    registerMethod: () => void
    executeMethod: (service: Services[Each], results: Results) => unknown
  }
}[Name]

/**
 * `Results` are those of the earlier steps, by their ids. A result with `shouldContinue: false` ends the pipeline, and is
 * no failure.
 */
export type ServicePipelineStep<Results = object> = {
  id: string
  /** Earlier steps that must have run. */
  dependencies?: string[]
} & ({ type: 'custom'; executeMethod: (results: Results) => unknown } | ServiceWork<Results>)

/** The services of one run, by name. It keeps their records up to date, and runs steps against them. */
export class CreditServiceManager {
  private readonly services = new Map<ServiceName, Service>()

  constructor(
    private creditInfo: CreditInfo,
    private dataResult: CreditDataResult,
  ) {}

  registerService(service: Service) {
    service.setCreditInfo(this.creditInfo)
    service.setDataResult(this.dataResult)
    service.initialize()
    this.services.set(service.serviceName, service)
  }

  getService<Name extends ServiceName>(name: Name) {
    return this.services.get(name) as Services[Name] | undefined
  }

  async registerAndExecuteService<Name extends ServiceName, Result>(
    name: Name,
    register: () => void,
    execute: (service: Services[Name]) => Result | Promise<Result>,
  ): Promise<Result> {
    if (!this.services.has(name)) register()
    const service = this.getService(name)
    if (!service) throw new Error(`${name} not found`)
    return execute(service)
  }

  /** Runs the steps one after another. Never rejects. */
  async executeServicePipelineWithDependencies<Results>(
    steps: ServicePipelineStep<Results>[],
  ): Promise<{ success: boolean; error?: unknown }> {
    const results: Record<string, unknown> = {}
    try {
      for (const step of steps) {
        const missing = step.dependencies?.find(id => !(id in results))
        if (missing) throw new Error(`The step ${step.id} needs ${missing}, which has not run`)
        const result = await (step.type === 'custom'
          ? step.executeMethod(results as Results)
          : this.runService(step, results as Results))
        results[step.id] = result
        if ((result as { shouldContinue?: boolean } | undefined)?.shouldContinue === false) break
      }
      return { success: true }
    } catch (error) {
      return { success: false, error }
    }
  }

  updateCreditInfo(creditInfo: CreditInfo) {
    this.creditInfo = creditInfo
    for (const service of this.services.values()) service.setCreditInfo(creditInfo)
  }

  updateDataResult(dataResult: CreditDataResult) {
    this.dataResult = dataResult
    for (const service of this.services.values()) service.setDataResult(dataResult)
  }

  private runService<Results, Name extends ServiceName>(work: ServiceWork<Results, Name>, results: Results) {
    return this.registerAndExecuteService(work.serviceName, work.registerMethod, service =>
      work.executeMethod(service, results),
    )
  }
}
