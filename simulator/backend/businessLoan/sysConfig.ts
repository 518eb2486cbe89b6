import { ok, post } from '../reply'

/** Settings of the operations team, by group. Added by the folder that uses them. */
export const sysConfigs: Record<string, () => { keyValueJson?: string; tipsUrl?: string }> = {}

export const handlers = [
  post<{ group: string }>('/api/velto-service/api/v1/velto/querySysConfigTemplate', ({ body: { group = '' } }) =>
    ok(sysConfigs[group]?.() ?? {}),
  ),
]
