import RNBridge, { getMemberId } from 'app/bridge'
import { getConfigByKey, saveConfigByKey } from 'app/bridge/commands'
import { type ResponseEnvelope, useLoad } from 'app/request'
import { fromJson } from 'app/utils'
import { useEffect } from 'react'

/** Members share phones: each has keys of their own, and without a member nothing is read or stored. */
function keyOf(name: string) {
  const memberId = getMemberId()
  return memberId && `${name}_${memberId}`
}

/** Nothing when nothing is stored. Rejects when the host's storage fails. */
export async function readStored(name: string): Promise<unknown> {
  const key = keyOf(name)
  if (key) return (await RNBridge.nativeBridge(getConfigByKey(key))).entry
}

export function store(name: string, value: string | number) {
  const key = keyOf(name)
  if (key) RNBridge.nativeBridge(saveConfigByKey(key, value)).catch(() => {})
}

async function fetchCachedData<Data>(name: string): Promise<{ isMissing: boolean; record?: Data }> {
  const entry = await readStored(name)
  const record = fromJson(entry)
  return { isMissing: !entry, record: record && typeof record === 'object' ? (record as Data) : undefined }
}

/** Shows the record of the last visit until the fresh one has come, and stores that for the next. */
export function useStoredRecord<Data extends object>(
  name: string,
  ask: () => Promise<ResponseEnvelope<Data>>,
  showsStored = true,
) {
  const stored = useLoad(() => fetchCachedData<Data>(name), { enabled: showsStored })
  const fresh = useLoad(async () => (await ask()).data ?? ({} as Data), { keepsFresh: true })
  useEffect(() => {
    if (fresh.data) store(name, JSON.stringify(fresh.data))
  }, [fresh.data])

  const record = fresh.data ?? stored.data?.record
  return {
    record,
    fresh,
    /** The storage was read, and holds none. */
    isFirstVisit: !!stored.data?.isMissing,
    hasFailed: fresh.hasFailed && !stored.isLoading && !record,
    /** Changes whichever of the two shows. */
    change(next: (shown: Data) => Data) {
      stored.setData(read => ({ ...read, record: read.record && next(read.record) }))
      fresh.setData(next)
      // A reply that is still under way was given before the change, and would undo it.
      if (!fresh.data) void fresh.refresh()
    },
  }
}
