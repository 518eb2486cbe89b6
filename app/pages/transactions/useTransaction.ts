import type { BillDetailData } from 'app/components'
import type { ResponseEnvelope } from 'app/request'
import { useEffect, useState } from 'react'

/** A transaction as the server describes it. After a refusal, of which the request layer tells, there is none. */
export function useTransaction(query: () => Promise<ResponseEnvelope<BillDetailData | null>>) {
  const [data, setData] = useState<BillDetailData | null>()
  const [loading, setLoading] = useState(true)
  useEffect(() => {
    query()
      .then(
        reply => setData(reply.data),
        () => {},
      )
      .finally(() => setLoading(false))
  }, [])
  return { data, loading }
}
