import { ok, post } from '../reply'

/** By group: a setting of the operations team. The folder that reads one adds it. */
export const sysConfigs: Record<string, () => { keyValueJson?: string; tipsUrl?: string }> = {}

export const handlers = [
  post<{ group: string }>('/api/velto-service/api/v1/velto/querySysConfigTemplate', ({ body: { group = '' } }) =>
    ok(sysConfigs[group]?.() ?? {}),
  ),
]
