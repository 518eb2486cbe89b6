import { useLoad } from 'app/request'
import { useState } from 'react'
import { trialPeriod, trialPeriodUpdate } from '../service'
import type { ScheduleTrial } from '../types'
import { formTrialBody, type Plan, zoneOffset } from './plan'

/**
 * The trial for the form's current entries. A new target can only continue after a successful trial; an existing one
 * always can.
 */
export function useFormTrial(plan: Plan, enabled: boolean) {
  const [hasPassed, setHasPassed] = useState(false)
  const body = formTrialBody(plan, zoneOffset())
  // Only a change is delayed, to wait for more typing.
  const [first] = useState(JSON.stringify(body))
  const delay = JSON.stringify(body) === first ? 0 : 300
  const trial = useLoad<ScheduleTrial>(
    async () => (await (plan.tsId ? trialPeriodUpdate(body) : trialPeriod(body, { hideErrorToast: true }))).data ?? {},
    { key: body, enabled, delay, onData: () => setHasPassed(true), onFailure: () => setHasPassed(false) },
  )
  return { trial, isPassed: hasPassed || !!plan.tsId, revoke: () => setHasPassed(false) }
}
