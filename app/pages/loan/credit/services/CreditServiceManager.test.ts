import { expect, test, vi } from 'vitest'
import { CreditType } from '../../shared/constants'
import { ApplyResult, CreditDataResult, CreditInfo } from '../records'
import { CreditServiceManager, type ServicePipelineStep } from './CreditServiceManager'
import { RouteService } from './RouteService'

const creditInfo = new CreditInfo(CreditType.Review, 'CASH_LOAN', 2, 'HOME', { current: null })
const run = { creditInfo, dataResult: new CreditDataResult('CASH_LOAN'), isDropped: false }
const newManager = () => new CreditServiceManager(creditInfo, run.dataResult)
const error = new Error('refused')
const failure = { success: false, error: expect.any(Error) }

test.each<[string, Partial<ServicePipelineStep>, object]>([
  ['rejects', { executeMethod: () => Promise.reject(error) }, { success: false, error }],
  ['says stop', { executeMethod: () => ({ shouldContinue: false }) }, { success: true }],
  ['needs one that has not run', { dependencies: ['last'] }, failure],
  ['finds no service', { type: 'service', serviceName: 'RouteService', registerMethod() {} }, failure],
])('nothing follows a step that %s', async (_, step, outcome) => {
  const last = vi.fn()
  const steps = [
    { id: 'first', type: 'custom', executeMethod() {}, ...step } as ServicePipelineStep,
    { id: 'last', type: 'custom', executeMethod: last } as const,
  ]
  expect(await newManager().executeServicePipelineWithDependencies(steps)).toEqual(outcome)
  expect(last).not.toHaveBeenCalled()
})

test('a service is registered once, and knows what the run has learnt since', async () => {
  const manager = newManager()
  const register = vi.fn(() => manager.registerService(new RouteService(run)))
  const applyId = () =>
    manager.registerAndExecuteService('RouteService', register, ({ dataResult }) => dataResult.applyResult.applyId)
  for (const id of ['A1', 'A2']) {
    manager.updateDataResult(new CreditDataResult('CASH_LOAN', undefined, new ApplyResult(id)))
    expect(await applyId()).toBe(id)
  }
  expect(register).toHaveBeenCalledOnce()
})
