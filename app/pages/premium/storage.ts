import RNBridge, { getMemberId } from 'app/bridge'
import { getConfigByKey, saveConfigByKey } from 'app/bridge/commands'
import { type ResponseEnvelope, useLoad } from 'app/request'
import { is_obj } from 'app/utils'
import { useEffect } from 'react'

/** Members may share a phone, so each has their own keys. Without a member, nothing is loaded or stored. */
function keyOf(name: string) {
  const memberId = getMemberId()
  return memberId && `${name}_${memberId}`
}

/** Undefined if nothing is stored. Rejects if the host's storage fails. */
export async function readStored(name: string): Promise<unknown> {
  const key = keyOf(name)
  if (key) return (await RNBridge.nativeBridge(getConfigByKey(key))).entry
}

export function store(name: string, value: string | number) {
  const key = keyOf(name)
  if (key) RNBridge.nativeBridge(saveConfigByKey(key, value)).catch(() => {})
}

async function fetchCachedData<Data>(name: string): Promise<{ isMissing: boolean; record?: Data }> {
  const record = await readStored(name)
  return { isMissing: !record, record: is_obj(record) ? (record as Data) : undefined }
}

/** Returns the record of the last visit until the new one has loaded. Stores the new one for the next visit. */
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
    /** The storage has been read, and has no record. */
    isFirstVisit: !!stored.data?.isMissing,
    hasFailed: fresh.hasFailed && !stored.isLoading && !record,
    /** Changes the record that is currently shown. */
    change(next: (shown: Data) => Data) {
      stored.setData(read => ({ ...read, record: read.record && next(read.record) }))
      fresh.setData(next)
      // A running load was answered before the change, and would undo it.
      if (!fresh.data) void fresh.refresh()
    },
  }
}
